/*
 * Paints progress bars and their surroundings: the fill, the empty track, a ring with its knob,
 * and the background for a row of stars. paintBar() tests for the special kinds first and returns
 * after each, so the code at its end only sees plain fills. toneOf() gives fills and rings their
 * colours.
 */
#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

Tone toneOf(const Picture& picture) {
  static constexpr std::pair<std::string_view, Tone> kTones[] = {
      {"blue", {0x7CD8FF, 0x1F7FD6}},   {"gold", {0xFFE07A, 0xF08A1C}}, {"red", {0xFF9C85, 0xD6322B}},
      {"orange", {0xFFC07A, 0xE8641A}}, {"lime", {0xD5F76A, 0x7FA81A}}, {"teal", {0x7FF7E6, 0x179C9A}}};
  // The first name in the table that the picture has wins; without any of them the bar is green.
  for (const auto& [name, tone] : kTones)
    if (picture.is(name)) return tone;
  return {0x8BF36B, 0x27A443};
}

void drawTrack(Canvas& canvas, double w, double h) {
  canvas.fill(box(.5, .5, w - 1, h - 1, h / 2), kNight, .85);
  canvas.line(box(.75, .75, w - 1.5, h - 1.5, h / 2), 0x4F8FAA, 1, .8);
}

void paintRing(Canvas& canvas, const Picture& picture) {
  // The outer edge of the stroke stays 1 inside the picture: a width of 100 gives a stroke of 10
  // and a radius of 44, so it ends at 49. The knob uses the same radius and thus sits on the ring.
  const double x = picture.width / 2., y = picture.height / 2., width = x * .2, radius = x - width / 2 - 1;
  const Tone tone = toneOf(picture);
  if (picture.is("knob")) {  // drawn at the top, since the game turns the whole picture
    canvas.fill(disc(x, y - radius, width * .5), kWhite);
    canvas.fill(disc(x, y - radius, width * .28), 0xFFE9A6);
    return;
  }
  canvas.line(disc(x, y, radius), kNight, width);
  canvas.line(disc(x, y, radius), picture.is("dark") ? 0x17323F : tone.light, width - 2);
}

}  // namespace

// Draws the full bar; the game cuts it.
void paintBar(Canvas& canvas, const Picture& picture) {
  if (picture.is("ring")) return paintRing(canvas, picture);
  const double w = picture.width, h = picture.height;
  if (picture.is("stars")) {  // background for a row of stars
    const Tone& tone = kStars[std::clamp(picture.number, 1u, 8u)];
    canvas.edged(box(1, 1, w - 2, h - 2, h / 2), canvas.down(0, h, {dark(tone.dark, .4), dark(tone.dark, .75)}), 1.5,
                 tone.light);
    return;
  }
  if (picture.is("track")) {
    drawTrack(canvas, w, h);
    // With 0 steps the loop does not run, so nothing is divided by 0. A width of 108 with 5 steps
    // gives blocks of 18 at 5, 25, 45, 65 and 85.
    const double steps = picture.amount("steps");
    for (int i = 0; i < steps; ++i)
      canvas.fill(box(5 + (w - 8) * i / steps, 4, (w - 8) / steps - 2, h - 8, 2), 0x3F87A8, .4);
    return;
  }
  const bool deep = picture.is("deep");  // darker, for white words on it
  const Tone bright = toneOf(picture), tone = deep ? Tone{dark(bright.dark, .15), dark(bright.dark, .45)} : bright;
  if (picture.is("flush")) {  // without a margin, so that even one percent of it is visible
    canvas.fill(box(0, 0, w, h, 1.5), canvas.down(0, h, {tone.light, dark(tone.light, .15)}));
    return;
  }
  const double rim = h > 8 ? 2 : 1;
  canvas.fill(box(rim, rim, w - 2 * rim, h - 2 * rim, h / 2 - rim), canvas.down(rim, h - rim, {tone.light, tone.dark}));
  // The gloss starts and ends h / 2 from the sides, clear of the round ends.
  if (h >= 10 && !deep) canvas.line(path("M", h / 2, h * .34, "H", w - h / 2), kWhite, h * .13, .55);
}

}  // namespace painter
