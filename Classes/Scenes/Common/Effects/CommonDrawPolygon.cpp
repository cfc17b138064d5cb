/*
 * Cuts a fixed outline into triangles and draws them into one node, which the touch handlers then
 * move.
 */
#include "Scenes/Common/Effects/CommonDrawPolygon.h"

#include "Control/TouchLevel.h"
#include "Util/Helpers/Triangulate.h"

bool CommonDrawPolygon::init() {
  takeTouches(touchlevel::kNotices, false);
  // The outline dips to the bottom at x = 100, so it is not convex and has to be split before it
  // is filled. Its origin is the point that lies under the finger.
  const std::vector<Vec> outline{{0, 0},    {0, 70},   {50, 140}, {100, 0},  {150, 140}, {200, 70}, {250, 70},
                                 {300, 70}, {350, 70}, {400, 70}, {450, 70}, {500, 70},  {500, 0}};
  std::vector<Vec> triangles;
  Triangulate::Process(outline, triangles);
  shape_ = add(make<DrawNode>());
  // Three points in a row make one triangle. Adding 2 to i, rather than subtracting from the size,
  // also works for an empty result.
  for (size_t i = 0; i + 2 < triangles.size(); i += 3)
    shape_->polygon({triangles[i], triangles[i + 1], triangles[i + 2]}, colors::red, 1, colors::red);
  return true;
}
