#include "engine/draw/canvas.h"

#include <bit>
#include <cmath>

#include "engine/draw/batch.h"
#include "engine/draw/pages.h"

static_assert(std::endian::native == std::endian::little);

struct Canvas::Corner {
  Vec place;
  float u, v;
  uint32_t color;
};

namespace {

uint32_t multiplied(Color c, bool light) {
  const uint32_t a = c.a;
  const auto part = [a](uint32_t v) { return (v * a + 127) / 255; };
  return part(c.r) | part(c.g) << 8 | part(c.b) << 16 | (light ? 0 : a << 24);
}

uint32_t between(uint32_t a, uint32_t b, float t) {
  if (a == b) return a;
  uint32_t mixed = 0;
  for (int shift = 0; shift < 32; shift += 8) {
    const auto from = static_cast<float>(a >> shift & 255), to = static_cast<float>(b >> shift & 255);
    mixed |= static_cast<uint32_t>(from + (to - from) * t) << shift;
  }
  return mixed;
}

float length(float x, float y) { return std::sqrt(x * x + y * y); }

// Returns by how much a part of a picture has to be narrower on each side, so that enlarging it does not mix in the
// pixels beside it.
float inset(float length, float drawn) { return drawn > length ? 0.5f * (1 - length / drawn) / (1 - 1 / drawn) : 0; }

}  // namespace

// Colours are multiplied by their opacity. With Blend::Add the opacity is 0, so that the colour is added to what is
// there and covers nothing.
uint32_t Canvas::shaded(Color tint, Shade shade, Blend blend) const {
  return multiplied(shade == Shade::Tinted && !shapes_ ? tint : Color{}, blend == Blend::Add && !shapes_);
}

void Canvas::quad(const Corner (&c)[4], int page, Shade shade) {
  const float left = clip_.x, right = clip_.x + clip_.width, low = clip_.y, high = clip_.y + clip_.height;
  float x0 = c[0].place.x, x1 = x0, y0 = c[0].place.y, y1 = y0;
  for (int i = 1; i < 4; ++i) {
    x0 = std::min(x0, c[i].place.x), x1 = std::max(x1, c[i].place.x);
    y0 = std::min(y0, c[i].place.y), y1 = std::max(y1, c[i].place.y);
  }
  // This form of the condition also leaves out positions that are not numbers.
  if (!(x1 > left && x0 < right && y1 > low && y0 < high)) return;
  if (x0 < left || x1 > right || y0 < low || y1 > high) return cut(c, page, shade);
  uint8_t unit;
  Vertex* to = batch::addQuad(page, unit);
  const uint8_t grey = shade == Shade::Grey;
  for (int i = 0; i < 4; ++i) to[i] = {c[i].place.x, c[i].place.y, c[i].u, c[i].v, c[i].color, unit, grey, {}};
}

// Draws the part of a quad inside the clip area. The quad is cut at one side of the area after the other
// (Sutherland-Hodgman clipping). The rest has eight corners at most, which make up to three quads.
void Canvas::cut(const Corner (&c)[4], int page, Shade shade) {
  Corner shape[12], next[12];
  int count = 4;
  std::copy(c, c + 4, shape);
  const float limits[4] = {clip_.x, -(clip_.x + clip_.width), clip_.y, -(clip_.y + clip_.height)};
  for (int side = 0; side < 4; ++side) {
    const auto inside = [&](const Corner& p) {
      const float along = side < 2 ? p.place.x : p.place.y;
      return (side % 2 ? -along : along) - limits[side];
    };
    int kept = 0;
    for (int i = 0; i < count; ++i) {
      const Corner &a = shape[i], &b = shape[(i + 1) % count];
      const float da = inside(a), db = inside(b);
      if (da >= 0) next[kept++] = a;
      if ((da >= 0) == (db >= 0)) continue;
      const float t = da / (da - db);
      next[kept++] = {a.place + (b.place - a.place) * t, a.u + (b.u - a.u) * t, a.v + (b.v - a.v) * t,
                      between(a.color, b.color, t)};
    }
    count = kept;
    if (count < 3) return;
    std::copy(next, next + count, shape);
  }
  const uint8_t grey = shade == Shade::Grey;
  for (int i = 1; i + 1 < count; i += 2) {
    uint8_t unit;
    Vertex* to = batch::addQuad(page, unit);
    const int order[4] = {0, i, i + 1, std::min(i + 2, count - 1)};
    for (int k = 0; k < 4; ++k) {
      const Corner& p = shape[order[k]];
      to[k] = {p.place.x, p.place.y, p.u, p.v, p.color, unit, grey, {}};
    }
  }
}

// Returns whether an opaque picture in this area hides everything that was drawn before.
bool Canvas::coversAll(const Rect& area) const {
  if (area.width * transform_.a < window_.width || transform_.b != 0 || transform_.c != 0) return false;
  if (clip_ != window_ || masks_ > 0 || shapes_) return false;
  const Vec low = transform_({area.x, area.y}), high = transform_({area.x + area.width, area.y + area.height});
  return low.x <= 0 && low.y <= 0 && high.x >= window_.width && high.y >= window_.height;
}

void Canvas::pixels(const Spot& spot, const Rect& part, const Rect& to, Color tint, Shade shade, Blend blend) {
  if (!spot) return;
  const pages::Page& page = pages::at(spot.page);
  const uint32_t color = shaded(tint, shade, blend);
  if (!color) return;
  const float u0 = part.x * page.perPixelX, u1 = (part.x + part.width) * page.perPixelX;
  const float v0 = part.y * page.perPixelY, v1 = (part.y + part.height) * page.perPixelY;
  const Vec corner = transform_({to.x, to.y});
  const Vec right{transform_.a * to.width, transform_.b * to.width};
  const Vec up{transform_.c * to.height, transform_.d * to.height};
  quad({{corner, u0, v1, color},
        {corner + right, u1, v1, color},
        {corner + right + up, u1, v0, color},
        {corner + up, u0, v0, color}},
       spot.page, shade);
}

void Canvas::picture(const Picture& picture, const Rect& part, const Rect& to, Color tint, Shade shade, Blend blend,
                     bool flipX, bool flipY) {
  const auto show = [&](const Spot& spot, Rect from, const Rect& area) {
    from.x += static_cast<float>(spot.x), from.y += static_cast<float>(spot.y);
    if (flipX) from.x += from.width, from.width = -from.width;
    if (flipY) from.y += from.height, from.height = -from.height;
    pixels(spot, from, area, tint, shade, blend);
  };
  const Size all = picture.size();
  const float drawn = length(transform_.a, transform_.b) * to.width * pixelsPerPoint_;
  if (part.width == all.width && part.height == all.height) {
    if (drawn < part.width / 2 && drawn > 0) {
      int level = drawn < part.width / 8 ? 3 : drawn < part.width / 4 ? 2 : 1;
      const Spot& small = picture.reduced(level);
      const float share = 1.0f / static_cast<float>(1 << level);
      return show(small, {0, 0, part.width * share, part.height * share}, to);
    }
    const Spot& spot = picture.spot();
    if (picture.opaque_ && (tint.a == 255 || shade != Shade::Tinted) && blend == Blend::Normal && coversAll(to))
      batch::dropWaiting();
    return show(spot, part, onPixels(to));
  }
  // An enlarged part must not show the pixels beside it in the picture.
  Rect from = part;
  if (part.width < all.width && part.width > 0) {
    const float less = inset(part.width, drawn);
    from.x += less, from.width -= 2 * less;
  }
  if (part.height < all.height && part.height > 0) {
    const float less = inset(part.height, length(transform_.c, transform_.d) * to.height * pixelsPerPoint_);
    from.y += less, from.height -= 2 * less;
  }
  show(picture.spot(), from, to);
}

// A picture of odd size whose centre is on a pixel begins between two pixels. It is moved by half a pixel, so that it
// stays sharp.
Rect Canvas::onPixels(const Rect& area) const {
  if (transform_.a != 1 || transform_.d != 1 || transform_.b != 0 || transform_.c != 0) return area;
  const auto less = [&](float place) {
    const float pixel = place * pixelsPerPoint_;
    return std::abs(pixel - std::floor(pixel) - 0.5f) < 0.01f ? 0.5f / pixelsPerPoint_ : 0;
  };
  return {area.x - less(area.x + transform_.tx), area.y - less(area.y + transform_.ty), area.width, area.height};
}

void Canvas::picture(const Picture& picture, const Rect& to, Color tint, Shade shade) {
  this->picture(picture, {0, 0, picture.size().width, picture.size().height}, to, tint, shade);
}

void Canvas::nineSlice(const Picture& picture, const Rect& part, const Rect& middle, const Rect& area, Color tint,
                       Shade shade) {
  const Rect to = onPixels(area);
  const bool thirds = middle.width <= 0 || middle.height <= 0;
  // Calculates the borders of the three parts, in the picture and in the area. In an area that is too small the edges
  // are squeezed.
  const auto split = [&](float start, float whole, float from, float length, float place, float room, float(&in)[4],
                         float(&out)[4]) {
    const float before = thirds ? whole / 3 : from, after = thirds ? whole / 3 : whole - from - length;
    const float squeeze = before + after > room && before + after > 0 ? room / (before + after) : 1;
    in[0] = start, in[1] = start + before, in[2] = start + whole - after, in[3] = start + whole;
    out[0] = place, out[1] = place + before * squeeze, out[2] = place + room - after * squeeze, out[3] = place + room;
  };
  float inX[4], inY[4], outX[4], outY[4];
  split(part.x, part.width, middle.x, middle.width, to.x, to.width, inX, outX);
  split(part.y, part.height, middle.y, middle.height, 0, to.height, inY, outY);
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 3; ++column) {
      const Rect from{inX[column], inY[row], inX[column + 1] - inX[column], inY[row + 1] - inY[row]};
      const Rect piece{outX[column], to.y + to.height - outY[row + 1], outX[column + 1] - outX[column],
                       outY[row + 1] - outY[row]};
      if (piece.width > 0 && piece.height > 0) this->picture(picture, from, piece, tint, shade);
    }
}

void Canvas::pie(const Picture& picture, const Rect& to, float from, float until, Color tint) {
  const Spot spot = picture.spot();
  const uint32_t color = shaded(tint, Shade::Tinted, Blend::Normal);
  if (!spot || !color || until <= from) return;
  const pages::Page& page = pages::at(spot.page);
  const Size own = picture.size();
  const auto corner = [&](float x, float y) {
    return Corner{transform_({to.x + x * to.width, to.y + y * to.height}),
                  (static_cast<float>(spot.x) + x * own.width) * page.perPixelX,
                  (static_cast<float>(spot.y) + (1 - y) * own.height) * page.perPixelY, color};
  };
  // Returns the point where a ray from the centre leaves the picture.
  const auto edge = [&](float share) {
    const float angle = share * 2 * 3.14159265f, x = std::sin(angle), y = std::cos(angle);
    const float reach = 0.5f / std::max(std::abs(x), std::abs(y));
    return corner(0.5f + x * reach, 0.5f + y * reach);
  };
  // No piece goes round a corner of the picture; the corners are at odd eighths of the turn.
  for (float at = from; at < until;) {
    const float next = std::min(until, std::floor((at + 0.125f) * 4 + 1.0001f) / 4 - 0.125f);
    const Corner middle = corner(0.5f, 0.5f), last = edge(next);
    quad({middle, edge(at), last, last}, spot.page, Shade::Tinted);
    at = next;
  }
}

void Canvas::fill(const Rect& area, Color color) {
  if (color.a == 255 && coversAll(area)) batch::dropWaiting();
  const Vec corners[4] = {{area.x, area.y},
                          {area.x + area.width, area.y},
                          {area.x + area.width, area.y + area.height},
                          {area.x, area.y + area.height}};
  fillFan(corners, color);
}

void Canvas::fan(std::span<const Vec> corners, Color color) {
  fillFan(corners, color);
  softEdge(corners, color);
}

void Canvas::fillFan(std::span<const Vec> corners, Color color) {
  const uint32_t shade = shaded(color, Shade::Tinted, Blend::Normal);
  if (!shade || corners.size() < 3) return;
  const auto at = [&](size_t i) { return Corner{transform_(corners[std::min(i, corners.size() - 1)]), 0, 0, shade}; };
  for (size_t i = 1; i + 1 < corners.size(); i += 2) quad({at(0), at(i), at(i + 1), at(i + 2)}, -1, Shade::Tinted);
}

void Canvas::triangles(std::span<const Vec> corners, Color color) {
  for (size_t i = 0; i + 2 < corners.size(); i += 3) fillFan(corners.subspan(i, 3), color);
}

void Canvas::softEdge(std::span<const Vec> corners, Color color) {
  const size_t count = corners.size();
  if (count < 3 || !color.a || shapes_) return;
  std::vector<Vec> at;
  for (const Vec corner : corners) at.push_back(transform_(corner));
  float area = 0;
  bool slanted = false;
  for (size_t i = 0; i < count; ++i) {
    const Vec a = at[i], b = at[(i + 1) % count];
    area += a.x * b.y - a.y * b.x;
    slanted = slanted || (std::abs(a.x - b.x) > 0.01f && std::abs(a.y - b.y) > 0.01f);
  }
  if (!slanted || area == 0) return;
  // The sign of the area tells in which direction the corners go round, and so which side is outside.
  const float pixel = (area > 0 ? 1 : -1) / pixelsPerPoint_;
  const auto outward = [&](size_t i) {
    const Vec delta = at[(i + 1) % count] - at[i % count];
    const float far = length(delta.x, delta.y);
    return far > 0 ? Vec{delta.y / far, -delta.x / far} : Vec{};
  };
  const uint32_t shade = shaded(color, Shade::Tinted, Blend::Normal);
  std::vector<Vec> outer;  // the corners, moved outwards by a pixel; at sharp corners the distance is limited
  for (size_t i = 0; i < count; ++i) {
    const Vec a = outward(i + count - 1), b = outward(i), sum = a + b;
    outer.push_back(at[i] + sum * (pixel / std::max(0.5f, 1 + a.x * b.x + a.y * b.y)));
  }
  for (size_t i = 0; i < count; ++i) {
    const size_t next = (i + 1) % count;
    quad({{at[i], 0, 0, shade}, {at[next], 0, 0, shade}, {outer[next], 0, 0, 0}, {outer[i], 0, 0, 0}}, -1,
         Shade::Tinted);
  }
}

void Canvas::line(Vec from, Vec to, float width, Color color) {
  const Vec delta = to - from;
  const float length = std::hypot(delta.x, delta.y);
  if (!(length > 0)) return;
  const Vec side{-delta.y / length * width / 2, delta.x / length * width / 2};
  const Vec corners[4] = {from - side, to - side, to + side, from + side};
  fan(corners, color);
}

void Canvas::clip(const Rect& window) {
  clips_.push_back(clip_);
  clip_ = clip_.intersection(based_ ? base_.box(window) : window);
}

void Canvas::unclip() {
  if (clips_.empty()) return;
  clip_ = clips_.back();
  clips_.pop_back();
}
