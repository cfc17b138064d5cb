#pragma once
#include <algorithm>
#include <cstdint>

// Lengths are in points, of which the window is 640 wide; y grows upwards. Angles are in degrees, clockwise. Times are
// in seconds.

struct Vec {
  float x = 0, y = 0;
  Vec operator+(Vec o) const { return {x + o.x, y + o.y}; }
  Vec operator-(Vec o) const { return {x - o.x, y - o.y}; }
  Vec operator*(float f) const { return {x * f, y * f}; }
  bool operator==(const Vec&) const = default;
};

struct Size {
  float width = 0, height = 0;
  Vec middle() const { return {width / 2, height / 2}; }
  bool operator==(const Size&) const = default;
};

struct Rect {
  float x = 0, y = 0, width = 0, height = 0;
  bool contains(Vec p) const { return p.x >= x && p.x <= x + width && p.y >= y && p.y <= y + height; }
  bool intersects(const Rect& o) const {
    return x <= o.x + o.width && o.x <= x + width && y <= o.y + o.height && o.y <= y + height;
  }
  Rect intersection(const Rect& o) const {
    const float left = std::max(x, o.x), low = std::max(y, o.y);
    return {left, low, std::max(0.0f, std::min(x + width, o.x + o.width) - left),
            std::max(0.0f, std::min(y + height, o.y + o.height) - low)};
  }
  Rect unionWith(const Rect& o) const {  // the smallest rectangle that holds both
    const float left = std::min(x, o.x), low = std::min(y, o.y);
    return {left, low, std::max(x + width, o.x + o.width) - left, std::max(y + height, o.y + o.height) - low};
  }
  Vec middle() const { return {x + width / 2, y + height / 2}; }
  bool operator==(const Rect&) const = default;
};

struct Color {
  uint8_t r = 255, g = 255, b = 255, a = 255;
  bool operator==(const Color&) const = default;
};
namespace colors {
inline constexpr Color white{}, black{0, 0, 0}, yellow{255, 255, 0}, green{0, 255, 0}, orange{255, 127, 0},
    red{255, 0, 0}, grey{166, 166, 166}, shade{0, 0, 0, 180};
}

// (x, y) -> (a x + c y + tx, b x + d y + ty)
struct Transform {
  float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;
  Vec operator()(Vec p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
  // Applies "o" first, then this transform.
  Transform operator*(const Transform& o) const {
    return {a * o.a + c * o.b, b * o.a + d * o.b,        a * o.c + c * o.d,
            b * o.c + d * o.d, a * o.tx + c * o.ty + tx, b * o.tx + d * o.ty + ty};
  }
  Transform inverse() const {
    const float det = a * d - b * c;
    if (det == 0) return {0, 0, 0, 0, 0, 0};
    const float i = 1 / det;
    return {d * i, -b * i, -c * i, a * i, (c * ty - d * tx) * i, (b * tx - a * ty) * i};
  }
  Rect box(const Rect& r) const;  // bounding box of the transformed corners
  bool operator==(const Transform&) const = default;
};
