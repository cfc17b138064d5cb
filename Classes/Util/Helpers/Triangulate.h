#pragma once
#include <vector>

#include "engine/scene/geometry.h"

// Cuts shapes into pieces that can be filled one by one. The functions add their results to the vector of the caller.
class Triangulate {
 public:
  static float Area(const std::vector<Vec>& contour);  // above 0: counter-clockwise
  static bool InsideTriangle(Vec a, Vec b, Vec c, Vec p);
  // Adds three points for each triangle of a simple polygon. Returns false if the contour is not one.
  static bool Process(const std::vector<Vec>& contour, std::vector<Vec>& result);
  // Adds four points for each piece of the area between a line and the x-axis. The first point of the line is left out.
  static bool Process2(const std::vector<Vec>& points, std::vector<Vec>& result);

 private:
  static bool Snip(const std::vector<Vec>& contour, int u, int v, int w, int n, const std::vector<int>& order);
};
