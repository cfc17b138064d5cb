/*
 * Draws panels, bars and pop-up windows to the size of the picture, while state, look words and
 * caption decide on details. Later shapes cover earlier ones, so the order runs from shadow and
 * body to light, rim and text.
 */
#include <algorithm>

#include "sample/painter/elements.h"
#include "sample/painter/painters.h"

namespace painter {

void paintPanel(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  if (picture.is("clear")) return;
  if (h <= 4) {
    canvas.fill(box(0, 0, w, h), canvas.across(0, w, {{0, 0x8FD4F0, 0}, {.5, 0x8FD4F0, .6}, {1, 0x8FD4F0, 0}}));
  } else if (w >= 600 && h < 400) {
    drawPlate(canvas, 0, 0, w, h, 14);
  } else {
    // A low panel gets smaller corners: a radius of 8 at a height of 24, and 14 from 42 on.
    drawPlate(canvas, 0, 0, w, h, std::min(14., h / 3));
  }
}

void paintBar(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  // Another state than 1, or the word "track", leaves the groove empty.
  const bool fill = picture.state == 1 && !picture.is("track");
  canvas.fill(box(0, 0, w, h, h / 2), kNight, .85);
  canvas.line(box(.5, .5, w - 1, h - 1, h / 2), 0x4F8FAA, 1, .7);
  // The inset of 2 also comes off the radius, so the round ends stay concentric.
  if (fill) canvas.fill(box(2, 2, w - 4, h - 4, h / 2 - 2), canvas.down(2, h - 2, {0x8BF36B, 0x27A443}));
}

void paintPop(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  // Leaves 9 at the sides and 15 below, as room for the shadow.
  const std::string shape = box(9, 5, w - 18, h - 20, 22);
  canvas.shadow(shape, 5, 8, .32, 4);
  canvas.edged(shape, canvas.down(0, h, {0x1C4E67, 0x112F40, 0x0A1E2B}), 4);
  {
    const auto inside = canvas.clip(shape);
    canvas.fill(box(0, 0, w, h), canvas.radial(w / 2, -30, w * .55, {{0, 0x8FE0FF, .34}, {1, 0x8FE0FF, 0}}));
  }
  canvas.line(box(12, 8, w - 24, h - 26, 19),
              canvas.down(0, h, {{0, 0xC6F1FF, .85}, {.3, 0x5DA5C4, .45}, {1, 0x2F6A85, .35}}), 2);
  if (!picture.caption.empty())
    canvas.text(w / 2, 45, picture.caption, Canvas::fitted(picture.caption, 26, w - 80),
                {.bold = .04, .outline = 0x0A2230});
}

}  // namespace painter
