/*
 * Paints the panels named by the picture's "society" option. paintSocietyBoard looks the name up
 * in a table and hands the canvas and the picture to the painter found there, which reads its
 * further options from the same picture. The painters keep no state between calls and measure from
 * the upper left corner, except where they move or stretch the canvas for a while. Several leave
 * space on purpose for words that the game writes over the picture.
 */
#include "sample/painter/places/society.h"

#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/people.h"
#include "sample/painter/drawing/scenery.h"
#include "sample/painter/drawing/shapes.h"

namespace painter {
namespace {

// The rays are clipped to an area 4 inside the plate, so they don't run over its rim. The clip
// ends with this function, and callers can draw beyond that area afterwards.
void drawTonedPlate(Canvas& canvas, const Picture& picture, double lightX, double lightY) {
  const Tone tone = tileTone(picture.value("tone", "blue"));
  drawPlate(canvas, 0, 0, picture.width, picture.height, 16, {dark(tone.dark, .1), dark(tone.dark, .7)});
  const auto inside = canvas.clip(box(4, 4, picture.width - 8, picture.height - 8, 13));
  drawRays(canvas, lightX, lightY, picture.height, 14, tone.light, .4);
}

// The crest on the left, room for a notice on the right.
void paintSocietyHome(Canvas& canvas, const Picture& picture) {
  drawPlate(canvas, 0, 0, picture.width, picture.height, 16);
  drawRays(canvas, 80, 120, 76, 12, kIce, .35);
  // The well ends 18 before the right edge, because 151 + (width - 169) is width - 18.
  drawWell(canvas, 151, 15, picture.width - 169, 176, 10);
}

// A button with a symbol and a name; the game writes below the name.
void paintSocietyWay(Canvas& canvas, const Picture& picture) {
  const double h = picture.height, x = h * .42;
  const bool locked = picture.is("locked");
  drawTonedPlate(canvas, picture, x, h / 2);
  drawSymbol(canvas, picture.value("symbol"), x, h / 2, h * .58, locked ? "steel" : "gold", 4);
  // Unless "at" gives another place, the text is centred between the symbol and the right edge.
  // With a width of 300 and a height of 100 the symbol ends at 71, and the middle is (300 + 70) /
  // 2 = 185.
  const double middle = picture.amount("at", (picture.width + h * .7) / 2);
  canvas.text(middle, h * picture.amount("line", .36), picture.caption, 30, {.bold = .06, .outline = kNight});
  canvas.text(middle, h * .6, picture.value("note"), 18, {.fill = 0xFFE9A6, .bold = 0, .outline = kNight});
}

// Lines of text, "heading/first/second".
void paintSocietyLines(Canvas& canvas, const Picture& picture) {
  if (picture.is("framed")) drawPlate(canvas, 0, 0, picture.width, picture.height, 16);
  const double step = picture.amount("step", 44);
  std::string_view rest = picture.caption;
  for (int number = 0; !rest.empty(); ++number) {
    // Without a slash, find returns npos and substr takes all that is left.
    const std::string_view line = rest.substr(0, rest.find('/'));
    // Removes the line and its slash. The last line has no slash, so the limit is needed:
    // remove_prefix must not go past the end. For "a/b" it removes 2 and then 1. An empty piece
    // between two slashes still takes up a line, but a slash at the very end adds none.
    rest.remove_prefix(std::min(rest.size(), line.size() + 1));
    const double y = 40 + number * step;
    if (number == 0) {
      canvas.text(picture.width / 2., y, line, 26, {.fill = 0xFFE08A, .bold = .05, .outline = kNight});
      continue;
    }
    canvas.edged(regular(36, y, 6, 4), 0xFFC670, 2, 0x12303F);
    canvas.text(54, y, line, 20, {.fill = 0xE6F4FA, .bold = 0, .side = Side::Left});
  }
}

void paintSocietyDrill(Canvas& canvas, const Picture& picture) {  // five players, with room for the countdown below
  const double w = picture.width;
  drawTonedPlate(canvas, picture, w / 2, 120);
  // The outer players come first and the middle one last, so those nearer the middle overlap their
  // neighbours.
  for (const int place : {-2, 2, -1, 1, 0}) {
    // Gives 126 for the outer players, 148 for the next and 170 in the middle. The move starts
    // that much above 205 and scales by side / 100, so a figure 100 units high has its feet at 205
    // whatever its size.
    const double side = 170 - 22 * std::abs(place);
    const auto placed = canvas.move(w / 2 + place * 108 - side / 2, 205 - side, side / 100);
    drawPerson(canvas, {.number = static_cast<unsigned>(place + 9) * 97, .below = 0});
  }
  // Leaves a margin of 14 below the lawn. The picture has to be higher than 219, or the lawn has
  // no height.
  const double lawn = picture.height - 219.;
  canvas.edged(box(14, 205, w - 28, lawn, 10), canvas.down(205, 205 + lawn, {0x06281A, 0x0B3A22}), 1.5);
  for (double x = 70; x < w - 70; x += 102) canvas.fill(box(x, 206, 51, lawn - 2), kWhite, .04);
  const double middle = 205 + lawn / 2;
  canvas.line(box(24, 213, w - 48, lawn - 16, 2) + box(24, middle - 28, 56, 56) + box(w - 80, middle - 28, 56, 56),
              kWhite, 2, .4);
  canvas.line(path("M", w / 2, 213., "v", lawn - 16) + disc(w / 2, middle, 30), kWhite, 2, .12);
  for (const double x : {112., w - 112}) drawSymbol(canvas, "ball", x, middle, 32, "pale", 3);
}

// Here y is the middle of the row, which reaches 31 above and below it.
void drawSideOfTie(Canvas& canvas, double left, double y) { drawRow(canvas, left, y - 31, 138, 62); }

// The places of two sides, and the lines that connect them.
void paintSocietyTie(Canvas& canvas, const Picture& picture) {
  const double x = picture.width / 2., y = picture.height / 2., spread = picture.amount("spread", 40);
  // The lines start 8 inside the rows, whose right edge is at x + 28, and the rows painted next
  // cover those ends. With the usual spread of 40 the rows are 18 apart; below 31 they would
  // overlap.
  canvas.line(path("M", x + 20, y - spread, "H", x + 50, "V", y + spread, "H", x + 20, "M", x + 50, y, "H", x + 100),
              0x8FE0FF, 3, .9);
  for (const double side : {-1., 1.}) drawSideOfTie(canvas, x - 110, y + side * spread);
  // Half a cup at the edge. The game shows this picture again beside it, mirrored, which completes the cup.
  if (const double cup = picture.amount("cup"); cup > 0) {
    // The glow is centred exactly on the right edge, so half of it falls outside and the mirrored
    // picture supplies the rest.
    canvas.fill(disc(picture.width, y + cup, 150),
                canvas.radial(picture.width, y + cup, 150, {{0, 0xFFE08A, .45}, {1, 0xFFE08A, 0}}));
    // Shifts the symbol, but not the glow, to the right of the edge. This decides where the cup is
    // cut, and so how the two halves meet.
    constexpr double kStarOffCentre = 9;
    drawSymbol(canvas, "cup", picture.width + kStarOffCentre, y + cup, 220, "gold", 4);
  }
}

void paintSocietyFinal(Canvas& canvas, const Picture& picture) {
  const double x = picture.width / 2., y = picture.height / 2. - 27;
  // The ends of the line reach 3 and 2 into the rows, which are painted over them. The "VS" then
  // covers the point where the stem leaves the line.
  canvas.line(path("M", x - 92, y, "H", x + 86, "M", x, y, "v60"), 0x8FE0FF, 3, .9);
  drawSideOfTie(canvas, x - 227, y);
  drawSideOfTie(canvas, x + 84, y);
  canvas.text(x, y, "VS", 40, {.fill = 0xFFD23C, .bold = .06, .outline = kNight});
}

// A cup on a pale base, where the game writes the winner's name in black.
void paintSocietyCup(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  drawSymbol(canvas, "cup", w / 2, 68, 136, "gold", 4);
  canvas.edged(box(4, h - 40, w - 8, 36, 10), canvas.down(h - 40, h, {0xFFF4D6, 0xFFD060}), 2.5);
}

void paintSocietyStage(Canvas& canvas, const Picture& picture) {
  drawTonedPlate(canvas, picture, picture.width / 2., picture.height * .4);
}

// A stamp over other words. "x" and "y" are its distance from the middle.
void paintSocietyOut(Canvas& canvas, const Picture& picture) {
  // The width is measured at size 15, with 7 to spare on either side. "large" scales the canvas,
  // so the box and the words grow together and needn't be measured again.
  const double wide = Canvas::widthOf(picture.caption, 15) + 14;
  const auto turned = canvas.move(picture.width / 2. + picture.amount("x"), picture.height / 2. + picture.amount("y"),
                                  picture.amount("large", 1), 8);
  canvas.edged(box(-wide / 2, -10, wide, 20, 5), 0xC22823, 1.5);
  canvas.text(0, 0, picture.caption, 15, {.bold = .05});
}

void paintSocietyLineup(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, reserves = picture.amount("reserves");
  // "reserves" is the upper edge of the well for the reserves, not a number of players. With a
  // height of 600 and a value of 400, the plate ends at 566 and the well runs from 400 to 554.
  drawPlate(canvas, 0, 0, w, reserves > 0 ? h - 34 : h, 16);
  canvas.text(w / 2, 42, picture.caption, 30, {.fill = 0xFFE08A, .bold = .06, .outline = kNight});
  static constexpr std::pair<double, const char*> kColumns[] = {{-220, "场次"}, {-66, "球队"}, {154, "实力"}};
  for (const auto& [x, name] : kColumns) canvas.text(w / 2 + x, 92, name, 20, {.fill = kMist, .bold = 0});
  if (reserves > 0) drawWell(canvas, 14, reserves, w - 28, h - 46 - reserves, 10);
}

// A stadium on the map of the contention, seen from above.
void paintSocietyArena(Canvas& canvas, const Picture& picture) {
  // From here on everything is drawn on a grid of 200 by 150, whatever the size of the picture.
  const auto scaled = canvas.stretch(picture.width / 200., picture.height / 150.);
  const Tone tone = tileTone(picture.value("tone", "silver"));
  // Each tier lifts the rim by 8, from 82 without tiers to 58 with three. The foot of the wall
  // stays where it is, so the wall grows.
  const double tiers = picture.amount("tiers"), rim = 82 - 8 * tiers;
  canvas.fill(oval(100, 100, 99, 48), kNight, .35);
  if (tiers > 0)
    for (const double x : {16., 184.}) {
      // The masts come before the wall, which hides their lower ends.
      canvas.line(path("M", x, 90., "V18"), kNight, 4);
      canvas.edged(box(x - 11, 8, 22, 14, 3), 0xFFF4D6, 2);
    }
  // The arc has the same radii as the rim, 92 and 46, so the foot of the wall runs parallel to it.
  canvas.edged(path("M8", rim, "V94A92 46 0 0 0 192 94V", rim, "Z"),
               canvas.down(rim, 140, {tone.dark, dark(tone.dark, .5)}), 3);
  canvas.edged(oval(100, rim, 92, 46), canvas.down(rim - 46, rim + 46, {lite(tone.light, .4), tone.light}), 3);
  canvas.fill(oval(100, rim + 1, 80, 38), tone.dark);
  canvas.line(oval(100, rim + 3, 72, 32), tone.light, 2, .7);
  canvas.edged(oval(100, rim + 6, 62, 26), canvas.down(rim - 20, rim + 32, {0x55D071, 0x1F9A4B}), 1.5);
  canvas.line(path("M66", rim - 9, "H134l10 30H56ZM100", rim - 9, "v30") + oval(100, rim + 6, 11, 6), kWhite, 1.5, .85);
  if (const std::string symbol = picture.value("symbol"); !symbol.empty())
    drawSymbol(canvas, symbol, 100, 22, 40, "gold", 4);
}

// The background of the contention's map. Only a tall window shows the wood and the lake.
void paintSocietyGrounds(Canvas& canvas, const Picture& picture) {
  // The wood and the lake are measured from here, which keeps them at the same distance from the
  // lower edge at any height.
  const double w = picture.width, h = picture.height, wood = h - 470;
  canvas.fill(box(0, 0, w, h), canvas.down(0, h, {0x17503F, 0x2C7D4E, 0x17503F}));
  for (double y = 0; y < wood; y += 120) canvas.fill(box(0, y, w, 60), kWhite, .035);
  canvas.edged(oval(w / 2, wood + 230, 230, 105), canvas.down(wood + 125, wood + 335, {0x4DB5F5, 0x1A5FBF}), 6,
               0xD9C48A);
  for (int wave = 0; wave < 7; ++wave)
    canvas.line(path("M", w / 2 - 170 + wave * 48, wood + 180 + wave * 37 % 110, "q10 -8 20 0t20 0"), kWhite, 2.5, .5);
  for (const double y : {50., 130., 210., 290., 370.})
    for (int place = 0; place < 9; ++place) {
      const double x = place * w / 8;
      // Leaves out the inner seven trees of the three middle rows, where the lake is. The first
      // and last rows and both edges stay complete, which makes 24 trees.
      const bool onLake = y > 100 && y < 340 && place > 0 && place < 8;
      if (!onLake) drawSymbol(canvas, "tree", x, wood + y + place % 2 * 16, 70 + place % 3 * 8, "green", 3);
    }
}

// A calm background for plates in the middle: pennants above them, and the stands and the grass at night below.
void paintSocietyNight(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, horizon = h - 230, roof = horizon - 196;
  drawGround(canvas, w, h, "dark");
  {
    // The clip follows the curved upper edge of the stands, so the ground painted before stays
    // visible above it. It ends with the block, and the bunting isn't cut.
    const auto stands =
        canvas.clip(path("M0", roof, "C", w * .3, roof + 46, w * .7, roof + 46, w, roof, "V", h, "H0Z"));
    drawStadium(canvas, w, h, horizon);
    canvas.fill(box(0, roof, w, h - roof),
                canvas.down(roof, h, {{0, 0x081A26, .9}, {.5, 0x081A26, .62}, {1, 0x081A26, .7}}));
  }
  drawBunting(canvas, w);
}

void paintSocietyOrder(Canvas& canvas, const Picture& picture) {  // a button with a word; the game writes below that
  const double w = picture.width, h = picture.height;
  // State 3 overrides the tone and turns the symbol to steel. State 2 keeps the tone but darkens
  // the upper part of the plate.
  const bool off = picture.state == 3;
  const Tone tone = tileTone(off ? "dark" : picture.value("tone"));
  drawPlate(canvas, 0, 0, w, h, 12, {dark(tone.dark, picture.state == 2 ? .4 : 0), dark(tone.dark, .55)});
  drawSymbol(canvas, picture.value("symbol"), 28, h / 2, 38, off ? "steel" : "gold", 4);
  // The word is moved 13 to the right to make way for the symbol. It stands near the top unless
  // "alone" says that nothing follows below.
  canvas.text(w / 2 + 13, picture.is("alone") ? h / 2 : 23, picture.caption, 22, {.bold = .05, .outline = kNight});
}

void paintSocietyFocus(Canvas& canvas, const Picture& picture) {  // a frame around a row
  // The line is 4 wide and its middle is 3 inside the picture, so it stays clear of the edge by 1.
  canvas.line(box(3, 3, picture.width - 6, picture.height - 6, 10), 0xFF7B66, 4);
}

using SocietyPainter = void (*)(Canvas&, const Picture&);
// A new panel needs an entry here; without one its name counts as unknown.
constexpr std::pair<std::string_view, SocietyPainter> kSocietyBoards[] = {
    {"home", paintSocietyHome},   {"way", paintSocietyWay},     {"lines", paintSocietyLines},
    {"drill", paintSocietyDrill}, {"tie", paintSocietyTie},     {"cup", paintSocietyCup},
    {"final", paintSocietyFinal}, {"stage", paintSocietyStage}, {"lineup", paintSocietyLineup},
    {"out", paintSocietyOut},     {"arena", paintSocietyArena}, {"grounds", paintSocietyGrounds},
    {"order", paintSocietyOrder}, {"focus", paintSocietyFocus}, {"night", paintSocietyNight}};

}  // namespace

bool paintSocietyBoard(Canvas& canvas, const Picture& picture) {
  const std::string wanted = picture.value("society");
  for (const auto& [name, painter] : kSocietyBoards)
    if (name == wanted) return painter(canvas, picture), true;
  // Nothing has been painted at this point, so the caller can still treat the picture as another
  // kind.
  return false;
}

}  // namespace painter
