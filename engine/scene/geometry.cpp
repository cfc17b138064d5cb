/*
 * Finds the bounding box of a transformed rectangle from one corner and its two edge vectors.
 */
#include "engine/scene/geometry.h"

Rect Transform::box(const Rect& r) const {
  const float w1 = a * r.width, w2 = b * r.width, h1 = c * r.height, h2 = d * r.height;
  const Vec low = (*this)({r.x, r.y});
  // A negative edge part moves the low corner: from x 5, w1 = -3 and h1 = 0 give 2, with width 3.
  return {low.x + std::min(w1, 0.0f) + std::min(h1, 0.0f), low.y + std::min(w2, 0.0f) + std::min(h2, 0.0f),
          std::abs(w1) + std::abs(h1), std::abs(w2) + std::abs(h2)};
}
