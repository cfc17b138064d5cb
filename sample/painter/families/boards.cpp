/*
 * Paints panels that have ornaments or words of their own, and offers drawing helpers for labels,
 * snow and a tactics board. paintSpecialBoard() looks for a mark of the Picture in kBoards and
 * calls the painter beside it. The painters share no changing state; each draws from back to front
 * on the Canvas. The results of clip(), move() and stretch() are held in local variables, whose
 * scope limits what they apply to, so where a block ends matters as much as the order of the
 * calls.
 */
#include "sample/painter/families/boards.h"

#include <algorithm>

#include "engine/base/text.h"
#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/people.h"
#include "sample/painter/drawing/scenery.h"
#include "sample/painter/drawing/shapes.h"

namespace painter {
namespace {

// Drawn over the running text: a horn, and the ends where the text fades.
void paintNotice(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  // The first 48 units are opaque, so the running text vanishes behind the horn. The next 14 fade
  // it out, and so do the last 40 on the right.
  canvas.fill(path("M0 0H48V", h, "H0Z"), 0x0A1E2B);
  canvas.fill(box(48, 0, 14, h), canvas.across(48, 62, {{0, 0x0A1E2B, .9}, {1, 0x0A1E2B, 0}}));
  canvas.fill(box(w - 40, 0, 40, h), canvas.across(w - 40, w, {{0, 0x0A1E2B, 0}, {1, 0x0A1E2B, 1}}));
  canvas.fill("M14 13H20L30 7V28L20 22H14Z", 0xFFB02E);
  canvas.line("M34 12C37 15 37 20 34 23", 0xFFB02E, 2.4);
}

// A speech balloon. With "guide" the guide is in it, beside the words. Otherwise a tail points to her, unless the
// balloon is "wide".
void paintSpeech(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const bool guides = picture.is("guide");
  // The tail is drawn before the plate, which starts at 10 here and covers the tail's right part,
  // so both look like one shape.
  if (!guides && !picture.is("wide")) canvas.edged(path("M2", h * .62, "L16", h * .5, "V", h * .74, "Z"), 0x1C4E67);
  const double left = picture.is("wide") ? 3 : 10;
  drawPlate(canvas, left, 2, w - left - 3, h - 4, 16, {0x1C4E67, 0x0E2838});
  if (guides) {
    // Keeps the glow and the guide within the balloon. "large" scales both together, and the
    // figure is moved up by the same factor so that it still stands at the lower edge.
    const auto inside = canvas.clip(box(12, 4, w - 16, h - 8, 14));
    const double size = picture.amount("large", 1);
    canvas.fill(disc(64 * size, h * .5, 62 * size),
                canvas.radial(64 * size, h * .45, 62 * size, {{0, kIce, .5}, {1, kIce, 0}}));
    const auto larger = canvas.move(12 * size, h - 108 * size, 1.06 * size);
    Person person = guide();
    person.below = 6;
    drawPerson(canvas, person);
  } else if (picture.is("name")) {
    canvas.edged(box(24, 4, 190, 38, 10), canvas.down(4, 42, {0x2F86AC, 0x184A63}));
    canvas.line("M34 8H204", kWhite, 1.5, .4);
  }
  // The clip and the scaling for the guide ended with their block, so the labels use the plain
  // coordinates of the picture.
  drawLabels(canvas, picture);
}

void paintRecruit(Canvas& canvas, const Picture& picture) {  // a wide row with a player at one end
  const double w = picture.width, h = picture.height;
  // Uses the entries 3 to 6 of kStars: 0 and 1 both give 3, and everything from 4 on gives 6.
  const Tone& tone = kStars[2 + std::clamp(picture.number, 1u, 4u)];
  const std::string shape = box(8, 2, w - 16, h - 5, 16);
  const bool right = picture.is("right");
  // Everything at the player's end is measured from here. The gradient runs from near to w - near,
  // so its bright end is on the player's side in both directions.
  const double near = right ? w : 0, side = h * .8, middle = right ? w - 125 : 125;
  canvas.edged(
      shape,
      canvas.across(near, w - near, {mix(tone.light, tone.dark, .6), dark(tone.dark, .45), dark(tone.dark, .78)}), 3);
  const auto inside = canvas.clip(shape);
  drawRays(canvas, middle, h * .45, 260, 14, tone.light, .35);
  canvas.fill(box(0, h - 44, w, 44), canvas.down(h - 44, h, {{0, 0x000000, .35}, {1, 0x000000, .6}}));
  // The heading ends at the first space. Without a space, find() returns npos and the heading is
  // the whole caption; the substr() for the smaller line then starts exactly at the end, which is
  // allowed and gives an empty text.
  const std::string_view caption = picture.caption, heading = caption.substr(0, caption.find(' '));
  const double top = h * (h > 200 ? .39 : .26);
  canvas.text(right ? 240 : 400, top + h * .18, caption.substr(heading.size()), 22, {.bold = .03, .outline = kNight});
  canvas.text(right ? 240 : 400, top, heading, h * .2,
              {.fill = canvas.down(top - h * .11, top + h * .1, {0xFFF3B0, 0xFF9A1F}),
               .bold = .05,
               .outline = 0x5A2003,
               .outlineWidth = .2});
  // Puts the lower edge of the figure's square on the dark strip of 44. With h 200, side is 160,
  // the scale 1.6 and the top -4; the clip cuts what sticks out.
  const auto larger = canvas.move(middle - side / 2, h - 44 - side, side / 100);
  // Takes the number itself, not the clamped one, so rows that share a colour still pass different
  // numbers: 4 gives 399 and 5 gives 496.
  drawPerson(canvas, {.number = picture.number * 97 + 11, .below = 0});
}

void paintScores(Canvas& canvas, const Picture& picture) {
  // All coordinates below belong to a drawing of 270 by 105. The two axes are scaled separately,
  // so the board always fills the picture, even with other proportions.
  const auto scaled = canvas.stretch(picture.width / 270., picture.height / 105.);
  const std::string shape =
      "M11 2H259C267 2 270 8 268 15L255 94C253 101 249 103 241 103H29C21 103 17 101 15 94L2 15C0 8 3 2 11 2Z";
  canvas.edged(shape, canvas.down(0, 105, {0x1F5570, 0x0A1F2C}), 3);
  canvas.line("M12 5H258C264 5 267 9 266 14", 0xC6F1FF, 2, .7);
  // Two fields of 82, each 34 away from its side: 34 to 116 and 154 to 236. The line at 52.5
  // halves their height of 77.
  for (const double x : {34., 154.}) {
    canvas.fill(box(x, 14, 82, 77, 9), kNight, .72);
    canvas.line(path("M", x, 52.5, "h82"), 0x2F6A85, 1, .6);
  }
}

void paintScreen(Canvas& canvas, const Picture& picture) {  // the screen that plays a match back
  const double w = picture.width, h = picture.height;
  canvas.edged(box(12, 4, w - 24, h - 10, 18), canvas.down(0, h, {0x3F87A8, 0x12303F}), 3);
  canvas.line(box(15, 7, w - 30, h - 16, 15), 0xD8F6FF, 1.5, .55);
  const std::string screen = box(22, 14, w - 44, h - 30, 10);
  canvas.edged(screen, 0x0E5530, 3);
  const auto inside = canvas.clip(screen);
  canvas.fill(box(0, 0, w, h), canvas.down(0, h, {0x123F55, 0x1F6E46, 0x2C9A58}));
  // Nine dark stripes that widen towards the viewer. At the horizon they are 35 wide and 70 apart,
  // at the bottom 95 and 190, so a stripe and the gap beside it are equally wide at any height.
  // The clip cuts the outer ones.
  for (int i = -4; i < 5; ++i)
    canvas.fill(path("M", w / 2 + i * 70, h * .34, "L", w / 2 + i * 190, h, "h95L", w / 2 + i * 70 + 35, h * .34, "Z"),
                0x06301A, .25);
  canvas.line(path("M0", h * .34, "H", w), 0xE9FFF0, 2, .5);
  canvas.fill(box(0, 0, w, h),
              canvas.radial(w / 2, h * .4, w * .52, {{0, kWhite, .2}, {.6, kNight, 0}, {1, kNight, .6}}));
}

void paintNet(Canvas& canvas, const Picture& picture) { drawGoal(canvas, picture.width, picture.height); }

void paintRibbon(Canvas& canvas, const Picture& picture) {  // for words, or for the stars of a result
  const double w = picture.width, h = picture.height;
  const bool worded = !picture.caption.empty();
  // A ribbon with a word uses nearly the whole height; without one it leaves the upper part free.
  // With h 100 it goes from 4 to 80, or from 30 to 82.
  const double top = worded ? 4 : h * .3, low = worded ? h - 20 : h * .82, middle = (top + low) / 2;
  // The folded ends, mirrored by side. They come before the band, which covers their inner parts,
  // and sit 14 lower so that they seem to lie behind it.
  for (const double side : {-1., 1.}) {
    const double x = w / 2 + side * (w / 2 - 64);
    canvas.edged(path("M", x, top + 14, "H", x + side * 60, "L", x + side * 40, middle + 14, "L", x + side * 60,
                      low + 14, "H", x, "Z"),
                 0x97360A, 2.5);
  }
  canvas.edged(path("M44", top, "H", w - 44, "L", w - 56, low, "H56Z"), canvas.down(top, low, {0xFFB648, 0xE25F12}),
               2.5);
  canvas.line(path("M50", top + 4, "H", w - 50), kWhite, 2, .6);
  if (!worded) return;
  canvas.text(w / 2, middle - 2, picture.caption, (low - top) * .6, {.bold = .06, .outline = 0x7C2A06});
  for (const double side : {-1., 1.})
    canvas.edged(star(w / 2 + side * (w / 2 - 106), middle, 20, .45), 0xFFF3B0, 4, 0x7C2A06);
}

// Strips at the top and the bottom, transparent between them.
void paintHeadings(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  for (const double y : {0., h - 50}) {
    canvas.fill(box(0, y, w, 50), canvas.across(0, w, {{0, 0x2F86AC, 0}, {.5, 0x1D5E7C, .9}, {1, 0x2F86AC, 0}}));
    canvas.fill(box(w * .1, y + 48, w * .8, 2),
                canvas.across(0, w, {{0, kOrange, 0}, {.5, kOrange, .9}, {1, kOrange, 0}}));
  }
}

void paintHeaded(Canvas& canvas, const Picture& picture) {  // a board with a heading strip
  const double w = picture.width, h = picture.height, strip = picture.amount("strip", 50);
  const bool grey = picture.is("grey");
  drawPlate(canvas, 0, 0, w, h, 14);
  // Lets the strip follow the round corners of the plate without painting over its rim.
  const auto inside = canvas.clip(box(3, 3, w - 6, h - 6, 12));
  // The u suffixes make the choice unsigned; inside braces, an int picked at run time does not
  // convert to an unsigned type.
  canvas.fill(box(0, 0, w, strip), canvas.down(0, strip, {grey ? 0x5A6A74u : 0x2F86ACu, grey ? 0x36434Bu : 0x184A63u}));
  canvas.fill(box(0, strip - 2, w, 2), grey ? 0x8B979F : kOrange);
  if (!picture.caption.empty())
    canvas.text(26, strip / 2, picture.caption, 26, {.outline = kNight, .side = Side::Left});
  // The amount is the x of the gem, and 0 means that there is none.
  if (const double gem = picture.amount("gem"); gem > 0)  // a gem in front of the price
    drawSymbol(canvas, "gem", gem, strip / 2, 34, grey ? "grey" : "blue", 4);
}

void paintBench(Canvas& canvas, const Picture& picture) {  // six places at a distance of 105
  const double w = picture.width, h = picture.height;
  canvas.fill(box(0, 0, w, h), canvas.down(0, h, {0x184158, kDusk}));
  canvas.line(path("M0 1H", w), 0x8FE0FF, 2, .65, Ends::Flat);
  // For the name of the formation, which the game writes at the edge.
  if (picture.is("named")) drawWell(canvas, -14, 96, 284, 25, 12);
  if (!picture.is("places")) return;
  for (int i = 0; i < 6; ++i) {
    // The centres are at 57.5, 162.5 and so on up to 582.5, which leaves equal margins in a
    // picture 640 wide. Places of 92 leave gaps of 13.
    const std::string place = box(57.5 + i * 105 - 46, h / 2 - 52, 92, 92, 12);
    canvas.fill(place, kNight, .42);
    canvas.line(place, 0x4F8FAA, 1.5, .5);
  }
}

void paintColumn(Canvas& canvas, const Picture& picture) {  // background of a cheerleader, richer for higher numbers
  const double w = picture.width, h = picture.height;
  static constexpr const char* kTones[] = {"steel", "blue", "violet", "pink", "gold"};
  // Clamping comes before the subtraction, so 0 is treated like 1 and the index stays between 0
  // and 4.
  const Tone tone = tileTone(kTones[std::clamp(picture.number, 1u, 5u) - 1]);
  const std::string shape = box(2, 2, w - 4, h - 4, 14);
  canvas.edged(shape, canvas.down(0, h, {dark(tone.light, .25), dark(tone.dark, .35), dark(tone.dark, .75)}), 2.5);
  const auto inside = canvas.clip(shape);
  // A beam of light from above. Its foot is wider than the picture, from -w * .1 to w * 1.1, and
  // is cut by the clip.
  canvas.fill(path("M", w * .35, 0., "H", w * .65, "L", w * 1.1, h, "H", -w * .1, "Z"),
              canvas.down(0, h, {{0, kWhite, .4}, {1, kWhite, 0}}));
  canvas.fill(oval(w / 2, h * .9, w * .42, h * .025), lite(tone.light, .4), .5);
}

void paintVip(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  // Two numbers share a tone: 0 and 1 give entry 2, 5 gives entry 4, and from 12 on it stays at 8.
  const Tone& tone = kStars[std::min(8u, 2 + picture.number / 2)];
  const std::string shape = box(4, 3, w - 8, h - 10, 16);
  canvas.edged(shape, canvas.across(0, w, {mix(tone.light, tone.dark, .5), dark(tone.dark, .3), dark(tone.dark, .7)}),
               3);
  canvas.line(box(7, 6, w - 14, h - 16, 13), canvas.down(0, h, {{0, lite(tone.light, .5), .9}, {1, tone.light, .2}}),
              2);
  drawRays(canvas, 92, h / 2 - 4, h * .44, 12, lite(tone.light, .4), .4);
  drawSymbol(canvas, "crown", 92, h / 2 - 4, 82, "gold", 4);
  canvas.text(w * .62, h / 2 - 4, picture.caption, 46,
              {.fill = canvas.down(h * .25, h * .7, {0xFFF3B0, 0xFF9A1F}),
               .bold = .05,
               .outline = 0x5A2003,
               .outlineWidth = .2});
}

void paintTactics(Canvas& canvas, const Picture& picture) {
  // The digits of each shape add up to ten, since drawTactics() adds the goalkeeper itself. The 6
  // passed to choose() must match the length of this list.
  static constexpr const char* kShapes[] = {"433", "442", "352", "4231", "532", "451"};
  drawPlate(canvas, 0, 0, picture.width, picture.height, 16);
  drawTactics(canvas, 16, 14, 232, picture.height - 30., kShapes[picture.choose(6, 41)], true);
}

// A part of the pitch that can be chosen. State 2: chosen, 3: not available.
void paintZone(Canvas& canvas, const Picture& picture) {
  const std::string shape = box(2, 2, picture.width - 4, picture.height - 4, 10);
  const bool chosen = picture.state == 2, barred = picture.state == 3;
  canvas.fill(shape, chosen ? 0xFFB02E : barred ? 0x06141C : kWhite, chosen || barred ? .5 : .12);
  canvas.line(shape, chosen ? 0xFFE08A : kWhite, 2, chosen ? 1 : barred ? .15 : .5);
}

void paintHonours(Canvas& canvas, const Picture& picture) {  // the hall of honours; the game puts the cups there
  const double w = 640, h = picture.height;  // the wall is wider, since the game may scale the hall down
  canvas.fill(box(0, 0, picture.width, h),
              canvas.down(0, h, {{0, 0x33260F, 1}, {.5, 0x1C2530, 1}, {.97, 0x0A1B28, 1}, {1, 0x0A1B28, 0}}));
  // Painted after the wall, so that the wall fills the full width while the rest is centred. A
  // picture 1000 wide moves it by 180. Apart from the wall's height, all vertical positions are
  // fixed.
  const auto centred = canvas.move((picture.width - w) / 2, 0);
  canvas.fill(disc(w / 2, 240, 360), canvas.radial(w / 2, 240, 360, {{0, 0xFFD98A, .3}, {1, 0xFFD98A, 0}}));
  drawPlate(canvas, 160, 118, w - 320, 46, 23, {0x3D2E12, 0x1A140A});
  canvas.fill(path("M40 392H", w - 40, "L", w - 12, 424, "H12Z"),
              canvas.down(392, 424, {0x8A6422, 0x3D2A0C}));  // the shelf for the cups
  canvas.line(path("M40 392H", w - 40), 0xFFE08A, 2, .8);
  const auto heading = [&](double y, std::string_view word) {
    canvas.fill(box(60, y - 17, w - 120, 34),
                canvas.across(60, w - 60, {{0, 0xC8851A, 0}, {.5, 0xC8851A, .7}, {1, 0xC8851A, 0}}));
    canvas.text(w / 2, y, word, 22, {.fill = 0xFFE9A6, .outline = 0x3A1D04});
  };
  heading(462, "传奇殿堂");
  drawPlate(canvas, 14, 488, w - 28, 152, 14, {0x2E2410, 0x14100A});
  heading(668, "荣誉记录");
  drawPlate(canvas, 14, 694, w - 28, 286, 14);
  static constexpr const char* kCups[] = {"足球王者", "冠军杯", "足协杯",   "超级联赛",
                                          "甲级联赛",   "联盟杯", "乙级联赛", "丙级联赛"};
  for (int i = 0; i < 8; ++i) canvas.text(34, 725 + i * 33, kCups[i], 19, {.fill = 0xFFE9A6, .side = Side::Left});
  // The word is written 23 above the y that is passed, so the calls below name a point under each
  // caption.
  const auto caption = [&](double y, std::string_view word) {
    canvas.text(w / 2 + 108, y - 23, word, 16, {.fill = kMist, .side = Side::Left});
  };
  caption(749, "球队");
  caption(801, "主教练");
  caption(852, "创建日期");
  caption(908, "战力");
  caption(957, "俱乐部身价");
  drawPlate(canvas, 14, 1062, w - 28, 196, 14, {0x2E2410, 0x14100A});  // a showcase that only a tall window shows
  drawRays(canvas, w / 2, 1156, 92, 16, 0xFFD98A, .4);
  canvas.fill(box(30, 1222, w - 60, 16, 4), canvas.down(1222, 1238, {0x8A6422, 0x3D2A0C}));
  static constexpr const char* kKeepsakes[] = {"medal", "boot", "cup", "ball", "glove"};
  for (int i = 0; i < 5; ++i) {
    // The middle one is the largest: 80, 108, 136, 108, 80. The centre rises with the size (1188,
    // 1175.4, 1162.8), so that all of them stand on the shelf at 1222.
    const double size = 136 - 28 * std::abs(i - 2);
    drawSymbol(canvas, kKeepsakes[i], w / 2 + (i - 2) * 120, 1224 - size * .45, size, "gold", 4);
  }
}

using Painter = void (*)(Canvas&, const Picture&);
// If a picture has several of these marks, the earlier entry wins. A new board needs a painter
// with this signature and a line here.
constexpr std::pair<std::string_view, Painter> kBoards[] = {
    {"notice", paintNotice},   {"speech", paintSpeech},   {"recruit", paintRecruit}, {"scores", paintScores},
    {"screen", paintScreen},   {"net", paintNet},         {"ribbon", paintRibbon},   {"headings", paintHeadings},
    {"headed", paintHeaded},   {"bench", paintBench},     {"column", paintColumn},   {"vip", paintVip},
    {"tactics", paintTactics}, {"honours", paintHonours}, {"zone", paintZone}};

}  // namespace

bool paintSpecialBoard(Canvas& canvas, const Picture& picture) {
  // The comma runs the painter and then returns true. On false nothing has been drawn, so the
  // caller can still paint something else.
  for (const auto& [name, painter] : kBoards)
    if (picture.is(name)) return painter(canvas, picture), true;
  return false;
}

void drawLabels(Canvas& canvas, const Picture& picture) {
  const double size = picture.amount("size", 16);
  std::string_view rest = picture.caption;
  while (!rest.empty()) {
    const std::string_view label = rest.substr(0, rest.find(' '));
    // Takes the space along with the label. The last label has none after it, hence min():
    // removing more than is left would be undefined. As this happens before any continue, the loop
    // always moves on.
    rest.remove_prefix(std::min(rest.size(), label.size() + 1));
    const size_t at = label.find('@'), comma = label.find(',');
    // Also skips the empty labels that two spaces in a row produce.
    if (at == label.npos) continue;
    const double y = comma == label.npos ? picture.height / 2. : toDouble(label.substr(comma + 1));
    const std::string_view word = label.substr(0, at);
    const Colour colour = word == "FW" ? 0xFF8A78 : word == "MF" ? 0x7BEA8B : word == "DF" ? 0x7CCBFF : 0xD6EBF4;
    canvas.text(toDouble(label.substr(at + 1)), y, word, size,
                {.fill = colour, .side = label.ends_with('>') ? Side::Right : Side::Left});
  }
}

void drawSnow(Canvas& canvas, double x, double y, double width) {
  std::string snow = path("M", x, y + 5);
  // Heaps are about 46 wide, but there are at least two: a width of 230 gives five, and a width of
  // 50 gives two of 25.
  const int heaps = std::max(2, static_cast<int>(width / 46));
  for (int i = 0; i < heaps; ++i) {
    const double step = width / heaps, left = x + i * step;
    // Each curve starts where the last one ended. The remainders of i vary the heights without
    // chance, so the same call always draws the same snow.
    snow += path("C", left + step * .2, y - 5 - i % 3, left + step * .8, y - 5 + i % 2, left + step, y + 4 + i % 3 * 2);
  }
  canvas.fill(snow + path("V", y + 7, "H", x, "Z"), canvas.down(y - 6, y + 9, {0xFFFFFF, 0xBFE0F0}));
}

void drawTactics(Canvas& canvas, double x, double y, double w, double h, std::string_view shape, bool arrows) {
  const std::string field = box(x, y, w, h, 8);
  canvas.edged(field, canvas.down(y, y + h, {0x249150, 0x12512D}), 2.5);
  {
    // The block ends this clip before the players are drawn, so dots and arrows near the edge are
    // not cut.
    const auto inside = canvas.clip(field);
    for (int i = 0; i < 4; ++i) canvas.fill(box(x, y + (2 * i + 1) * h / 8, w, h / 8), 0x06301A, .25);
    canvas.line(box(x + 6, y + 6, w - 12, h - 12) + path("M", x + 6, y + h / 2, "H", x + w - 6) +
                    disc(x + w / 2, y + h / 2, w * .13),
                0xE9FFF0, 1.5, .5);
  }
  const double size = std::min(w, h) * .05;
  const auto player = [&](double px, double py, Colour colour) { canvas.edged(disc(px, py, size), colour, 2); };
  player(x + w / 2, y + h - 16, 0xFFC53A);
  const auto lines = static_cast<double>(shape.size());
  static constexpr Colour kColours[] = {0x4FB4F5, 0x55CB6A, 0x55CB6A, 0xFF7561};
  for (size_t line = 0; line < shape.size(); ++line) {
    // Any character gives 1 to 5 players: "0" counts as 1 and "7" as 5.
    const int count = std::clamp(shape[line] - '0', 1, 5);
    // The first line stands nearest to the goalkeeper, and the last always ends up 24 below the
    // top. With y 0, h 200 and "433" the lines are at about 129, 77 and 24. An empty shape never
    // gets here, so lines is not 0.
    const double py = y + h - 18 - (h - 42) * (static_cast<double>(line) + 1) / lines;
    for (int i = 0; i < count; ++i) {
      const double px = x + w * (i + 1) / (count + 1);
      // Every second player gets an arrow, starting with the first, except in the last line: of
      // four players, the first and the third.
      if (arrows && line + 1 < shape.size() && i % 2 == 0)
        canvas.line(path("M", px, py - size - 3, "v", -h * .1, "m-5 6l5 -6l5 6"), 0xFFE08A, 2.5, .9);
      // The last line always has the last colour, however many there are. "433" uses the entries
      // 0, 1 and 3, "4231" uses all four, and further middle lines would repeat entry 2.
      player(px, py, kColours[line + 1 == shape.size() ? 3 : std::min<size_t>(line, 2)]);
    }
  }
}

}  // namespace painter
