/*
 * Paints the small signs of the game, such as arrows, dots, stars, ribbons and dice. paintMark
 * compares the picture's look with the names in kMarks and calls the first painter that matches; a
 * picture without such a name becomes a ribbon if it has a caption and a symbol if not. The
 * painters share no data: each works from the size, state, number, caption and look of its
 * picture. drawPosition can also be called directly to put a position on a part of another
 * picture.
 */
#include "sample/painter/families/marks.h"

#include <algorithm>
#include <cmath>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/guess.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

// The order of the tests matters. "DF" and "MF" also end with F, so defence and midfield must be
// recognised before attack. "LWB" ends with B and counts as defence, "CM" as midfield and "CF" as
// attack. A place that fits nothing gets a grey blue.
Tone lineOf(std::string_view place) {  // colours for keeper, defence, midfield and attack
  if (place.find("GK") != place.npos || place.find("门") != place.npos) return {0xFFC53A, 0xC97A08};
  if (place.ends_with("B") || place.find("DF") != place.npos) return {0x4FB4F5, 0x1A62BE};
  if (place.find("M") != place.npos && place.find("FW") == place.npos) return {0x55CB6A, 0x17803C};
  if (place.ends_with("F") || place.ends_with("W") || place.ends_with("S")) return {0xFF7561, 0xC42822};
  return {0x7FA5B9, 0x3C6075};
}

// An arrow that points to the right, turned clockwise by degrees.
void drawArrow(Canvas& canvas, double x, double y, double size, const Tone& tone, double turn) {
  // The shape is centred on zero in a box of about 100 units, so it turns around its own middle.
  const auto turned = canvas.move(x, y, size / 100, turn);
  const std::string shape = "M-42 -17H2V-42L44 0L2 42V17H-42Z";
  canvas.edged(shape, tone.dark, 12);
  canvas.fill(shape, canvas.linear(-40, -40, 20, 40, {lite(tone.light, .2), tone.light, tone.dark}));
}

// Gives the turn in degrees for a shape that points to the right. Positive values turn clockwise,
// so "down" is 90. Without a word the shape keeps pointing to the right.
double directionOf(const Picture& picture) {
  return picture.is("left") ? 180 : picture.is("up") ? -90 : picture.is("down") ? 90 : 0;
}

void paintArrow(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, size = std::min(w, h);
  const Tone tone = tileTone(picture.value("tone", "orange"));
  // The pressed arrow uses the dark colour as its light one and a still darker one below it.
  drawArrow(canvas, w / 2, h / 2, size * .92, picture.state == 2 ? Tone{tone.dark, dark(tone.dark)} : tone,
            directionOf(picture));
}

void paintChevron(Canvas& canvas, const Picture& picture) {  // on a small plate; "bare": without it
  const double w = picture.width, h = picture.height, size = std::min(w, h);
  const bool pressed = picture.state == 2;
  if (!picture.is("bare"))
    canvas.edged(box(2, 2, w - 4, h - 4, 10),
                 canvas.down(0, h, {pressed ? 0xEE6216u : 0x3F87A8u, pressed ? 0x97360Au : 0x184158u}), 2.5);
  // The turn begins after the plate is painted, so the plate keeps its light side at the top in
  // all directions. Without a plate the chevron may be larger.
  const auto turned = canvas.move(w / 2, h / 2, size / 100 * (picture.is("bare") ? 1.3 : 1), directionOf(picture));
  // The same line is drawn twice, and the wide dark one must come first. The white one leaves (24
  // - 13) / 2 = 5.5 units of it on each side as a border.
  canvas.line("M-10 -22L13 0L-10 22", kNight, 24);
  canvas.line("M-10 -22L13 0L-10 22", kWhite, 13);
}

void paintDot(Canvas& canvas, const Picture& picture) {  // a dot of a row that shows the current page
  const bool lit = picture.state == 2 || picture.is("lit");
  const double x = picture.width / 2., y = picture.height / 2.;
  // A backed dot has a fixed base of 8, whatever the size of its picture: its radius is 5.76 if
  // lit and 4.48 if not. Other dots grow with the width.
  const double size = picture.is("backed") ? 8 : x;
  // A dark background; together with its neighbours it makes a band that hides the list behind it.
  if (picture.is("backed")) canvas.fill(box(0, 0, picture.width, picture.height, 6), kDusk);
  canvas.edged(disc(x, y, size * (lit ? .72 : .56)), lit ? kOrange : 0x8FB4C4);
}

void paintNews(Canvas& canvas, const Picture& picture) {  // the red dot; "x" and "y" move it away from the middle
  const double right = picture.amount("x"), down = picture.amount("y");
  // Moving the dot takes away twice the distance from its room, so it still fits. With a width of
  // 40 and "x" 8 the centre is at 28 and the size at most 24, which ends exactly at 40. Negative
  // values move it left or up.
  const double size = std::min(picture.width - 2 * std::abs(right), picture.height - 2 * std::abs(down));
  const double x = picture.width / 2. + right, y = picture.height / 2. + down;
  drawDot(canvas, x, y - .5, size - 2);
  if (!picture.caption.empty()) canvas.text(x, y - .5, picture.caption, size * .62, {.bold = .1});
}

// A box to tick: state 2 adds the tick, and state 3 makes the box grey.
void paintBox(Canvas& canvas, const Picture& picture) {
  const double size = std::min(picture.width, picture.height) - 6, x = picture.width / 2., y = picture.height / 2.;
  const std::string shape = box(x - size / 2, y - size / 2, size, size, size * .22);
  canvas.fill(shape, picture.state == 3 ? 0x55616A : kNight, .8);
  canvas.line(shape, picture.state == 3 ? 0x8B979F : 0x5DA5C4, 2);
  if (picture.state == 2) drawTick(canvas, x, y, size * .92);
}

void paintTickAlone(Canvas& canvas, const Picture& picture) {
  drawTick(canvas, picture.width / 2., picture.height / 2., std::min(picture.width, picture.height) * .9);
}

void paintPlus(Canvas& canvas, const Picture& picture) {
  const double size = std::min(picture.width, picture.height), x = picture.width / 2., y = picture.height / 2.;
  // Above 80 the sign fills only about half of the picture, below that nearly all of it: the
  // radius is 26 for 100 and 18 for 40.
  const double radius = size * (size > 80 ? .26 : .45), arm = radius * .5;
  const bool off = picture.state == 3;
  canvas.edged(disc(x, y, radius), off ? 0x2A353C : 0x97360A);
  // The bright disc is smaller and 1 higher than the dark one, which therefore shows mostly at the
  // bottom as a thick edge. The bars are raised by the same 1.
  canvas.fill(disc(x, y - 1, radius - 1.5),
              canvas.down(y - radius, y + radius, off ? Stops{0x7D8C96, 0x4A5862} : Stops{0xFFB34A, 0xEE6216}));
  canvas.line(path("M", x - arm, y - 1, "H", x + arm), kWhite, radius * .28);
  if (!picture.is("minus")) canvas.line(path("M", x, y - 1 - arm, "V", y - 1 + arm), kWhite, radius * .28);
}

// The centre is a little below the middle, because a star with five points reaches further up than
// down: a full radius to its tip, but only about .81 of it to its feet.
void paintStar(Canvas& canvas, const Picture& picture) {
  const double size = std::min(picture.width, picture.height), x = picture.width / 2.,
               y = picture.height / 2. + size * .03;
  const bool empty = picture.is("empty"), glory = picture.is("glory");
  const std::string shape = star(x, y, size * .43, .5, 5, size * .04);
  canvas.edged(shape, empty ? 0x0F2837 : 0x5A2E05, size * .12, empty ? 0x3A738F : 0x3A1D04);
  // An empty star consists of the dark shape alone. The filling and the highlight are only for
  // stars that are reached.
  if (empty) return;
  canvas.fill(shape, canvas.down(y - size / 2, y + size / 2,
                                 glory ? Stops{0xFFFFFF, 0xFFF0C0, 0xC9952C} : Stops{0xFFF3B0, 0xFFAF1F}));
  // Stars up to 30 have no highlight. On larger ones it covers the part between the centre, the
  // upper tip and the right tip.
  if (size > 30)
    canvas.fill(path("M", x, y, "L", x, y - size * .4, "L", x + size * .1, y - size * .12, "L", x + size * .4,
                     y - size * .12, "Z"),
                kWhite, .45);
}

void paintPosition(Canvas& canvas, const Picture& picture) {
  drawPosition(canvas, 0, 0, picture.width, picture.height, picture.caption);
}

// A word on a slanted ribbon.
void paintRibbon(Canvas& canvas, const Picture& picture) {
  // Only the upper or lower part of the picture; the rest is transparent.
  const double w = picture.width, lower = picture.amount("lower");
  // "lower" wins over "upper", and without both the ribbon takes the full height. In a picture 60
  // high "lower:20" gives a ribbon from 40 to 60, and "upper:20" one from 0 to 20.
  const double h = lower > 0 ? lower : picture.amount("upper", picture.height);
  const auto placed = canvas.move(0, lower > 0 ? picture.height - lower : 0);
  const Tone tone = tileTone(picture.value("tone", "orange"));
  // The ends slant by a fifth of the height, but by 6 at most: 4 for a height of 20 and 6 for 40.
  // The width for the text leaves out both slants.
  const double cut = std::min(6., h * .2);
  canvas.edged(path("M2 2H", w - 2, "L", w - 2 - cut, h - 2, "H", 2 + cut, "Z"),
               canvas.down(0, h, {tone.light, tone.dark}), 2.2);
  canvas.line(path("M5 4H", w - 5), kWhite, 1.2, .5);
  canvas.text(w / 2, h / 2, picture.caption, Canvas::fitted(picture.caption, std::min(h * .74, 30.), w - 2 * cut - 8),
              {.bold = .06, .outline = static_cast<int>(dark(tone.dark, .5)), .outlineWidth = .18});
}

// A ribbon across the upper left corner. The game writes a turned text on it.
void paintSash(Canvas& canvas, const Picture& picture) {
  const double size = picture.width;
  const Tone tone = tileTone(picture.value("tone", "orange"));
  // The band crosses the corner diagonally and leaves its tip free. At size 100 it runs from 44 to
  // 97 along the top and between the same values along the left side. The height is not used, so
  // the picture should be square.
  canvas.edged(path("M", size * .44, "2H", size - 3, "L2", size - 3, "V", size * .44, "Z"),
               canvas.down(0, size, {tone.light, tone.dark}), 2);
}

void paintWings(Canvas& canvas, const Picture& picture) {  // on both sides of a number
  const double w = picture.width, h = picture.height;
  const Tone tone = tileTone(picture.value("tone", "gold"));
  for (const double side : {-1., 1.}) {
    const auto middle = canvas.move(w / 2, h / 2);
    // A negative scale mirrors the wing. The move to the middle must come first, so that the
    // middle is the axis. The units are 100 for the width and 40 for the height, and the feathers
    // begin at 33, which keeps the space between the wings free for the number.
    const auto mirrored = canvas.stretch(side * w / 100, h / 40);
    for (int i = 0; i < 3; ++i)
      canvas.edged(path("M34", 13 - i * 7, "C40", 12 - i * 7, 45 + i * .7, 7 - i * 8, 47 + i * .7, -2 - i * 7, "C43",
                        2 - i * 7, 37., 4 - i * 6, 33., 5 - i * 6, "Z"),
                   canvas.down(-18, 16, {lite(tone.light, .3), tone.light, tone.dark}), 1.6);
  }
}

// The condition of a player, from 1, the best (a green arrow up), to 6, the worst (a red arrow down). 0 gives a grey
// dash.
void paintCondition(Canvas& canvas, const Picture& picture) {
  static constexpr Tone kTones[] = {{0xA9B8C1, 0x6B7C87}, {0x9BFF7A, 0x1FA23E}, {0xD5F76A, 0x7FA81A},
                                    {0xFFE27A, 0xE39A12}, {0xFFB45E, 0xE0641A}, {0xFF8E7C, 0xCF2A25},
                                    {0xF06A5A, 0x8E1612}};
  const double size = picture.width, x = size / 2, y = picture.height / 2.;
  const unsigned level = picture.number % 7;
  const Tone& tone = kTones[level];
  canvas.edged(disc(x, y, size / 2 - 1.5), kDusk);
  // Each level turns the arrow by 36 degrees: 1 gives 0, 3 gives 72 and 6 gives 180. Zero is
  // handled before the subtraction, which would wrap around in unsigned numbers. "upright" keeps
  // the arrow pointing up, so only the colour shows the level.
  const double turn = picture.is("upright") ? 0 : level == 0 ? 90 : std::min(level - 1, 5u) * 36.;
  const auto turned = canvas.move(x, y, size / 26, turn);
  canvas.fill(level == 0 ? "M-7 -2H7V2H-7Z" : "M0 -8.5L8 .5H3.2V8.5H-3.2V.5H-8Z",
              canvas.down(-8, 8, {tone.light, tone.dark}));
}

void paintInjury(Canvas& canvas, const Picture& picture) {  // one cross or two
  const double size = picture.width, h = picture.height;
  canvas.edged(box(1.5, 1.5, size - 3, h - 3, size * .25), canvas.down(0, h, {0xFFFFFF, 0xD3E6EF}));
  const int count = picture.is("double") ? 2 : 1;
  for (int i = 0; i < count; ++i) {
    // Two crosses stand 5 to the left and right of the middle, and a single one stays in it. At a
    // width of 30 their arms reach from 5.2 to 14.8 and from 15.2 to 24.8, so they just do not
    // touch. Flat ends are needed for this, since other ends would make the arms longer.
    const double x = size / 2 + (count - 1) * (i ? 5 : -5), arm = count > 1 ? size * .16 : size * .28;
    canvas.line(path("M", x - arm, h / 2, "H", x + arm, "M", x, h / 2 - arm, "V", h / 2 + arm), 0xE3221F, arm * .75, 1,
                Ends::Flat);
  }
}

void paintBooking(Canvas& canvas, const Picture& picture) {
  const Tone tone = picture.is("red") ? Tone{0xFF7A66, 0xC3201F} : Tone{0xFFE27A, 0xF0A51A};
  const double w = picture.width, h = picture.height;
  canvas.edged(box(2, 2, w - 4, h - 4, 4), canvas.linear(0, 0, w, h, {tone.light, tone.dark}));
  canvas.line(path("M5 5H", w - 6), kWhite, 1.5, .6);
}

void paintSymbol(Canvas& canvas, const Picture& picture) {
  const double size = std::min(picture.width, picture.height);
  const std::string tone = picture.value("tone", "pale");
  if (picture.is("corner"))
    return drawSymbol(canvas, symbolOf(picture), picture.width - size * .22, size * .24, size * .36, tone, 5);
  drawSymbol(canvas, symbolOf(picture), picture.width / 2., picture.height / 2., size * .9, tone, 5);
}

// A coloured disc, with a symbol or a word if the table names one.
void paintDisc(Canvas& canvas, const Picture& picture) {
  const double size = std::min(picture.width, picture.height), x = picture.width / 2., y = picture.height / 2.;
  const Tone tone = tileTone(picture.value("tone", "teal"));
  canvas.edged(disc(x, y, size / 2 - 2), canvas.down(0, picture.height, {tone.light, tone.dark}), 2.5);
  if (size > 20) canvas.line(disc(x, y, size / 2 - 4), kWhite, 1.4, .5);
  // A symbol wins over a caption, so a row with both shows only the symbol.
  if (const std::string symbol = picture.value("symbol"); !symbol.empty())
    drawSymbol(canvas, symbol, x, y, size * .6, "pale", 4, dark(tone.dark, .6));
  else if (!picture.caption.empty())
    canvas.text(x, y, picture.caption, size * .56, {.bold = .07, .outline = static_cast<int>(dark(tone.dark, .6))});
}

void paintForm(Canvas& canvas, const Picture& picture) {  // won, drawn or lost: one character
  const double w = picture.width, h = picture.height;
  const Tone tone = tileTone(picture.value("tone", "green"));
  canvas.edged(box(1.5, 1.5, w - 3, h - 3, 5), canvas.down(0, h, {mix(tone.light, tone.dark, .6), tone.dark}), 2);
  canvas.text(w / 2, h / 2, picture.caption, h * .66, {.bold = .03});
}

void paintLocked(Canvas& canvas, const Picture& picture) {  // covers a hexagonal icon
  const double x = picture.width / 2., y = picture.height / 2.;
  canvas.fill(regular(x, y, x * .98, 6, 10), kNight, .66);
  // The lock is at most 34 large and at most nine tenths of the width and height, so it also fits
  // small icons. With a caption it has a fixed size and moves up by 11, which makes room for the
  // text below it.
  if (picture.caption.empty()) return drawSymbol(canvas, "lock", x, y, std::min({34., x * 1.8, y * 1.8}), "steel", 5);
  drawSymbol(canvas, "lock", x, y - 11, 34, "steel", 5);
  canvas.text(x, y + 20, picture.caption, Canvas::fitted(picture.caption, 17, x * 1.7),
              {.fill = 0xFFFF00, .outline = kNight});
}

void paintDie(Canvas& canvas, const Picture& picture) {  // the face with as many pips as its number
  const double size = picture.width, x = size / 2, step = size * .24, pip = size * .085;
  const unsigned number = picture.number;
  // Gives two pips that lie opposite each other around the centre. The face is square, so x serves
  // for both directions.
  const auto pair = [&](double dx, double dy) { return disc(x - dx, x - dy, pip) + disc(x + dx, x + dy, pip); };
  canvas.edged(box(4, 4, size - 8, size - 8, size * .2), canvas.down(0, size, {0xFFFFFF, 0xBFD6E2}), 5);
  // Odd numbers have a pip in the centre, and pairs are added from 2, 4 and 6 on. So 5 is the
  // centre with both diagonals, and 6 is both diagonals with the middle row. Zero leaves the face
  // empty.
  canvas.fill((number % 2 ? disc(x, x, pip) : "") + (number > 1 ? pair(step, -step) : "") +
                  (number > 3 ? pair(step, step) : "") + (number > 5 ? pair(step, 0) : ""),
              kNight);
}

using Painter = void (*)(Canvas&, const Picture&);
// If a look contains several of these names, the one further up in the table wins. A new mark
// needs only its painter and an entry here.
constexpr std::pair<std::string_view, Painter> kMarks[] = {
    {"arrow", paintArrow},         {"chevron", paintChevron}, {"page", paintDot},
    {"news", paintNews},           {"box", paintBox},         {"tick", paintTickAlone},
    {"plus", paintPlus},           {"star", paintStar},       {"position", paintPosition},
    {"ribbon", paintRibbon},       {"sash", paintSash},       {"wings", paintWings},
    {"condition", paintCondition}, {"injury", paintInjury},   {"booking", paintBooking},
    {"symbol", paintSymbol},       {"disc", paintDisc},       {"form", paintForm},
    {"locked", paintLocked},       {"die", paintDie}};

}  // namespace

void drawPosition(Canvas& canvas, double x, double y, double w, double h, const std::string& place) {
  const size_t second = place.find('/');
  const Tone first = lineOf(place.substr(0, second)),
             last = second == place.npos ? first : lineOf(place.substr(second + 1));
  const std::string shape = box(x + 1.5, y + 1.5, w - 3, h - 3, h * .27);
  // One position gets a gradient straight down. Two, as in "DF/MF", get a diagonal one from the
  // light colour of the first, here blue, to the dark colour of the last, here green.
  canvas.edged(shape, canvas.linear(x, y, x + (second == place.npos ? 0 : w), y + h, {first.light, last.dark}),
               std::min(2.5, h * .1));
  canvas.text(x + w / 2, y + h / 2 - .5, place, Canvas::fitted(place, h * .7, w - 8),
              {.bold = .06, .outline = static_cast<int>(dark(last.dark, .5)), .outlineWidth = .17});
}

void paintMark(Canvas& canvas, const Picture& picture) {
  for (const auto& [name, painter] : kMarks)
    if (picture.is(name)) return painter(canvas, picture);
  // Without a known name the caption decides. A ribbon needs a text, so a picture without one is
  // drawn as a symbol.
  if (picture.caption.empty())
    paintSymbol(canvas, picture);
  else
    paintRibbon(canvas, picture);
}

}  // namespace painter
