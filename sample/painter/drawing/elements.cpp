/*
 * Draws small parts such as panels, tiles, ticks and nets by stacking fills and strokes on the
 * canvas. The functions keep no state of their own; what matters is the order of the calls, since
 * later shapes cover earlier ones: shadows first, then bodies, then rims and highlights. A stroke
 * lies half on either side of its path, so panels and rows set their path in by half the width of
 * the outline.
 */
#include "sample/painter/drawing/elements.h"

namespace painter {

void drawPlate(Canvas& canvas, double x, double y, double w, double h, double radius, Tone tone) {
  const std::string shape = box(x + 1, y + 1, w - 2, h - 2, radius);
  canvas.fill(shape, canvas.down(y, y + h, {tone.light, tone.dark}), .95);
  canvas.line(shape, kNight, 2);
  canvas.line(box(x + 2.75, y + 2.75, w - 5.5, h - 5.5, radius - 1.75),
              canvas.down(y, y + h, {{0, 0x9FE0F8, .75}, {.35, 0x5DA5C4, .32}, {1, 0x2F6A85, .22}}), 1.5);
}

void drawRow(Canvas& canvas, double x, double y, double w, double h, bool chosen) {
  const std::string shape = box(x + .5, y + .5, w - 1, h - 1, 8);
  canvas.fill(shape,
              chosen ? canvas.down(y, y + h, {0x235C78, 0x17425A}) : canvas.down(y, y + h, {0x15364A, 0x0F2837}));
  canvas.line(shape, chosen ? 0x4E93B2 : 0x2A5C75, 1);
  if (chosen) canvas.fill(box(x + 1.5, y + 6, 4, h - 12, 2), kOrange);
}

void drawWell(Canvas& canvas, double x, double y, double w, double h, double radius, double alpha) {
  canvas.fill(box(x, y, w, h, radius), kNight, alpha);
  canvas.line(path("M", x + radius, y + h - .5, "H", x + w - radius), 0x7FC4E0, 1, .25);
}

void drawTile(Canvas& canvas, double x, double y, double size, Tone tone, bool pressed) {
  const double left = x - size / 2, top = y - size / 2, low = y + size / 2;
  const std::string shape = box(left, top, size, size, size * .28);
  // With the two colours swapped the gradient is dark at the top, which makes the tile look
  // sunken.
  if (pressed) tone = {dark(tone.dark, .12), dark(tone.light, .3)};
  if (!pressed) canvas.shadow(shape, 3, 4, .3, 2);
  canvas.edged(shape, canvas.down(top, low, {tone.light, tone.dark}), 2.5);
  {
    // The rounding begins at x + .22 * size but the band reaches x + .34 * size, so its corners
    // have to be cut off. The clip ends with this block, before the rim is drawn.
    const auto inside = canvas.clip(shape);
    canvas.fill(path("M", x + size * .08, top, "H", x + size * .34, "L", x - size * .02, low, "H", x - size * .28, "Z"),
                kWhite, .1);
  }
  canvas.line(box(left + 2, top + 2, size - 4, size - 4, size * .28 - 2),
              canvas.down(top, low, {{0, kWhite, .75}, {.5, kWhite, .12}, {1, kWhite, .05}}), 1.8);
}

void drawTick(Canvas& canvas, double x, double y, double size) {
  const std::string shape =
      path("M", x - size * .3, y, "L", x - size * .08, y + size * .22, "L", x + size * .3, y - size * .25);
  // At size 50 the dark line is 15 wide and the green one on it 9, which leaves a border of 3.
  canvas.line(shape, kNight, size * .3);
  canvas.line(shape, 0x6BEB6F, size * .18);
}

void drawDot(Canvas& canvas, double x, double y, double size) {
  canvas.fill(disc(x, y + 1, size / 2), kNight, .5);
  canvas.fill(disc(x, y, size / 2 - .5), kWhite);
  canvas.fill(disc(x, y, size / 2 - 2.9),
              canvas.radial(x - size * .12, y - size * .18, size * .6, {0xFF7A66, 0xE3221F}));
  canvas.fill(oval(x - size * .1, y - size * .17, size * .16, size * .09), kWhite, .7);
}

void drawStars(Canvas& canvas, double x, double y, int count, double size, double gap, bool upright) {
  for (int i = 0; i < count; ++i) {
    // Centres the group: 3 stars of size 10 with a gap of 2 are at -12, 0 and 12.
    const double away = (i - (count - 1) / 2.) * (size + gap);
    const double sx = upright ? x : x + away, sy = upright ? y + away : y;
    canvas.edged(star(sx, sy, size / 2 + .6), 0x5A2E05, 2.2, 0x3A1D04);
    canvas.fill(star(sx, sy, size / 2), canvas.down(sy - size / 2, sy + size / 2, {0xFFF3B0, 0xFFAF1F}));
  }
}

void drawRays(Canvas& canvas, double x, double y, double radius, int count, Colour colour, double alpha) {
  const Paint fading = canvas.radial(x, y, radius, {{0, colour, alpha}, {1, colour, 0}});
  std::string rays;
  for (int i = 0; i < count; ++i) {
    // A ray fills 46% of its step: with 12 rays the step is 30 degrees and a ray 13.8.
    const double middle = i * 360. / count, half = 360. / count * .23;
    const Point a = around(x, y, radius, middle - half), b = around(x, y, radius, middle + half);
    rays += path("M", x, y, "L", a.x, a.y, "L", b.x, b.y, "Z");
  }
  canvas.fill(rays, fading);
  canvas.fill(disc(x, y, radius * .7), canvas.radial(x, y, radius * .7, {{0, 0xFFF6DC, alpha * 1.5}, {1, colour, 0}}));
}

void drawGoal(Canvas& canvas, double w, double h) {
  // Width of the posts and also the distance of their middle from the edge. The net is drawn
  // before them, so that they cover its ends.
  constexpr double kPost = 5;
  for (double x = 14; x < w - 10; x += 13)
    canvas.line(path("M", x, kPost, "L", w / 2 + (x - w / 2) * .9, h - 8), 0xDFF3EA, 1, .5);
  for (double y = 16; y < h - 6; y += 12) canvas.line(path("M8", y, "H", w - 8), 0xDFF3EA, 1, .5);
  canvas.line(path("M", kPost, h, "V", kPost, "H", w - kPost, "V", h), kNight, kPost + 3, .5);
  canvas.line(path("M", kPost, h, "V", kPost, "H", w - kPost, "V", h), kWhite, kPost);
}

void drawNet(Canvas& canvas, double x, double y, double radius, int columns, int rows, double alpha) {
  // Rows are stacked upwards from y, and odd ones are shifted by half a column. The row distance
  // 1.62 is about 1.86 * .866, so the gaps between hexagons are equal in all directions.
  std::string net;
  for (int j = 0; j < rows; ++j)
    for (int i = 0; i < columns; ++i)
      net += regular(x + (i + j % 2 / 2.) * radius * 1.86, y - j * radius * 1.62, radius * .93, 6);
  canvas.line(net, 0x8FD4F0, 1.5, alpha);
}

}  // namespace painter
