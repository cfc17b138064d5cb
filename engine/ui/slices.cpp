/*
 * Cuts a picture at four lines each way and draws the nine pieces into the matching cells of the
 * target. Each axis is worked out alone by the same function.
 */
#include "engine/ui/slices.h"

void drawSlices(Canvas& canvas, const Picture& picture, Rect middle, const Rect& to, Color tint, Canvas::Shade shade) {
  const Size whole = picture.size();
  if (middle.width <= 0 || middle.height <= 0)
    middle = {whole.width / 3, whole.height / 3, whole.width / 3, whole.height / 3};
  // Corners of an area too small for them shrink.
  const auto cuts = [](float from, float length, float whole, float target, float* source, float* place) {
    const float first = std::clamp(from, 0.0f, whole), last = std::clamp(whole - from - length, 0.0f, whole - first);
    // A 90 wide picture with a 30 wide middle has corners of 30. In a target of 30 both halve, so
    // "place" becomes 0, 15, 15, 30 and the empty middle is skipped below.
    const float shrink = first + last > target && first + last > 0 ? target / (first + last) : 1;
    source[0] = 0, source[1] = first, source[2] = whole - last, source[3] = whole;
    place[0] = 0, place[1] = first * shrink, place[2] = target - last * shrink, place[3] = target;
  };
  float fromX[4], toX[4], fromY[4], toY[4];
  cuts(middle.x, middle.width, whole.width, to.width, fromX, toX);
  cuts(middle.y, middle.height, whole.height, to.height, fromY, toY);
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 3; ++column) {
      const Rect part{fromX[column], fromY[row], fromX[column + 1] - fromX[column], fromY[row + 1] - fromY[row]};
      // Rows count from the top but y grows upwards, so row 0 gets the highest y.
      const Rect area{to.x + toX[column], to.y + to.height - toY[row + 1], toX[column + 1] - toX[column],
                      toY[row + 1] - toY[row]};
      if (part.width > 0 && part.height > 0 && area.width > 0 && area.height > 0)
        canvas.picture(picture, part, area, tint, shade);
    }
}
