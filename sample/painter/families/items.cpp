/*
 * Paints the things of the game: goods on tiles, chests, wheels, pieces made of cells, mascots,
 * equipment, crests and kits. paintItem tests the words of the picture's look and hands over to
 * the first painter that fits; if none does, it draws a tile with drawGoods. paintEquip also uses
 * drawGoods, but only for pictures that are neither upright nor a slot. symbolOf and toneOf choose
 * the thing and its palette, while the tone of the background is chosen apart from them, often by
 * qualityOf. Later shapes cover earlier ones, so the order of the drawing calls matters.
 */
#include <algorithm>
#include <cmath>
#include <numbers>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/families/crests.h"
#include "sample/painter/guess.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

// Returns the palette for a thing if its row in pictures.tsv names none.
std::string toneOf(const Picture& picture, std::string_view symbol) {
  // A tone named in the row wins over the table. In paintWheel it therefore applies to all eight
  // prizes.
  if (std::string named = picture.value("tone"); !named.empty()) return named;
  static constexpr std::pair<std::string_view, std::string_view> kTones[] = {
      {"coin cup medal crown money star key chest", "gold"},
      {"gem bolt globe shield", "blue"},
      {"drink tree board glove", "green"},
      {"packet fire heart gift cross", "red"},
      {"piece dice wheel", "violet"},
      {"ticket boot horn train", "orange"},
      {"pad whistle gear lock", "steel"}};
  // The symbol is searched in the whole text of a row, and the first row that contains it wins.
  // "key" is found in the first row and gives gold, while "book" is in none and becomes pale. A
  // new symbol must not be part of a word in an earlier row that has another tone.
  for (const auto& [symbols, tone] : kTones)
    if (symbols.find(symbol) != std::string_view::npos) return std::string(tone);
  return "pale";
}

const Tone& qualityOf(const Picture& picture) {
  const int quality = static_cast<int>(picture.amount("quality"));
  // A given quality stops at 9, so 12 uses kStars[9]. Zero, a negative value or a fraction below 1
  // counts as none, and then choose picks an entry from 2 on.
  return kStars[quality > 0 ? std::min(quality, 9) : 2 + picture.choose(5, 21)];
}

// Draws a square tile around x and y and the symbol on it. The caller passes the tone of the
// background, while the symbol gets its own palette from toneOf, so that paintEquip can show the
// stars and the kind in different colours.
void drawGoods(Canvas& canvas, double x, double y, double size, const Tone& tone, const Picture& picture) {
  const std::string symbol = symbolOf(picture);
  const double left = x - size / 2, top = y - size / 2;
  const bool inlaid = picture.is("inlaid");
  const auto ground =
      canvas.radial(x, y - size * .05, size * .72, {mix(tone.light, tone.dark, .45), dark(tone.dark, .62)});
  if (inlaid) {
    const std::string shape = box(left, top, size, size, size * .1);
    canvas.fill(shape, ground);
    // Darker at the top, where the game writes the level.
    canvas.fill(shape, canvas.down(top, top + size * .45, {{0, kNight, .6}, {1, kNight, 0}}));
  } else {
    canvas.edged(box(left + 1.5, top + 1.5, size - 3, size - 3, size * .16), ground);
    // The bright line runs 2 inside the edge of the tile. At size 102 the two boxes are 99 and 95
    // wide, and the inner one has the smaller radius so that the curves stay about parallel.
    canvas.line(box(left + 3.5, top + 3.5, size - 7, size - 7, size * .13),
                canvas.down(top, top + size, {tone.light, tone.dark}), 2.6);
  }
  drawSymbol(canvas, symbol, x, y + size * .09, size * (inlaid ? .62 : .56),
             toneOf(picture, symbol));  // lower, since the game writes the number above it
  if (!picture.is("corner")) return;
  // The game writes a white number in the corner, up to the frame, so the dark background extends to there.
  const auto inBox = canvas.move(left, top, size / 102);
  // These coordinates belong to a tile 102 wide, which inBox scales to the real size. At size 204
  // the patch reaches from 76 to 204, counted from the left edge of the tile.
  canvas.fill("M38 1H93Q102 1 102 10V24Q102 30 96 30H50Q44 30 43 25Z", kNight, .94);
}

void paintChest(Canvas& canvas, const Picture& picture) {  // state 2: closed and shining, 3: open and empty
  static constexpr const char* kTones[] = {"steel", "green", "blue", "violet", "orange", "gold"};
  const double x = picture.width / 2., y = picture.height / 2., size = picture.width * .92;
  // Numbers outside 1 to 6 take the nearest tone, so 0 is steel and 9 is gold. Only the closed
  // chest uses it; the open one has fixed colours.
  const std::string tone = kTones[std::clamp(picture.number, 1u, 6u) - 1];
  const bool open = picture.state == 3 || picture.is("open");
  if (picture.state == 2) drawRays(canvas, x, y, x, 12, 0xFFE08A, .9);
  // The chest is a little smaller in state 2, so that more of the rays behind it can be seen.
  if (!open) return drawSymbol(canvas, "chest", x, y, size * (picture.state == 2 ? .86 : .9), tone, 4);
  // The open chest is drawn in a box of 100 units. With a width of 200 the size is 184, so a unit
  // is 1.84 wide and the box begins 8 from the left.
  const auto inBox = canvas.move(x - size / 2, y - size / 2, size / 100);
  canvas.edged("M14 34L20 10H80L86 34Z", 0x5C7686, 6);
  canvas.edged("M10 40H90V84C90 87 88 89 85 89H15C12 89 10 87 10 84Z", canvas.down(40, 89, {0x8FA9B8, 0x46616F}), 6);
  // The dark inside must follow the body, since it covers the body's upper part.
  canvas.fill("M14 40H86L80 54H20Z", kNight);
  canvas.fill("M42 58H58V70H42Z", 0xC3DAE6);
}

void paintSector(Canvas& canvas, const Picture& picture) {  // a sector of a wheel, with its tip at the bottom
  const double w = picture.width, h = picture.height;
  // The control point of the curve lies above the picture, but the curve does not. With a height
  // of 200 it begins and ends at 32 and is pulled towards -18, so its highest point is at 8 - 9 +
  // 8 = 7.
  const std::string shape = path("M", w / 2, h - 4, "L10", h * .16, "Q", w / 2, -h * .09, w - 10, h * .16, "Z");
  if (picture.is("vacant")) {
    canvas.fill(shape, kNight, .55);
    return canvas.line(shape, 0x4F8FAA, 3, .7);
  }
  // The index stays between 2 and 7: number 7 gives kStars[3]. Sectors whose numbers differ by six
  // have the same tone.
  const Tone& tone = kStars[2 + picture.number % 6];
  if (picture.is("edge") || picture.is("inner")) {
    const bool inner = picture.is("inner");
    // The scale .88 takes away .12 of the width, and moving by half of that keeps the line
    // centred. The edge is moved by nothing, which gives both cases the same type.
    const auto smaller = inner ? canvas.move(w * .06, h * .045, .88) : canvas.move(0, 0);
    canvas.line(shape, inner ? lite(tone.light, .4) : tone.light, inner ? 3 : 7, inner ? .7 : 1);
    return;
  }
  canvas.edged(shape, canvas.radial(w / 2, h, h, {dark(tone.dark, .5), tone.dark, mix(tone.light, tone.dark, .4)}), 4);
  const std::string symbol = symbolOf(picture);
  drawSymbol(canvas, symbol, w / 2, h * .36, h * .52, toneOf(picture, symbol));
}

// A wheel of eight prizes. The first one ends at the top.
void paintWheel(Canvas& canvas, const Picture& picture) {
  static constexpr const char* kPrizes[] = {"gem", "coin", "drink", "turn", "book", "piece", "ticket", "gift"};
  constexpr double kTurn = std::numbers::pi / 4;
  const double x = picture.width / 2., y = picture.height / 2., radius = std::min(x, y) - 8, inner = radius * .93;
  canvas.edged(disc(x, y, radius), canvas.down(0, 2 * y, {0xFFD36A, 0xB84A08}), 8);
  for (int i = 0; i < 8; ++i) {
    // The y axis points down, so angles grow clockwise, and subtracting a quarter turn puts the
    // start at the top. Sector 0 runs from -90 to -45 degrees, and its prize is at -67.5.
    const double from = i * kTurn - std::numbers::pi / 2, middle = from + kTurn / 2;
    // The tones alternate. This also works where the last sector meets the first, because their
    // number is even.
    const Tone& tone = kStars[i % 2 ? 3 : 4];
    const auto at = [&](double angle, double distance) {
      return std::pair{x + std::cos(angle) * distance, y + std::sin(angle) * distance};
    };
    const auto [x1, y1] = at(from, inner);
    // 1.082 is about 1 / cos(22.5 degrees), the distance at which the tangents at both ends of the
    // arc meet. With an inner radius of 100 the middle of the curve is at about 100.3, so it is
    // nearly a circle. Another number of sectors needs another factor.
    const auto [x2, y2] = at(middle, inner * 1.082);
    const auto [x3, y3] = at(from + kTurn, inner);
    canvas.edged(path("M", x, y, "L", x1, y1, "Q", x2, y2, x3, y3, "Z"),
                 canvas.radial(x, y, inner, {tone.light, tone.dark, dark(tone.dark, .4)}), 4);
    const auto [px, py] = at(middle, inner * .68);
    drawSymbol(canvas, kPrizes[i], px, py, inner * .34, toneOf(picture, kPrizes[i]));
  }
  // The hub comes last, since it covers the point where the tips of all sectors meet.
  canvas.edged(disc(x, y, radius * .2), canvas.down(y - radius * .2, y + radius * .2, {0x2C7596, 0x102C3A}), 6);
}

// A shirt or crest, with a name or room for one at the bottom.
void paintClubGoods(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  drawPlate(canvas, 0, 0, w, h, 12);
  if (picture.number == 1)
    drawShirt(canvas, w / 2, (h - 44) / 2, w * .8, picture.first);
  else
    drawCrest(canvas, w / 2, (h - 44) / 2, w * .78, picture.first);
  // The well reaches from h - 48 to h - 6, and the caption at h - 27 is in its middle. The shirt
  // or crest is centred in the h - 44 above, so these numbers must change together.
  drawWell(canvas, 5, h - 48, w - 10, 42);
  canvas.text(w / 2, h - 27, picture.caption, 21, {.fill = 0xFFE08A});
}

// One thing, or up to eight things by the picture's number. From four on there are rays behind them.
void paintHeap(Canvas& canvas, const Picture& picture) {
  static constexpr struct {
    double x, y;
  } kPlaces[] = {{.5, .56}, {.3, .64}, {.7, .64}, {.5, .78}, {.4, .36}, {.62, .38}, {.18, .8}, {.82, .8}};
  const double w = picture.width, h = picture.height, size = std::min(w, h);
  // The limits keep the index inside kPlaces: 0 still shows one thing, and 12 shows eight.
  const unsigned count = std::clamp(picture.number, 1u, 8u);
  if (picture.number > 3) drawRays(canvas, w / 2, h / 2, size / 2, 14, 0xBFEFFF, .5);
  const std::string symbol = symbolOf(picture);
  // Counting down draws the first place last, so it lies in front of the others. The test happens
  // before the decrement, since an unsigned number cannot go below zero.
  for (unsigned i = count; i-- > 0;)
    drawSymbol(canvas, symbol, w * kPlaces[i].x, h * kPlaces[i].y, size * .42, toneOf(picture, symbol), 5);
}

// A piece made of square cells. "cells:10/11" lists the rows; 1 is a filled cell. If the piece has no gap, its symbol
// is as large as the piece. Otherwise the symbol is on the cell with the most neighbours.
void paintCells(Canvas& canvas, const Picture& picture) {
  const std::string mask = picture.value("cells");
  // "10/11" has its slash at 2, so there are 2 columns and (5 + 1) / (2 + 1) = 2 rows. Without a
  // slash the whole text is one row. All rows must be as long as the first, and the text must not
  // be empty, which paintItem makes sure of.
  const int columns = static_cast<int>(std::min(mask.find('/'), mask.size()));
  const int rows = (static_cast<int>(mask.size()) + 1) / (columns + 1);
  const auto filled = [&](int column, int row) {
    // A cell outside the piece counts as empty, so neighbours can be asked for at the edge. The
    // range is tested before the mask is read.
    return column >= 0 && column < columns && row >= 0 && row < rows && mask[row * (columns + 1) + column] == '1';
  };
  const double w = picture.width, h = picture.height, side = w / columns;
  const auto body = [&](double inset) {
    // The radius shrinks with the inset, 12 for 2 and 9 for 5, so the border between the two
    // bodies keeps its width in the corners.
    const double inner = side - 2 * inset, radius = 14 - inset;
    std::string shape;
    for (int row = 0; row < rows; ++row)
      for (int column = 0; column < columns; ++column) {
        if (!filled(column, row)) continue;
        const double x = column * side + inset, y = row * side + inset;
        // The first box reaches into a filled neighbour on the right, the second into one below.
        // With a side of 50 and an inset of 2 a box is 46 wide, or 96 with a neighbour, and ends
        // where that neighbour's box ends. The boxes overlap, so the shape is only for filling; a
        // line would show their edges.
        shape += box(x, y, inner + side * filled(column + 1, row), inner, radius);
        shape += box(x, y, inner, inner + side * filled(column, row + 1), radius);
      }
    return mask.find('0') == std::string::npos ? box(inset, inset, w - 2 * inset, h - 2 * inset, radius) : shape;
  };
  const Tone& tone = qualityOf(picture);
  if (picture.is("blank")) return canvas.fill(body(2), mix(tone.light, tone.dark, .5), .7);
  canvas.fill(body(2), canvas.down(0, h, {tone.light, tone.dark}));
  // The second body is 3 further inside, and what remains of the first one is the border.
  canvas.fill(body(5), canvas.down(0, h, {mix(tone.light, tone.dark, .7), dark(tone.dark, .62)}));
  Point place{w / 2, h / 2};
  double size = std::min(w, h) * .72;
  // In "10/11" the upper left cell has one neighbour, the lower left one has two and takes over,
  // and the lower right one has only one. A tie keeps the earlier cell. Without a gap the loop
  // does not run, and the symbol stays large and in the middle.
  for (int cell = 0, most = 0; mask.find('0') != std::string::npos && cell < columns * rows; ++cell) {
    const int column = cell % columns, row = cell / columns;
    const int around =
        filled(column - 1, row) + filled(column + 1, row) + filled(column, row - 1) + filled(column, row + 1);
    if (!filled(column, row) || around <= most) continue;
    most = around;
    place = {(column + .5) * side, (row + .5) * side};
    size = side * .76;
  }
  const std::string symbol = symbolOf(picture);
  drawSymbol(canvas, symbol, place.x, place.y, size, toneOf(picture, symbol), 4);
}

// A symbol with eyes, a mouth and feet.
void paintMascot(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, x = w / 2;
  // Ears need room at the top, so the body becomes smaller and moves down. In a square of 100 the
  // tips of the ears are at 53 - .6 * 78 = 6.2.
  const double size = std::min(w, h) * (picture.is("ears") ? .78 : .86), y = h * (picture.is("ears") ? .53 : .46);
  const std::string symbol = symbolOf(picture);
  const auto eye = size * .075;
  canvas.fill(oval(x, y + size * .53, size * .36, size * .06), kNight, .4);
  for (const double side : {-1., 1.})  // the feet
    canvas.edged(oval(x + side * size * .17, y + size * .5, size * .13, size * .07), 0xF57E1E, 3);
  // paintItem asks for "mascot" before "hidden", so a hidden mascot comes here and turns grey
  // instead of becoming a plate with a question mark.
  const std::string tone = picture.is("hidden") ? "grey" : std::string(toneOf(picture, symbol));
  if (picture.is("ears"))
    for (const double side : {-1., 1.})
      canvas.edged(path("M", x + side * size * .06, y - size * .34, "L", x + side * size * .36, y - size * .6, "L",
                        x + side * size * .44, y - size * .16, "Z"),
                   tileTone(tone).dark, 4);
  // The body covers the inner parts of the feet and ears, so it follows them, and the face follows
  // the body.
  drawSymbol(canvas, symbol, x, y, size, tone, 4);
  for (const double side : {-1., 1.}) {
    canvas.edged(oval(x + side * eye * 1.5, y, eye, eye * 1.25), kWhite, 3);
    canvas.fill(disc(x + side * eye * 1.3, y + eye * .2, eye * .5), kNight);
  }
  canvas.line(path("M", x - eye, y + eye * 2, "q", eye, eye, eye * 2, 0.), kNight, 5);
}

// The strip of a slot machine's reel: symbols below each other, each in a square.
void paintReel(Canvas& canvas, const Picture& picture) {
  // The added plus ends the last name as well, so the loop needs no special case and the number of
  // pluses is the number of cells. "gem+coin" in a height of 200 gives two cells of 100 with their
  // centres at 50 and 150.
  const std::string names = picture.value("reel") + "+";
  const auto cells = static_cast<double>(std::count(names.begin(), names.end(), '+'));
  const double w = picture.width, cell = picture.height / cells;
  canvas.fill(box(0, 0, w, picture.height, 0), canvas.across(0, w, {{0, 0xD9D2BE}, {.5, 0xFFFBEF}, {1, 0xD9D2BE}}));
  double y = cell / 2;
  for (size_t at = 0, end; (end = names.find('+', at)) != std::string::npos; at = end + 1, y += cell) {
    const std::string symbol = names.substr(at, end - at);
    drawSymbol(canvas, symbol, w / 2, y, cell * .72, toneOf(picture, symbol));
    canvas.line(path("M8", y + cell / 2, "H", w - 8), 0xB8AE93, 2);
  }
}

// Only the rod of the lever. Its knob is another picture, which the game puts in the middle of this one.
void paintLever(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  canvas.edged(box(w * .3, h / 2, w * .4, h / 2 - 2, w * .15), 0xB9C4CB);
}

// A tree with room for things to hang in it.
void paintTree(Canvas& canvas, const Picture& picture) {
  static constexpr struct {
    double x, y, size;
  } kCrown[] = {{50, 20, 18}, {30, 30, 17}, {70, 30, 17}, {17, 47, 15},
                {83, 47, 15}, {33, 57, 16}, {67, 57, 16}, {50, 45, 24}};
  const std::string tone = picture.value("tone", "green");
  const Tone leaves = tone == "green" ? Tone{0x4DB35A, 0x12552C} : tileTone(tone);
  // The crown and trunk use a box of 100 units. It is stretched to the picture's size inside this
  // smaller frame, so its sides lie at 8 and 90 percent of the width.
  const auto inset = canvas.move(picture.width * .08, picture.height * .1, .82);
  const auto placed = canvas.stretch(picture.width / 100., picture.height / 100.);
  const std::string trunk = "M43 60C46 72 45 84 36 97C44 94 47 95 50 98C53 95 57 94 65 97C55 84 54 72 57 60Z";
  canvas.fill(oval(50, 96, 26, 3), kNight, .4);
  canvas.edged(trunk, canvas.across(40, 60, {0xA8703F, 0x6A3F20}), 2.4);
  std::string crown;
  for (const auto& part : kCrown) crown += disc(part.x, part.y, part.size);
  // All outlines are drawn before the filling, which covers the lines inside the crown. Only the
  // outer contour remains.
  canvas.line(crown, kNight, 2.8);
  // The colours span the whole crown: its highest part begins at 20 - 18 = 2 and its lowest end at
  // 57 + 16 = 73. Change the limits together with kCrown.
  canvas.fill(crown, canvas.down(2, 74, {leaves.light, mix(leaves.light, leaves.dark, .6), leaves.dark}));
  for (const auto& part : kCrown) {  // highlights, since the light comes from above
    const double y = part.y - part.size * .2, size = part.size * .8;
    canvas.fill(disc(part.x, y, size),
                canvas.radial(part.x, y, size, {{0, lite(leaves.light, .3), .55}, {1, leaves.light, 0}}));
  }
}

}  // namespace

// The order of the tests decides when a look has several of these words. "reel" and "cells" carry
// a value, so they are tested by their text.
void paintItem(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  if (!picture.value("reel").empty()) return paintReel(canvas, picture);
  if (picture.is("lever")) return paintLever(canvas, picture);
  if (picture.is("tree")) return paintTree(canvas, picture);
  if (picture.is("mascot")) return paintMascot(canvas, picture);
  if (picture.is("chest")) return paintChest(canvas, picture);
  if (picture.is("sector")) return paintSector(canvas, picture);
  if (picture.is("wheel")) return paintWheel(canvas, picture);
  if (picture.is("club")) return paintClubGoods(canvas, picture);
  if (!picture.value("cells").empty()) return paintCells(canvas, picture);
  if (picture.is("heap")) return paintHeap(canvas, picture);
  if (picture.is("hidden")) {  // covers something that is still secret
    drawPlate(canvas, 1, 1, w - 2, h - 2, 13, {0x3F87A8, 0x102C3A});
    canvas.text(w / 2, h / 2, "?", h * .62, {.bold = .06, .outline = kNight});
    return;
  }
  if (picture.is("bare")) {  // without a tile, for use beside an amount
    const std::string symbol = symbolOf(picture);
    // "high" and "hung" put the symbol into the square at the upper or lower end of a tall
    // picture. At 60 x 100 its centre is at 30 or 70, otherwise at 50.
    const double y = picture.is("high") ? w / 2 : picture.is("hung") ? h - w / 2 : h / 2;
    if (picture.is("hung")) canvas.line(path("M", w / 2, 0., "V", y), 0xF5C45A, 3);
    const double size = picture.is("tall") ? h * 1.12 : std::min(w, h) * .9;
    return drawSymbol(canvas, symbol, w / 2, y, size, toneOf(picture, symbol),
                      picture.is("tall") ? 2
                      : size > 150       ? 3
                                         : 5);
  }
  drawGoods(canvas, w / 2, h / 2, std::min(w, h), qualityOf(picture), picture);
}

// Equipment of the kinds 1 to 6 on a background for its quality. Upright pictures have a glow in that colour instead.
void paintEquip(Canvas& canvas, const Picture& picture) {
  static constexpr std::pair<const char*, const char*> kKinds[] = {{"boot", "red"},   {"sock", "pale"},
                                                                   {"pad", "steel"},  {"glove", "green"},
                                                                   {"shirt", "blue"}, {"wristband", "orange"}};
  const double w = picture.width, h = picture.height;
  const unsigned number = picture.number;
  // The number 3115 is kind 1 with 5 stars.
  const bool isPiece = number / 1000 == 3 && number / 100 % 10 >= 1 && number / 100 % 10 <= 6;
  // 3402 has the hundreds digit 4, so it uses entry 3, the glove, and its last digit gives
  // kStars[2]. The plain number 4 is a glove too, but its quality is chosen. For other numbers
  // both are chosen.
  const unsigned kind = number >= 1 && number <= 6 ? number - 1
                        : isPiece                  ? number / 100 % 10 - 1
                                                   : picture.choose(6, 24);
  const auto& [symbol, tone] = kKinds[kind];
  if (picture.is("slot")) {
    drawWell(canvas, 3, 3, w - 6, h - 6, w * .12);
    canvas.line(box(3, 3, w - 6, h - 6, w * .12), 0x4F8FAA, 2.5);
    // Fading starts after the well and its line, so only the symbol is faint.
    const auto faint = canvas.fade(.4);
    drawSymbol(canvas, symbol, w / 2, h / 2, w * .6, "grey", 3);
    return;
  }
  const Tone& quality = kStars[isPiece ? number % 10 : 2 + picture.choose(6, 25)];
  if (h > w) {
    canvas.fill(disc(w / 2, h * .42, w / 2),
                canvas.radial(w / 2, h * .42, w / 2, {{0, lite(quality.light, .5), .8}, {1, quality.light, 0}}));
    return drawSymbol(canvas, symbol, w / 2, h * .42, w * .78, tone, 4);
  }
  Picture goods = picture;
  // drawGoods reads the symbol and tone from the look, so they are added to a copy. Words already
  // there, such as "inlaid" or "corner", keep working.
  goods.look = picture.look + " symbol:" + symbol + " tone:" + tone;
  drawGoods(canvas, w / 2, h / 2, w, quality, goods);
}

void paintCrest(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  if (picture.is("small") && picture.state == 2)  // marks the match that is being played
    canvas.fill(disc(w / 2, h / 2, w / 2),
                canvas.radial(w / 2, h / 2, w / 2, {{0, 0xFFE08A, 1}, {.75, 0xFFA53A, .8}, {1, 0xFFA53A, 0}}));
  if (picture.is("blank")) {
    const std::string& shield = outline("crest-0");
    // The outline has a box of 100 units. The scale depends on the width alone and leaves 5
    // percent free at each side.
    const auto inBox = canvas.move(w * .05, h * .05, w * .9 / 100);
    const Tone tone = tileTone(picture.value("tone", "steel"));
    canvas.edged(shield, canvas.down(0, 100, {tone.light, tone.dark}), 5);
    canvas.line(shield, kWhite, 2.4, .4);
    return drawSymbol(canvas, "ball", 50, 48, 48, "pale", 4);
  }
  // A small crest leaves room for the glow: in a square of 50 it has size 40, while the glow is 50
  // wide.
  drawCrest(canvas, w / 2, h / 2, std::min(w, h) * (picture.is("small") ? .8 : .96),
            picture.is("first") ? picture.first : picture.number);
}

// Returns the number of the kit to draw. "like:30" means kit 30; "from:6201" means that the pictures are numbered from
// 6201 on.
unsigned kitOf(const Picture& picture) {
  const auto like = static_cast<unsigned>(picture.amount("like")), from = static_cast<unsigned>(picture.amount("from"));
  // Zero means that the word is missing, and "like" wins over "from". With "from:6201" picture
  // 6203 shows kit 3. The number must not be below "from", since the subtraction is unsigned.
  return like ? like : from ? picture.number - from + 1 : picture.number;
}

void paintKit(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  if (picture.is("empty")) {
    const auto faint = canvas.fade(.55);
    return drawSymbol(canvas, "shirt", w / 2, h / 2, w * .84, "grey", 3);
  }
  drawShirt(canvas, w / 2, h / 2, w * .94, kitOf(picture), picture.is("away"));
  // The piece lies over the lower right part of the shirt. Its centre at .74 and half its size,
  // .21, end at .95 of the width.
  if (picture.is("torn")) drawSymbol(canvas, "piece", w * .74, h * .74, w * .42, "violet", 5);
}

}  // namespace painter
