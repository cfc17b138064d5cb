#include <algorithm>

#include "sample/painter/elements.h"
#include "sample/painter/painters.h"

namespace painter {

// Light of several forms; it may turn and pulse, so it is lit from its middle.
void paintGlow(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, x = w / 2, y = h / 2, radius = std::min(x, y);
  if (picture.is("rays")) return drawRays(canvas, x, y, radius, 18, 0xFFD98A, .6);
  if (picture.is("ring")) {
    const bool thin = picture.is("thin");
    for (const double width : {16., 9.}) canvas.line(disc(x, y, radius * .78), 0xFFD98A, thin ? width / 2 : width, .25);
    return canvas.line(disc(x, y, radius * .78), 0xFFF6DC, thin ? 2 : 4);
  }
  if (picture.is("disc"))  // cuts a hole by its alpha
    return canvas.fill(disc(x, y, radius),
                       canvas.radial(x, y, radius, {{0, kWhite, 1}, {.6, kWhite, 1}, {1, kWhite, 0}}));
  if (picture.is("shade")) return canvas.fill(oval(x, y, x, y), kNight, .6);
  if (picture.is("beam"))  // from a lamp at its upper edge
    return canvas.fill(path("M", x - 8, 0., "h16L", w, h, "H0Z"),
                       canvas.down(0, h, {{0, 0xE9FAFF, .5}, {.5, 0xA8E4FA, .2}, {1, 0xA8E4FA, 0}}));
  if (picture.is("spark")) {
    canvas.fill(disc(x, y, radius), canvas.radial(x, y, radius, {{0, 0xFFF6DC, .9}, {1, 0xFFD061, 0}}));
    return canvas.fill(star(x, y, radius * .95, .18, 4), kWhite);
  }
  const auto stretched = canvas.stretch(1, h / w);
  canvas.fill(disc(x, x, x), canvas.radial(x, x, x, {{0, 0xFFF6DC, .9}, {.4, 0xFFD98A, .5}, {1, 0xFFB14A, 0}}));
}

}  // namespace painter
