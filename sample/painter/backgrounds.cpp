/*
 * Paints a background in layers from back to front, all sized by the picture's width and height.
 */
#include "sample/painter/elements.h"
#include "sample/painter/painters.h"

namespace painter {

void paintBackground(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  canvas.fill(box(0, 0, w, h), canvas.down(0, h, {0x174860, 0x0E2C3D, 0x081A26}));
  // Starts at -2 because the stripes lean right by half the width: the first stands at -w/2 below
  // and reaches 0 at the top.
  for (int i = -2; i < 6; ++i)
    canvas.fill(path("M", i * w / 4, h, "L", i * w / 4 + w / 2, 0., "h", w * .07, "L", i * w / 4 + w * .07, h, "Z"),
                kWhite, .016);
  drawNet(canvas, 0, h, w * .075, 8, 9, .07);
  canvas.fill(box(0, 0, w, h * .6), canvas.radial(w / 2, -h * .06, w * .95, {{0, 0x8FE0FF, .34}, {1, 0x8FE0FF, 0}}));
}

}  // namespace painter
