/*
 * Paints full-size backgrounds, laying each scene down from the farthest things to the nearest, so
 * that a later shape covers an earlier one. paintOpening picks one of three stadium scenes by the
 * picture's number, and paintDesk builds a desk with a contract on it. The scenes mix measures
 * that follow the width and height with fixed ones, and the fixed ones suit a width of about 640.
 * Scattered things get their places from choose, called with the loop index and constants.
 */
#include "sample/painter/places/openings.h"

#include <algorithm>
#include <array>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/scenery.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/families/boards.h"
#include "sample/painter/families/digits.h"

namespace painter {
namespace {

// Draws a thing that is lying on the ground or on a table, with its shadow.
void drawLying(Canvas& canvas, std::string_view symbol, double x, double y, double size, std::string_view palette,
               double turn = 0) {
  // The shadow is painted before the turn, so it stays level however the thing lies. For size 120
  // its centre is 50.4 below y and its radii are 60 and 14.4.
  canvas.fill(oval(x, y + size * .42, size * .5, size * .12), kNight, .45);
  // The named object keeps the move in force until the function ends, which is why the symbol is
  // drawn at 0, 0.
  const auto turned = canvas.move(x, y, 1, turn);
  drawSymbol(canvas, symbol, 0, 0, size, palette, 4);
}

// Collects the drops in two strings, so that the whole rain needs two strokes. Of the 150 drops,
// the 50 whose index divides by three are near ones: longer, thicker and drawn on top.
void drawRain(Canvas& canvas, double w, double h) {
  std::string near, far;
  for (unsigned i = 0; i < 150; ++i) {
    // The span of 700 is wider than the 640 it is scaled from. Drops fall to the left, so those
    // that start beyond the right edge still fill that side.
    const double x = choose(i, 700, 91) * w / 640, y = choose(i, 1400, 92) * h / 1400;
    (i % 3 ? far : near) += path("M", x, y, "l", i % 3 ? -7. : -13., i % 3 ? 34. : 62.);
  }
  canvas.line(far, 0xBFE6F5, 1.2, .3);
  canvas.line(near, 0xE6F7FF, 2, .34);
}

// The scoreboard with the result of the last match.
void drawScoreboard(Canvas& canvas, double x, double y) {
  // Both posts end 4 inside the upper edge of the board, which is painted afterwards and hides
  // those ends.
  canvas.line(path("M", x - 120, y - 70, "V", y - 220, "M", x + 120, y - 70, "V", y - 220), kNight, 9);
  const std::string board = box(x - 180, y - 74, 360, 148, 14);
  canvas.shadow(board, 6, 8, .4, 4);
  canvas.edged(board, canvas.down(y - 74, y + 74, {0x24475A, 0x0E2431}), 4);
  canvas.line(box(x - 172, y - 66, 344, 132, 9), 0x5DA5C4, 2, .4);
  // The windows are centred on x - 88 and x + 88, where the names and digits go too. The left one
  // runs from x - 140 to x - 36, and the middle of its height is y + 12, the line of the digit.
  for (const double side : {-1., 1.}) canvas.edged(box(x + side * 88 - 52, y - 34, 104, 92, 8), 0x050C12, 2);
  canvas.text(x - 88, y - 50, "主队", 20, {.fill = kMist});
  canvas.text(x + 88, y - 50, "客队", 20, {.fill = kMist});
  canvas.text(x - 88, y + 12, "0", 78, {.fill = 0xFF7B4A, .bold = .05});
  canvas.text(x + 88, y + 12, "3", 78, {.fill = 0xFF7B4A, .bold = .05});
  for (const double up : {-2., 26.}) canvas.fill(disc(x, y + up, 6), 0xFF7B4A);
}

void drawFan(Canvas& canvas, double x, double y) {  // the last fan, under an umbrella
  canvas.fill(oval(x, y + 4, 52, 9), kNight, .5);
  canvas.edged(
      path("M", x - 24, y, "C", x - 30, y - 62, x - 20, y - 84, x, y - 84, "S", x + 30, y - 62, x + 24, y, "Z"),
      canvas.down(y - 84, y, {0x2E6C88, 0x0F2A3A}), 3);
  canvas.edged(disc(x, y - 100, 17), canvas.down(y - 116, y - 84, {0xE9B88E, 0xA96B3F}), 3);
  canvas.edged(path("M", x - 22, y - 84, "Q", x, y - 70, x + 22, y - 84, "l4 10Q", x, y - 54, x - 26, y - 74, "Z"),
               0xE9433A, 2.5);
  canvas.line(path("M", x + 22, y - 46, "V", y - 150), kNight, 5);
  // The lower edge runs back from right to left in six scallops of 28, four times 27, and 28.
  // Together they make 164, the distance from x + 102 to x - 62, so a change to one width needs a
  // change to another.
  canvas.edged(path("M", x - 62, y - 132, "C", x - 44, y - 196, x + 84, y - 196, x + 102, y - 132, "q-14 -12 -28 0q-14",
                    -12., "-27 0q-14 -12 -27 0q-14 -12 -27 0q-14 -12 -27 0q-14 -12 -28 0Z"),
               canvas.down(y - 190, y - 126, {0xFF8A6A, 0xB32A22}), 3);
}

void drawEmptySeats(Canvas& canvas, double w, double horizon) {
  canvas.fill(path("M0", horizon - 196, "C", w * .3, horizon - 150, w * .7, horizon - 150, w, horizon - 196, "V",
                   horizon - 16, "H0Z"),
              canvas.down(horizon - 190, horizon, {0x123A50, 0x1D5570}));
  std::string rows;
  // With a horizon of 590 this gives 11 rows, from 408 to 538. The curve sinks 33 in the middle,
  // so the last row reaches 571 and stays just above the lower edge of the stand at 574.
  for (double y = horizon - 182; y < horizon - 50; y += 13)
    rows += path("M0", y, "C", w * .3, y + 44, w * .7, y + 44, w, y);
  canvas.line(rows, 0x071B28, 5, .55);
  std::string stairs;
  // The stairs spread slightly towards the viewer: one that starts at .12 of the width ends at
  // about .097.
  for (const double x : {.12, .34, .66, .88})
    stairs += path("M", w * x, horizon - 168, "L", w * (.5 + (x - .5) * 1.06), horizon - 18);
  canvas.line(stairs, 0x2F6A85, 7, .5, Ends::Flat);
}

void paintRain(Canvas& canvas, double w, double h) {
  drawStadium(canvas, w, h, 590);
  drawEmptySeats(canvas, w, 590);
  // This veil darkens the stadium and the seats. The scoreboard and the fan come after it and
  // therefore keep their full brightness.
  canvas.fill(box(0, 0, w, h), canvas.down(0, h, {{0, 0x04121D, .62}, {.4, 0x0A2433, .5}, {1, 0x04121D, .55}}));
  drawScoreboard(canvas, w / 2, 300);
  drawFan(canvas, 150, 640);
  for (const Point puddle : {Point{150, 1010}, {470, 1080}, {250, 1200}, {520, 1290}}) {
    canvas.fill(oval(puddle.x, puddle.y, 118, 21), 0x0B2A3A, .8);
    canvas.fill(oval(puddle.x - 8, puddle.y - 3, 92, 12), 0x8FD4F0, .22);
  }
  drawLying(canvas, "ball", 470, 1030, 120, "steel", 12);
  // The rain comes last so that it falls in front of everything.
  drawRain(canvas, w, h);
}

void paintGate(Canvas& canvas, double w, double h) {  // the view from the tunnel to the pitch
  drawStadium(canvas, w, h, 560);
  const double left = w * .2, right = w * .8, top = 170, low = 680;
  const std::string opening = path("M", left, low, "V", top + 70, "Q", left, top, left + 70, top, "H", right - 70, "Q",
                                   right, top, right, top + 70, "V", low, "Z");
  canvas.fill(opening, canvas.radial(w / 2, 430, 330, {{0, 0xFFE9A6, .5}, {1, 0xFFB14A, 0}}));
  const std::string wall = path("M0 0H", w, "V", h, "H0Z", "M", left, low, "V", top + 70, "Q", left, top, left + 70,
                                top, "H", right - 70, "Q", right, top, right, top + 70, "V", low, "L", w, h, "H0Z");
  // One outline goes round the opening and leaves out the floor as well, so the hole doesn't
  // depend on a fill rule. The floor below fills exactly the gap between the lower corners of the
  // opening and those of the picture.
  canvas.fill(path("M0 0H", w, "V", h, "L", right, low, "V", top + 70, "Q", right, top, right - 70, top, "H", left + 70,
                   "Q", left, top, left, top + 70, "V", low, "L0", h, "Z"),
              canvas.radial(w / 2, 420, 900, {{0, 0x2F6A85, 1}, {.4, 0x143A4E, 1}, {1, 0x06131D, 1}}));
  std::string stones;
  // The joints lie 86 apart at the edge of the picture and 36.12 apart at the opening, which makes
  // the walls recede. The one at 126 ends at 206.12.
  for (double y = 40; y < h; y += 86)
    stones += path("M0", y, "L", left, top + (y - 40) * .42, "M", w, y, "L", right, top + (y - 40) * .42);
  canvas.line(stones, 0x06131D, 3, .5);
  canvas.line(opening, 0xFFD98A, 5, .7);
  canvas.fill(path("M", left, low, "H", right, "L", w, h, "H0Z"), canvas.down(low, h, {0x8A6A3C, 0x2A2A26, 0x0A1B28}));
  std::string boards;
  // The 13 lines are 32 apart at the far end and 62 at the near end. At a width of 640 the
  // outermost start exactly at the corners of the opening, 128 and 512, and leave the picture
  // further down.
  for (int i = -6; i <= 6; ++i) boards += path("M", w / 2 + i * 32, low, "L", w / 2 + i * 62, h);
  canvas.line(boards, 0x06131D, 2.5, .45);
  drawRays(canvas, w * .42, 390, 240, 18, 0xFFE9A6, .5);
  const auto turned = canvas.move(w * .42, 390, 1, -24);
  drawSymbol(canvas, "key", 0, 0, 230, "gold", 3.5);
}

void paintLights(Canvas& canvas, double w, double h) {
  drawStadium(canvas, w, h, 590);
  for (const double side : {-1., 1.}) {  // beams that cross over the pitch
    // At a width of 640 the beams start around 83.2 and 556.8, each 40 wide. They end 300 wide,
    // with their middles 10 past the centre on the opposite side.
    const double x = w / 2 + side * w * .37;
    canvas.fill(path("M", x - 20, 260., "h40L", w / 2 - side * 10 + 150, 700., "h-300Z"),
                canvas.down(260, 700, {{0, 0xF4FCFF, .42}, {1, 0xF4FCFF, 0}}));
  }
  canvas.line(oval(w / 2, 1120, 226, 120) + path("M0 1120H", w), 0xE9FFF0, 4, .4, Ends::Flat);
  drawLying(canvas, "ball", w / 2, 1090, 130, "pale");
  static constexpr std::array<Colour, 5> kPaper{0xFFD061, 0xFF7B66, 0x7CD8FF, 0xFFFFFF, 0x8BF36B};
  for (unsigned i = 0; i < 70; ++i) {
    const double x = choose(i, 640, 93) * w / 640, y = choose(i, 620, 94);
    // The move ends with each turn of the loop, so the positions and angles don't add up from one
    // piece of paper to the next.
    const auto turned = canvas.move(x, y, 1, choose(i, 180, 95));
    canvas.fill(box(-6, -3, 12, 6, 1), kPaper[i % kPaper.size()], .9);
  }
}

}  // namespace

void paintOpening(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  if (picture.number == 1) return paintRain(canvas, w, h);
  if (picture.number == 2) return paintGate(canvas, w, h);
  // Any number other than 1 and 2 ends up here, not just 3.
  paintLights(canvas, w, h);
}

void paintDesk(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, x = w / 2, y = h / 2;
  const Letters ink{.fill = 0x45545E, .side = Side::Left};
  drawRoom(canvas, w, h, "shelves");
  canvas.fill(box(0, y - 230, w, h - y + 230), canvas.down(y - 230, h, {0x8A5630, 0x6A3E20, 0x3A2110}));
  std::string planks, grain;
  for (double row = y - 150; row < h; row += 92) planks += path("M0", row, "H", w);
  for (unsigned i = 0; i < 46; ++i) {
    const double from = choose(i, 640, 96), row = y - 220 + choose(i, 900, 97);
    grain += path("M", from, row, "q60", i % 2 ? 7. : -7., 130., 0.);
  }
  canvas.line(planks, 0x2A1608, 3, .5);
  canvas.line(grain, 0x2A1608, 1.5, .3);
  canvas.line(path("M0", y - 228, "H", w), 0xC98A50, 4, .7);
  // The pool of light and the dark corners go over the planks and the grain but under the sheet,
  // so the paper isn't tinted.
  canvas.fill(box(0, y - 230, w, h - y + 230), canvas.radial(x, y, h * .55, {{0, 0xFFE9BD, .2}, {1, 0x0A0502, .5}}));

  const std::string sheet = box(40, y - 255, w - 80, 560, 8);
  canvas.shadow(sheet, 6, 8, .4, 4);
  canvas.edged(sheet, canvas.down(y - 250, y + 310, {0xFBF7EA, 0xE6DDC6}), 3);
  canvas.line(box(54, y - 241, w - 108, 532, 4), 0xB08A3A, 2, .55);
  canvas.text(x, y - 210, "主教练聘用合同", 32, {.fill = 0x2A3B46, .bold = .05});
  canvas.fill(box(80, y - 184, w - 160, 2), 0xB08A3A);
  canvas.text(x - 40, y - 155, "球队名称", 24, {.fill = 0x2A3B46, .side = Side::Right});
  static constexpr const char* kLines[] = {"兹聘请您担任俱乐部主教练，", "全权负责球队的训练、比赛与引援。",
                                           "聘期从今晚起，到捧起冠军奖杯为止。", "愿我们携手赢得每一场比赛。"};
  // The count of 4 has to match kLines. The lines stand at y - 92, y - 50, y - 8 and y + 34.
  for (int i = 0; i < 4; ++i) canvas.text(84, y - 92 + i * 42, kLines[i], 24, ink);
  canvas.text(511, y + 82, "俱乐部签章", 20, {.fill = 0x8A7A5A});
  canvas.text(x, y + 262, "签下名字，故事从这里开始", 20, {.fill = 0x8A7A5A});

  {
    // The block ends the tilt, so the things after it are placed in the picture's own coordinates
    // again.
    const auto clipboard = canvas.move(170, y + 470, 1, -9);
    const std::string board = box(-118, -128, 236, 300, 12);
    canvas.shadow(board, 6, 6, .4, 4);
    canvas.edged(board, canvas.down(-128, 172, {0x2C5B73, 0x143A4E}), 3);
    drawTactics(canvas, -102, -96, 204, 252, "433", true);
    canvas.edged(box(-44, -142, 88, 32, 8), canvas.down(-142, -110, {0xE6F1F6, 0x8FA9B8}), 3);
  }
  // These go from the farthest to the nearest, so that the ball overlaps the cup. Their x
  // positions are fixed and don't follow the width.
  drawLying(canvas, "cup", 420, y + 420, 190, "gold");
  drawLying(canvas, "ball", 556, y + 500, 132, "pale", 16);
  drawLying(canvas, "whistle", 400, y + 590, 100, "orange", -14);
}

}  // namespace painter
