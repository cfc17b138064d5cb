/*
 * Splits a polygon into triangles by cutting off one corner after another, and separately turns a
 * line of points into four-cornered strips down to y = 0. Both append to the result, three or four
 * points at a time.
 */
#include "Util/Helpers/Triangulate.h"

#include <numeric>

namespace {

constexpr float kFlat = 1e-10f;

float cross(Vec a, Vec b) { return a.x * b.y - a.y * b.x; }

}  // namespace

// The sign tells the direction: a square with sides of 2 gives 4 counter-clockwise and -4
// clockwise.
float Triangulate::Area(const std::vector<Vec>& contour) {
  float twice = 0;
  for (size_t i = 0; i < contour.size(); ++i) twice += cross(contour[i ? i - 1 : contour.size() - 1], contour[i]);
  return twice * 0.5f;
}

bool Triangulate::InsideTriangle(Vec a, Vec b, Vec c, Vec p) {
  // Points on an edge count as inside, and the corners have to run counter-clockwise.
  return cross(c - b, p - b) >= 0 && cross(a - c, p - c) >= 0 && cross(b - a, p - a) >= 0;
}

// Returns whether the corner v, between u and w, can be cut off.
bool Triangulate::Snip(const std::vector<Vec>& contour, int u, int v, int w, int n, const std::vector<int>& order) {
  const Vec a = contour[order[u]], b = contour[order[v]], c = contour[order[w]];
  // Rejects corners that bend inwards or are almost straight.
  if (cross(b - a, c - a) < kFlat) return false;
  for (int p = 0; p < n; ++p)
    if (p != u && p != v && p != w && InsideTriangle(a, b, c, contour[order[p]])) return false;
  return true;
}

bool Triangulate::Process(const std::vector<Vec>& contour, std::vector<Vec>& result) {
  int left = static_cast<int>(contour.size());
  if (left < 3) return false;
  std::vector<int> order(contour.size());
  std::iota(order.begin(), order.end(), 0);
  // Snip() expects counter-clockwise order.
  if (Area(contour) <= 0) std::reverse(order.begin(), order.end());
  int tries = 2 * left;
  for (int v = left - 1; left > 2;) {
    // After two rounds without a cut the outline cannot be split. The result may already hold some
    // triangles then.
    if (tries-- <= 0) return false;
    const int u = v < left ? v : 0;
    v = u + 1 < left ? u + 1 : 0;
    const int w = v + 1 < left ? v + 1 : 0;
    if (!Snip(contour, u, v, w, left, order)) continue;
    for (int corner : {u, v, w}) result.push_back(contour[order[corner]]);
    order.erase(order.begin() + v);
    tries = 2 * --left;
  }
  return true;
}

bool Triangulate::Process2(const std::vector<Vec>& points, std::vector<Vec>& result) {
  if (points.size() <= 2) return false;
  // The strips begin at the second point, so three points give one strip.
  for (size_t k = 1; k + 1 < points.size(); ++k) {
    const Vec from = points[k], to = points[k + 1];
    result.insert(result.end(), {{from.x, 0}, from, to, {to.x, 0}});
  }
  return true;
}
