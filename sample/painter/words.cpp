/*
 * Paints a picture's caption as slanted lettering by stacking three copies of the text: a lowered
 * dark one, one with a brown outline, and the gradient face on top.
 */
#include "sample/painter/painters.h"
#include "sample/painter/palette.h"

namespace painter {

void paintWord(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const double size = Canvas::fitted(picture.caption, h * .7, w * .86);
  // Moves the origin to the picture's centre, so the texts below are placed relative to it.
  const auto slanted = canvas.transform(path("translate(", w / 2, h / 2, ") skewX(-9)"));
  canvas.text(0, size * .05, picture.caption, size,
              {.fill = kNight, .bold = .05, .outline = kNight, .outlineWidth = .36});
  canvas.text(0, 0, picture.caption, size, {.fill = 0x5A2003, .bold = .05, .outline = 0x5A2003, .outlineWidth = .24});
  canvas.text(0, 0, picture.caption, size,
              {.fill = canvas.down(-size / 2, size / 2, {0xFFF3B0, 0xFF9A1F}), .bold = .05});
}

}  // namespace painter
