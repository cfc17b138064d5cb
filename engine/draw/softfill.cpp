#include "engine/draw/softfill.h"

#include <cmath>

namespace {

// Fills the pixels whose centres are on the inner side of all three edges (the method of "edge functions").
void fillTriangle(Pixels& pixels, Vec a, Vec b, Vec c, uint32_t color, batch::Mode::Blend blend) {
  const auto side = [](Vec from, Vec to, Vec p) {
    return (to.x - from.x) * (p.y - from.y) - (to.y - from.y) * (p.x - from.x);
  };
  const float area = side(a, b, c);
  if (area == 0) return;
  if (area < 0) std::swap(b, c);
  const auto bound = [](float value, int most) {
    return static_cast<int>(std::clamp(value, 0.0f, static_cast<float>(most)));
  };
  const int left = bound(std::min({a.x, b.x, c.x}), pixels.width),
            right = bound(std::max({a.x, b.x, c.x}) + 1, pixels.width);
  const int low = bound(std::min({a.y, b.y, c.y}), pixels.height),
            high = bound(std::max({a.y, b.y, c.y}) + 1, pixels.height);
  // A centre exactly on an edge counts as inside at left and lower edges only, so that a pixel on the common edge of
  // two triangles is filled once.
  const auto inside = [&](Vec from, Vec to, Vec p) {
    const float distance = side(from, to, p);
    return distance > 0 || (distance == 0 && (to.y < from.y || (to.y == from.y && to.x > from.x)));
  };
  const unsigned opacity = color >> 24, rest = 255 - opacity;
  for (int y = low; y < high; ++y)
    for (int x = left; x < right; ++x) {
      const Vec p{static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f};
      if (!inside(a, b, p) || !inside(b, c, p) || !inside(c, a, p)) continue;
      uint8_t* to = &pixels.bytes[(static_cast<size_t>(pixels.height - 1 - y) * pixels.width + x) * 4];
      for (int i = 0; i < 4; ++i) {
        const unsigned below = blend == batch::Mode::Blend::Add ? to[i] : to[i] * rest / 255;
        const unsigned above = blend == batch::Mode::Blend::Erase ? 0 : color >> 8 * i & 255;
        to[i] = static_cast<uint8_t>(std::min(255u, below + above));
      }
    }
}

}  // namespace

void fillQuads(Pixels& pixels, std::span<const Vertex> corners, batch::Mode::Blend blend) {
  for (size_t i = 0; i + 3 < corners.size(); i += 4) {
    const auto at = [&](size_t k) { return Vec{corners[i + k].x, corners[i + k].y}; };
    fillTriangle(pixels, at(0), at(1), at(2), corners[i].color, blend);
    fillTriangle(pixels, at(0), at(2), at(3), corners[i].color, blend);
  }
}
