/*
 * Collects filled polygons and draws them in the order in which they were added. Segments, dots
 * and rectangles are turned into outlines too, and each outline is cut into triangles once, when
 * it is added. A shape keeps both forms, because draw() fills the triangles and then softens the
 * edge along the outline; the node's opacity is applied only there.
 */
#include <cmath>
#include <numbers>

#include "engine/draw/sprite.h"

#include "engine/base/whole.h"

namespace {

// Twice the signed area of the triangle: positive if a, b, c run counterclockwise with y upwards,
// 0 if they lie on one line. (0,0), (1,0), (0,1) gives 1.
float turn(Vec a, Vec b, Vec c) { return (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x); }

// Divides a polygon into triangles: cuts off one corner after the other whose triangle contains no other corner.
std::vector<Vec> triangulate(std::vector<Vec> corners) {
  std::vector<Vec> out;
  float area = 0;
  // The triangles from the origin add up to twice the polygon's signed area. A negative sum means
  // clockwise corners; they are reversed, since the tests below take a positive turn for a convex
  // corner.
  for (size_t i = 0; i < corners.size(); ++i) area += turn({}, corners[i], corners[(i + 1) % corners.size()]);
  if (area < 0) std::reverse(corners.begin(), corners.end());
  while (corners.size() > 3) {
    const size_t count = corners.size();
    size_t ear = count;
    for (size_t i = 0; i < count && ear == count; ++i) {
      const Vec a = corners[(i + count - 1) % count], b = corners[i], c = corners[(i + 1) % count];
      if (turn(a, b, c) <= 0) continue;
      const bool free = std::none_of(corners.begin(), corners.end(), [&](Vec p) {
        // Corners at the same place as a, b or c do not count, but one on an edge of the triangle
        // does.
        return p != a && p != b && p != c && turn(a, b, p) >= 0 && turn(b, c, p) >= 0 && turn(c, a, p) >= 0;
      });
      if (free) ear = i;
    }
    // Cutting off corner 0 regardless makes sure that each round removes a corner and the loop
    // ends.
    if (ear == count) ear = 0;  // the polygon crosses itself, or is flat
    out.insert(out.end(), {corners[(ear + count - 1) % count], corners[ear], corners[(ear + 1) % count]});
    corners.erase(corners.begin() + static_cast<long>(ear));
  }
  // The last three corners are the last triangle. A square gives one cut and this rest, 6 points
  // in all.
  out.insert(out.end(), corners.begin(), corners.end());
  return out;
}

std::vector<Vec> circle(Vec middle, float radius) {
  // Larger circles get more corners: 16 for radius 4, and 64 from radius 64 on. Small ones keep at
  // least 8.
  const int count = std::clamp(toWhole(std::sqrt(std::max(radius, 0.0f)) * 8), 8, 64);
  std::vector<Vec> corners;
  for (int i = 0; i < count; ++i) {
    const float angle = 2 * std::numbers::pi_v<float> * static_cast<float>(i) / static_cast<float>(count);
    corners.push_back(middle + Vec{std::cos(angle), std::sin(angle)} * radius);
  }
  return corners;
}

}  // namespace

void DrawNode::polygon(std::vector<Vec> corners, Color color, float border, Color borderColor) {
  if (corners.size() < 3) return;
  shapes_.push_back({corners, triangulate(corners), color});
  // segment() takes a radius, so half the width is passed, and the border lies half inside and
  // half outside the outline.
  if (border > 0 && borderColor.a)
    for (size_t i = 0; i < corners.size(); ++i)
      segment(corners[i], corners[(i + 1) % corners.size()], border / 2, borderColor);
}

void DrawNode::segment(Vec from, Vec to, float radius, Color color) {
  const Vec delta = to - from;
  const float length = std::hypot(delta.x, delta.y);
  // Without a length there is no direction for the ends. The negated test also catches NaN.
  if (!(length > 0)) return dot(from, radius, color);
  // A single outline with round ends, since overlapping shapes would give a translucent line darker spots.
  const float start = std::atan2(delta.y, delta.x) + std::numbers::pi_v<float> / 2;
  constexpr int kSteps = 8;
  std::vector<Vec> corners;
  for (int end = 0; end < 2; ++end)
    for (int i = 0; i <= kSteps; ++i) {
      // Each end is a half circle of 9 points. For a line to the right the first runs from 90 to
      // 270 degrees around its start, the second from 270 to 450 around its end; the long sides
      // arise between them.
      const float angle =
          start + std::numbers::pi_v<float> * (static_cast<float>(end) + static_cast<float>(i) / kSteps);
      corners.push_back((end ? to : from) + Vec{std::cos(angle), std::sin(angle)} * radius);
    }
  shapes_.push_back({corners, triangulate(corners), color});
}

void DrawNode::dot(Vec place, float radius, Color color) {
  if (!(radius > 0)) return;
  const std::vector<Vec> corners = circle(place, radius);
  shapes_.push_back({corners, triangulate(corners), color});
}

void DrawNode::rectangle(const Rect& area, Color color) {
  const float right = area.x + area.width, top = area.y + area.height;
  polygon({{area.x, area.y}, {right, area.y}, {right, top}, {area.x, top}}, color);
}

void DrawNode::draw(Canvas& canvas) {
  const int opacity = drawnOpacity();
  for (const Shape& shape : shapes_) {
    Color color = shape.color;
    // The shape keeps its own colour. An opacity of 128 in both gives 128 * 128 / 255 = 64.
    color.a = static_cast<uint8_t>(color.a * opacity / 255);
    canvas.triangles(shape.triangles, color);
    canvas.softEdge(shape.corners, color);
  }
}
