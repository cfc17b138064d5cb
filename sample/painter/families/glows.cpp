#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/painters.h"

namespace painter {

// A glow around the picture of a head, which is 102 wide. The upper left corner stays free for the position.
void paintFrame(Canvas& canvas, double w, double h) {
  const double spread = (std::min(w, h) - 102) / 2, x = w / 2 - 52, y = h / 2 - 52;
  for (int i = 4; i > 0; --i) canvas.line(box(x, y, 104, 104, 15), 0xFFD061, spread * i / 2, .09);
  // The lower line ends at the corner, since a ribbon lies on the lower edge of many heads.
  canvas.line(path("M", x + 50, y, "h40a14 14 0 0 1 14 14v40M", x + 14, y + 104, "a14 14 0 0 1 -14 -14v-40"), 0xFFF3B0,
              3.5);
}

// Rays behind the board that shows a reward. The board itself stays free.
void paintHalo(Canvas& canvas, double w, double h) {
  const double left = w / 2 - 213, right = w / 2 + 213, top = h / 2 - 190, low = h / 2 + 182, r = 22;
  const std::string board =
      path("M", left + r, top, "Q", left, top, left, top + r, "V", low - r, "Q", left, low, left + r, low, "H",
           right - r, "Q", right, low, right, low - r, "V", top + r, "Q", right, top, right - r, top, "Z");
  const auto outside = canvas.clip(box(0, 0, w, h) + board);
  // Boards have different heights, so the rays begin softly outside the highest one.
  constexpr int kRays = 20;
  const double x = w / 2, y = h / 2, radius = h / 2;
  std::string rays;
  for (int i = 0; i < kRays; ++i) {
    const Point a = around(x, y, radius, (i - .23) * 360 / kRays), b = around(x, y, radius, (i + .23) * 360 / kRays);
    rays += path("M", x, y, "L", a.x, a.y, "L", b.x, b.y, "Z");
  }
  canvas.fill(rays, canvas.radial(x, y, radius, {{.55, 0xFFD98A, 0}, {.72, 0xFFD98A, .4}, {1, 0xFFD98A, 0}}));
}

// Light of different shapes. The game may turn it and change its size, so its centre is that of the picture.
void paintGlow(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, x = w / 2, y = h / 2, radius = std::min(x, y);
  if (picture.is("shaded"))  // hides what is behind the texts in its middle
    canvas.fill(disc(x, y, radius), canvas.radial(x, y, radius, {{0, kNight, 1}, {.55, kNight, 1}, {1, kNight, 0}}));
  if (picture.is("rays")) return drawRays(canvas, x, y, radius, 18, 0xFFD98A, picture.is("soft") ? .22 : .6);
  if (picture.is("frame")) return paintFrame(canvas, w, h);
  const bool halo = picture.is("halo");
  if (halo && h > 420) return paintHalo(canvas, w, h);  // smaller halos belong behind a single thing, not a board
  if (picture.is("ring")) {
    const bool thin = picture.is("thin");
    for (const double width : {16., 9.}) canvas.line(disc(x, y, radius * .78), 0xFFD98A, thin ? width / 2 : width, .25);
    return canvas.line(disc(x, y, radius * .78), 0xFFF6DC, thin ? 2 : 4);
  }
  if (picture.is("disc"))  // for cutting a hole: only its opacity matters
    return canvas.fill(disc(x, y, radius),
                       canvas.radial(x, y, radius, {{0, kWhite, 1}, {.6, kWhite, 1}, {1, kWhite, 0}}));
  if (picture.is("wash")) {  // the area below the line of a chart; "even": a bar beside it
    const Colour ink = picture.is("gold") ? 0xF5AE2B : picture.is("steel") ? 0x6B7A9E : 0x3FCF6A;
    if (picture.is("even")) return canvas.fill(box(0, 1, w, h - 2), ink, .55);
    return canvas.fill(box(0, 0, w, h), canvas.down(0, h, {{0, ink, .7}, {1, ink, .08}}));
  }
  if (picture.is("hole"))  // in the ground, seen from the front; the lawn in front of it hides its lower half
    return canvas.edged(oval(x, h * .66, 88, 20), canvas.down(h * .55, h * .77, {0x020906, 0x1D3014}));
  if (picture.is("shade")) return canvas.fill(oval(x, y, x, y), kNight, .6);
  if (picture.is("beam"))  // light from a lamp at the upper edge
    return canvas.fill(path("M", x - 8, 0., "h16L", w, h, "H0Z"),
                       canvas.down(0, h, {{0, 0xE9FAFF, .5}, {.5, 0xA8E4FA, .2}, {1, 0xA8E4FA, 0}}));
  if (picture.is("spark")) {
    canvas.fill(disc(x, y, radius), canvas.radial(x, y, radius, {{0, 0xFFF6DC, .9}, {1, 0xFFD061, 0}}));
    return canvas.fill(star(x, y, radius * .95, .18, 4), kWhite);
  }
  if (picture.is("cloud")) {
    static constexpr struct {
      double x, y, size;
    } kPuffs[] = {{.2, .62, .38}, {.38, .47, .46}, {.56, .5, .48}, {.74, .56, .42}, {.86, .66, .3}};
    for (const auto& puff : kPuffs) {
      const double size = puff.size * h, at = puff.x * w;
      const auto placed = canvas.move(at, puff.y * h);
      const auto wide = canvas.stretch(std::min(2., std::min(at, w - at) / size), 1);
      canvas.fill(disc(0, 0, size), canvas.radial(0, 0, size, {{0, kWhite, .5}, {.5, kWhite, .35}, {1, kWhite, 0}}));
    }
    return;
  }
  const double strength = halo ? .6 : picture.is("soft") ? .4 : 1;
  const auto stretched = canvas.stretch(1, h / w);
  canvas.fill(disc(x, x, x), canvas.radial(x, x, x, {{0, 0xFFF6DC, .9}, {.4, 0xFFD98A, .5}, {1, 0xFFB14A, 0}}),
              strength);
}

}  // namespace painter
