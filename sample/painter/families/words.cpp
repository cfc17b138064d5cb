/*
 * Paints a caption as a picture, in layers. paintWord first puts down a band, a plate or streaks
 * if the look asks for them, then writes the caption in the first style that fits, returning at
 * once for all but the last. That last style, the large slanted one, is left to drawSlanted.
 */
#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

// Writes the word three times from back to front: a dark copy with the widest outline, slightly
// lower as a shadow, then a narrower outline, then the bare face. Another order would cover the
// face. The gradient runs from -size / 2 to size / 2 because the slant has moved the origin to the
// middle of the word.
void drawSlanted(Canvas& canvas, double x, double y, const std::string& word, double size, bool grey) {
  const auto slanted = canvas.slant(x, y, -9);
  canvas.text(0, size * .05, word, size, {.fill = kNight, .bold = .05, .outline = kNight, .outlineWidth = .36});
  canvas.text(0, 0, word, size,
              {.fill = 0x5A2003, .bold = .05, .outline = grey ? 0x2A353C : 0x5A2003, .outlineWidth = .24});
  canvas.text(0, 0, word, size,
              {.fill = canvas.down(-size / 2, size / 2, grey ? Stops{0xE3EAEE, 0x8B979F} : Stops{0xFFF3B0, 0xFF9A1F}),
               .bold = .05});
}

void drawBand(Canvas& canvas, double w, double h) {  // a band across the screen; the game opens it from its middle line
  canvas.fill(box(0, h * .1, w, h * .8),
              canvas.across(0, w, {{0, 0x0A1B28, .5}, {.5, 0x0F3A55, .95}, {1, 0x0A1B28, .5}}));
  for (const double y : {h * .1, h * .9})
    canvas.line(path("M0", y, "H", w), canvas.across(0, w, {{0, kOrange, 0}, {.5, 0xFFD98A, 1}, {1, kOrange, 0}}), 3);
}

void drawStreaks(Canvas& canvas, double w, double h, bool toTheRight) {
  // Towards the left, to - from and therefore length are negative; step takes the same sign, so
  // the gradient ends one point before the tip on either side.
  const double from = toTheRight ? w * .45 : w * .55, to = toTheRight ? w : 0, step = toTheRight ? 1 : -1;
  for (int i = 0; i < 7; ++i) {
    // The term i * 37 % 10 yields 0, 7, 4, 1, 8, 5, 2, so the streaks look uneven yet are the same
    // each time: .7 to .94 of the way to the edge.
    const double y = h * (.2 + i * .1), length = (to - from) * (.7 + i * 37 % 10 * .03);
    canvas.fill(path("M", from, y - 7, "L", from + length, y, "L", from, y + 7, "Z"),
                canvas.across(from, from + length - step, {{0, i % 2 ? 0xFFD061u : 0xFF7A2Au, .9}, {1, 0xFFD061, 0}}));
  }
}

}  // namespace

void paintWord(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  if (picture.is("band")) drawBand(canvas, w, h);
  if (picture.is("plate")) drawPlate(canvas, w * .1, 0, w * .8, h, 14);  // for words on a map
  if (picture.is("left") || picture.is("right")) drawStreaks(canvas, w, h, picture.is("right"));
  // A picture with "won" turns grey in state 2 without needing "grey" in its look.
  const bool grey = picture.is("grey") || (picture.state == 2 && picture.is("won"));
  if (picture.is("plain") || picture.is("link")) {
    const double size = Canvas::fitted(picture.caption, std::min(h * .8, 24.), w - 2);
    return canvas.text(w / 2, h / 2, picture.caption, size,
                       {.fill = picture.is("link") ? 0x8FD8FF : kWhite, .bold = 0});
  }
  if (picture.is("low"))  // in the lower half, since the game writes a text of its own in the upper one
    return canvas.text(w / 2, h * .78, picture.caption, h * .36, {.fill = 0x7FE6FF, .bold = .045, .outline = kDusk});
  // Small words are only readable if they are upright and light.
  if (picture.is("white") || h <= 36) {
    const double size = Canvas::fitted(picture.caption, std::min(h * .78, 28.), w * .94);
    const Colour colour = grey ? 0xA9B8C1 : picture.is("green") ? 0xA4FF86 : picture.is("gold") ? 0xFFE08A : kWhite;
    return canvas.text(w / 2, h / 2 + picture.amount("sink"), picture.caption, size,
                       {.fill = colour, .bold = .045, .outline = kDusk, .outlineWidth = .2});
  }
  // Leaves room for the streaks.
  const double middle = picture.is("right") ? w * .4 : picture.is("left") ? w * .6 : w / 2;
  // A word beside streaks is off the middle, so it gets less width. For "right" and w = 200 the
  // middle is 80 and the limit 140, which leaves it between 10 and 150.
  drawSlanted(canvas, middle, h / 2 + picture.amount("sink"), picture.caption,
              Canvas::fitted(picture.caption, h * .68, w * (middle == w / 2 ? .84 : .7)), grey);
}

}  // namespace painter
