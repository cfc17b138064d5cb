#pragma once
#include <vector>

#include "engine/scene/geometry.h"

// Cuts shapes into pieces that can be filled one by one. The results are added to what the caller has.
class Triangulate {
 public:
  static float Area(const std::vector<Vec>& contour);  // above 0: counter-clockwise
  static bool InsideTriangle(Vec a, Vec b, Vec c, Vec p);
  // Three points for each triangle of a simple polygon; false when it is none.
  static bool Process(const std::vector<Vec>& contour, std::vector<Vec>& result);
  // Four points for each piece of the area between a line and the x-axis; the first point is left out.
  static bool Process2(const std::vector<Vec>& points, std::vector<Vec>& result);

 private:
  static bool Snip(const std::vector<Vec>& contour, int u, int v, int w, int n, const std::vector<int>& order);
};
