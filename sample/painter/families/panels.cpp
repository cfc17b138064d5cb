/*
 * Draws the flat panels of the interface, such as plates, rows, sunken wells, strips, veils,
 * quality frames and map cells. paintPanel is the way in: it offers the picture to the
 * competition, society and special boards, stops at the first that returns true, and otherwise
 * runs one painter from kPanels before adding paper fields and labels. The painters share no
 * changing state. A Picture brings the size, flags, named amounts, tone and caption, and flags can
 * be combined. Later strokes cover earlier ones, so the order of the calls within a painter is
 * part of the result.
 */
#include <algorithm>
#include <cstdio>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/families/boards.h"
#include "sample/painter/painters.h"
#include "sample/painter/places/competitions.h"
#include "sample/painter/places/society.h"

// Plain panels. Those with ornaments or captions of their own are in boards.cpp.
namespace painter {
namespace {

constexpr Tone kHome{0x1F6478, 0x113746}, kAway{0x74343A, 0x3A1A22};

// The first match decides: "home", then "away", then a named tone, then the caller's default. So a
// tone has no effect on a picture that is marked as home or away.
Tone toneOf(const Picture& picture, Tone otherwise = {0x15384C, kDusk}) {
  if (picture.is("home")) return kHome;
  if (picture.is("away")) return kAway;
  const std::string name = picture.value("tone");
  if (name.empty()) return otherwise;
  // The clamp keeps the index within 1 to 8: number 0 uses entry 1, number 12 uses entry 8.
  const Tone tone = name == "stars" ? kStars[std::clamp(picture.number, 1u, 8u)] : tileTone(name);
  // Both ends come from the dark colour of the named tone; its light one is not used here.
  return {dark(tone.dark, .1), dark(tone.dark, .65)};
}

void paintPlate(Canvas& canvas, const Picture& picture) {
  // "lower" sets where the plate starts and "upper" how high it is. In a picture 200 high, lower =
  // 120 gives a plate from 80 to 200, and upper = 90 one from 0 to 90. With both, it runs from 80
  // to 170.
  const double lower = picture.amount("lower", picture.height),
               // Only the upper or lower part of the picture; the rest is transparent.
      h = picture.amount("upper", lower);
  // The slimmer plate is centred in h: with h = 100 and slim = 60, 20 points stay free above and
  // below it.
  const double slim = picture.amount("slim", h);  // height; transparent above and below
  const double inset = picture.amount("inset");   // margin that stays transparent
  // This backing ignores "lower", "upper", "slim" and "inset" and fills nearly the whole picture,
  // so it has to come before the plate.
  if (picture.is("solid")) canvas.fill(box(2, 2, picture.width - 4, picture.height - 4, 14), kNight);
  drawPlate(canvas, inset, picture.height - lower + (h - slim) / 2 + inset, picture.width - 2 * inset, slim - 2 * inset,
            picture.is("round") ? slim / 2 : picture.amount("radius", std::min(14., slim * .3)), toneOf(picture));
  // The outline follows the picture and not the plate, so it also surrounds parts that were left
  // transparent.
  if (picture.is("chosen")) canvas.line(box(2, 2, picture.width - 4, picture.height - 4, 12), 0xFFE08A, 4);
  if (const double y = picture.amount("slot"); y > 0) drawWell(canvas, picture.width / 2 - 180, y - 15, 360, 30, 15);
  // The value has the form "x,y,w,h", for example "10,20,100,40". The four variables have no
  // initial values, so they may be read only after all four numbers were parsed.
  if (double x, y, w, deep; std::sscanf(picture.value("well").c_str(), "%lf,%lf,%lf,%lf", &x, &y, &w, &deep) == 4)
    drawWell(canvas, x, y, w, deep, 10);
}

// The symbol is placed by the height of the row: in a row 100 high its centre is at x = 62 and its
// default size is 66. "from" moves neither the symbol nor the outline of a chosen row.
void paintRow(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const double from = picture.amount("from");  // the part to the left of this stays transparent
  drawRow(canvas, from, 0, w - from, h);
  if (picture.is("chosen")) canvas.line(box(2, 2, w - 4, h - 4, 10), 0xFFE08A, 3);
  if (const std::string symbol = picture.value("symbol"); !symbol.empty())
    drawSymbol(canvas, symbol, h * .62, h / 2, picture.amount("large", h * .66), picture.value("tone", "gold"), 4);
  // Two strokes that go 11 down and 11 up again, an arrow pointing down that ends 24 points before
  // the right edge.
  if (picture.is("opens")) canvas.line(path("M", w - 46, h / 2 - 5, "l11 11l11 -11"), 0xA9E8FF, 4);
}

void paintWell(Canvas& canvas, const Picture& picture) {
  // One point stays free on each side for the border. The radius shrinks with low wells: a picture
  // 17 high leaves h = 15 and a radius of 5.
  const double w = picture.width - 2, h = picture.height - 2, radius = std::min(8., h / 3);
  if (picture.is("solid")) canvas.fill(box(1, 1, w, h, radius), 0x133446);  // hides the background
  drawWell(canvas, 1, 1, w, h, radius);
  canvas.line(box(1, 1, w, h, radius), 0x3A738F, 1, .7);
  // A symbol at the right end, after an amount.
  if (const std::string symbol = picture.value("symbol"); !symbol.empty())
    drawSymbol(canvas, symbol, w - h / 2 - 2, h / 2 + 1, h * .9, picture.value("tone", "blue"), 4);
}

void paintEdit(Canvas& canvas, const Picture& picture) {  // "pale": a light one, for black text
  const double w = picture.width, h = picture.height;
  const bool light = picture.is("pale");
  // The outline is 2 thick, so its centre lies 1.5 inside the picture and nothing of it is cut
  // off.
  const std::string shape = box(1.5, 1.5, w - 3, h - 3, std::min(8., h / 4));
  canvas.fill(shape, light ? canvas.down(0, h, {0xDDECF3, 0xF4FAFD}) : canvas.down(0, h, {0x06131D, 0x0D2230}));
  canvas.line(shape, light ? 0x3F87A8 : 0x4F8FAA, 2);
  if (picture.caption.empty()) return;
  canvas.text(14, h / 2, picture.caption, 22, {.fill = kMist, .side = Side::Left});
}

void paintLine(Canvas& canvas, const Picture& picture) {
  // "below": only at the bottom of the picture
  const double w = picture.width, h = picture.is("below") ? 2 : picture.height;
  // The line fades at both ends along its longer side. With "below" h is 2, so a picture wider
  // than that gets the horizontal fade, however high it is.
  canvas.fill(box(0, picture.height - h, w, h),
              h > w ? canvas.down(0, h, {{0, 0x5DA5C4, 0}, {.04, 0x5DA5C4, .7}, {.96, 0x5DA5C4, .7}, {1, 0x5DA5C4, 0}})
                    : canvas.across(0, w, {{0, 0x8FD4F0, 0}, {.5, 0x8FD4F0, .6}, {1, 0x8FD4F0, 0}}));
}

// A strip from one side of the screen to the other. Only "seen" points of its height are visible. The edge towards the
// content is lit.
void paintStrip(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const bool below = picture.is("below");  // the content is below the strip
  // Without "seen" the default is cut to the height, so the whole strip counts as visible. With h
  // = 120, seen = 80 and "below", the visible part runs from 40 to 120.
  const double seen = std::min(h, picture.amount("seen", 2000));
  const double top = below ? h - seen : 0, low = below ? h : seen;
  Tone tone = toneOf(picture, {0x1D4E68, 0x091C28});
  // Colours of a named tone are darkened once more after toneOf. The test looks at the value
  // alone, so a "home" strip that also names a tone is darkened as well.
  if (!picture.value("tone").empty()) tone = {dark(tone.light, .35), dark(tone.dark, .4)};
  // The box covers the full height in either case. When part of a "below" strip is hidden, the
  // gradient starts one point above the visible part with kDusk and reaches the light colour after
  // a hundredth of its length, which gives a sharp edge.
  canvas.fill(box(0, 0, w, h), below && top > 0
                                   ? canvas.down(top - 1, low, {{0, kDusk}, {.01, tone.light}, {1, tone.dark}})
                                   : canvas.down(top, low, {tone.light, tone.dark}));
  // The line is 2 thick, so a centre one point inside keeps its full width in the picture.
  const double edge = below ? h - 1 : 1;
  canvas.line(path("M0", edge, "H", w), picture.is("festival") ? 0xFFD98A : 0x8FE0FF, 2, .8, Ends::Flat);
  if (picture.is("winter")) drawSnow(canvas, 0, edge, w);
}

void paintBand(Canvas& canvas, const Picture& picture) {  // a dark band that fades at its ends
  const double w = picture.width, h = picture.height;
  // Returns early, so the side colours and the flags for the ends have no effect on this kind.
  if (picture.is("foot"))  // at the bottom of the screen: fades upwards
    return canvas.fill(box(0, 0, w, h), canvas.down(0, h, {{0, kNight, 0}, {1, kNight, .8}}));
  const Colour colour = picture.is("home") ? 0x1A7E90 : picture.is("away") ? 0xA8332E : kNight;
  // "left" and "right" override this for their own end. With "left" alone the opacity goes from .8
  // at the left to .72 in the middle and 0 at the right.
  const double ends = picture.is("full") ? .6 : 0;
  canvas.fill(box(0, 0, w, h), canvas.across(0, w,
                                             {{0, colour, picture.is("left") ? .8 : ends},
                                              {.25, colour, .72},
                                              {.75, colour, .72},
                                              {1, colour, picture.is("right") ? .8 : ends}}));
}

void paintVeil(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const double radius = picture.is("flat") ? 0 : std::min(13., w * .13);
  // A named tone returns here, before "grey", "black" and "thin" are looked at.
  if (const std::string tone = picture.value("tone"); !tone.empty())
    return canvas.fill(box(0, 0, w, h, radius), dark(tileTone(tone).dark, .25), .68);
  // "grey" changes only the colour, so it combines with the opacities; "black" wins over "thin".
  canvas.fill(box(0, 0, w, h, radius), picture.is("grey") ? 0x26333B : kNight,
              picture.is("black")  ? 1
              : picture.is("thin") ? .34
                                   : .62);
}

void paintBoard(Canvas& canvas, const Picture& picture) {  // the square behind a head, an item or a piece of equipment
  const double w = picture.width, h = picture.height;
  const std::string shape = box(2, 2, w - 4, h - 4, w * .12);
  canvas.edged(shape, canvas.radial(w / 2, h * .42, w * .72, {0x2C5B73, 0x102C3A}), 2.5);
  canvas.line(box(4.5, 4.5, w - 9, h - 9, w * .1), canvas.down(0, h, {0x7FB8D0, 0x2A5C75}), 2.4);
}

// A dark area behind the white level, in the upper right corner of a board that is 102 wide.
void drawLevelShade(Canvas& canvas) {
  // Move first, then stretch, so that the centre stays at 86, 16 and only the disc is flattened,
  // to 50 by 33. It reaches beyond the board, and the clip in paintLight cuts it off.
  const auto flat = canvas.move(86, 16);
  const auto wide = canvas.stretch(1, .66);
  canvas.fill(disc(0, 0, 50), canvas.radial(0, 0, 50, {{0, kNight, .8}, {.66, kNight, .74}, {1, kNight, 0}}));
}

// Everything is laid out on a board of 102 by 102 and scaled by the width alone, so the picture is
// expected to be square.
void paintLight(Canvas& canvas, const Picture& picture) {  // behind a head: frame, glow and stars for its quality
  const double size = picture.width;
  // "glory" is the one way to entry 9, because numbers stop at 8.
  const unsigned stars = picture.is("glory") ? 9 : std::clamp(picture.number, 1u, 8u);
  const Tone& tone = kStars[stars];
  const auto scaled = canvas.stretch(size / 102, size / 102);
  canvas.edged(box(1.5, 1.5, 99, 99, 13), canvas.down(0, 102, {lite(tone.light, .25), tone.dark}), 2.5);
  const std::string inner = box(5, 5, 92, 92, 9);
  canvas.fill(
      inner, canvas.radial(51, 42, 66, {lite(tone.light, .55), mix(tone.light, tone.dark, .55), dark(tone.dark, .55)}));
  {
    // The rays are 90 long and would run over the frame. The block ends the clip before the inner
    // line is drawn, so that line keeps its full width.
    const auto inside = canvas.clip(inner);
    std::string rays;
    // Five wedges, 72 degrees apart and 25 wide: 11 to 36, 83 to 108 and so on. They are joined
    // into one path and filled once.
    for (int i = 0; i < 5; ++i) {
      const Point a = around(51, 46, 90, i * 72 + 11), b = around(51, 46, 90, i * 72 + 36);
      rays += path("M51 46L", a.x, a.y, "L", b.x, b.y, "Z");
    }
    canvas.fill(rays, kWhite, .1);
    canvas.fill("M5 70H97V98H5Z", canvas.down(76, 97, {{0, kNight, 0}, {1, kNight, .55}}));
    drawLevelShade(canvas);
  }
  canvas.line(inner, kNight, 1.2, .7);
  // 4.45 is half of 11.5 - 2.6, so the position moves by half a step for each star: 32.45 for one,
  // 59.15 for seven. From 8 on, a single larger star replaces the row.
  if (stars < 8)
    drawStars(canvas, 13, 28 + stars * 4.45, static_cast<int>(stars), 11.5, -2.6, true);
  else
    drawStars(canvas, 15, 44, 1, 20, 0);
}

void paintFrame(Canvas& canvas, const Picture& picture) {  // the middle is transparent
  const double w = picture.width, h = picture.height;
  // For "type" the index runs from 3 to 8 and then repeats: number 5 gives 8, number 6 gives 3
  // again.
  const Tone tone =
      picture.value("tone") == "type" ? kStars[3 + picture.number % 6] : tileTone(picture.value("tone", "gold"));
  const std::string shape = box(4, 4, w - 8, h - 8, picture.amount("radius", w * .11));
  // The dark line is wider than the coloured one above it, so 1.25 points of it remain as a rim on
  // both sides.
  canvas.line(shape, kNight, 7);
  canvas.line(shape, canvas.linear(0, 0, w, h, {lite(tone.light, .5), tone.light, tone.dark, lite(tone.light)}), 4.5);
}

void paintJigsaw(Canvas& canvas, const Picture& picture) {  // a frame that marks a fragment
  const double w = picture.width, h = picture.height;
  // Unlike in paintFrame, any tone other than "type" gives violet here.
  const Tone tone = picture.value("tone") == "type" ? kStars[3 + picture.number % 6] : tileTone("violet");
  const auto scaled = canvas.stretch(w / 102, h / 102);
  // Each side has a notch that curves inwards. The control points lie further apart than the ends
  // of the notch, 36 and 66 against 42 and 60, which makes it wider inside than at its opening,
  // like a jigsaw piece.
  const std::string frame =
      "M4 14C4 8 8 4 14 4H42C36 14 66 14 60 4H88C94 4 98 8 98 14V42C88 36 88 66 98 60V88C98 94 94 98 88 98H60"
      "C66 88 36 88 42 98H14C8 98 4 94 4 88V60C14 66 14 36 4 42Z";
  canvas.line(frame, kNight, 7);
  canvas.line(frame, canvas.linear(0, 0, 102, 102, {lite(tone.light, .4), tone.light, tone.dark}), 4);
}

// A background for a speech, in the colour of the home or the away side.
void paintBubble(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  // There is no neutral look: a picture without "home" gets the colours of the away side.
  const bool home = picture.is("home");
  const Colour edge = home ? 0x5AF5DE : 0xFF8A78;
  // The text is as wide as the picture, so the background fades at both sides instead of having an edge.
  const auto faded = [&](Colour colour) {
    return canvas.across(0, w, {{0, colour, 0}, {.3, colour, 1}, {.7, colour, 1}, {1, colour, 0}});
  };
  canvas.fill(box(0, 0, w, h), faded(home ? 0x17505F : 0x47212A));
  canvas.fill(box(0, h - 2, w, 2), faded(edge), .8);
}

void paintTime(Canvas& canvas, const Picture& picture) {
  // "margin" narrows the field from both sides: 20 in a picture 200 wide leaves 20 to 180. The
  // radius of h / 2 makes the ends round.
  const double margin = picture.amount("margin", 2), h = picture.height - 4;
  canvas.edged(box(margin, 2, picture.width - 2 * margin, h, h / 2), 0x0C2635, 2,
               picture.is("quiet") ? 0x24516A : 0x5DA5C4);
}

void paintGoldTag(Canvas& canvas, const Picture& picture) {  // a short word, with room for digits
  const double w = picture.width, h = picture.height;
  canvas.edged(box(1.5, 1.5, w - 3, h - 3, 7), canvas.down(0, h, {0xFFD978, 0xD98A1C}));
  canvas.line(path("M8", 4., "H", w - 8), kWhite, 1.5, .5);
  // The size depends on the height alone and is not fitted to the width, so a long caption takes
  // up the room for the digits.
  canvas.text(9, h / 2, picture.caption, h * .58, {.fill = 0x4A2506, .bold = .06, .side = Side::Left});
}

void paintToast(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const std::string shape = box(1.5, 1.5, w - 3, h - 3, std::min(18., h * .36));
  canvas.fill(shape, 0x081925, .94);
  canvas.line(shape, 0xFFB02E, 2);
}

void paintVipHead(Canvas& canvas, const Picture& picture) {  // with room for a hint at the bottom
  const double w = picture.width, h = picture.height;
  drawPlate(canvas, 0, 0, w, h, 14);
  // The room for the hint, from 35 to 7 points above the lower edge.
  drawWell(canvas, 12, h - 35, w - 24, 28, 14);
  canvas.text(44, h / 2 + 6, "VIP", 28, {.fill = 0xFFE08A, .bold = .06, .outline = kNight});
  drawSymbol(canvas, "crown", 66, 36, 52, "gold", 4);
  drawSymbol(canvas, "gem", w - 62, h / 2 - 10, 68, "blue", 4);
}

// With arrows for turning pages, and room for two rows of goods.
void paintVipGifts(Canvas& canvas, const Picture& picture) {
  static constexpr const char* kTones[] = {"green", "blue", "violet", "orange", "gold"};
  // The common height of chest, rays and arrows, 45 above the middle because the goods take up the
  // bottom.
  const double w = picture.width, h = picture.height, arrows = h / 2 - 45;
  drawPlate(canvas, 10, 0, w - 20, h, 14);
  canvas.text(w / 2, 46, picture.caption, 34, {.fill = 0xFFE08A, .bold = .05, .outline = kNight});
  drawRays(canvas, w / 2, arrows, 150, 12, 0xFFE08A, .9);
  // The chest changes colour after every three numbers: 0 to 2 green, 3 to 5 blue, and from 12 on
  // gold, where the limit keeps the index inside the table.
  drawSymbol(canvas, "chest", w / 2, arrows, 190, kTones[std::min(picture.number / 3, 4u)], 4);
  // The sign mirrors the arrow, so both tips point outwards, 272 from the middle.
  for (const double side : {-1., 1.})
    canvas.line(path("M", w / 2 + side * 252, arrows - 22, "l", side * 20, 22, "l", side * -20, 22), 0xA9E8FF, 7);
  drawWell(canvas, 44, h - 152, 232, 144, 10);
}

// Pale fields for black and grey texts: "paper:x,y,w,h" and "paper2:x,y,w,h".
void drawPaper(Canvas& canvas, const Picture& picture) {
  // A field without four readable numbers is skipped. "paper2" is drawn second and covers "paper"
  // where they overlap.
  for (const char* field : {"paper", "paper2"}) {
    double x, y, w, h;
    if (std::sscanf(picture.value(field).c_str(), "%lf,%lf,%lf,%lf", &x, &y, &w, &h) != 4) continue;
    canvas.fill(box(x, y, w, h, 10), canvas.down(y, y + h, {0xFFF4D6, 0xFFE2A0}));
  }
}

// A slip across the corner of a head, behind a slanted red text.
void paintCornerSlip(Canvas& canvas, const Picture& picture) {
  // The slip is drawn around the origin, so it turns about its own middle, which lies 25 above the
  // lower edge.
  const auto turned = canvas.move(23, picture.height - 25., 1, -43);
  canvas.edged(box(-23, -9, 46, 18, 5), canvas.down(-9, 9, {0x102C3A, 0x0A1B28}), 1.2);
}

// A cell of a map that players conquer: a square or, for a honeycomb with shifted columns, a hexagon.
void paintMapCell(Canvas& canvas, const Picture& picture) {
  // "deep" is the height of the side that shows below the face and makes the cell look raised.
  const double w = picture.width, h = picture.height, deep = 7;
  const std::string tone = picture.value("tone", "dark");
  const Tone face = tone == "dark"    ? Tone{0x1E4A60, 0x102C3A}
                    : tone == "grass" ? Tone{0x2F9A55, 0x1A7040}
                    : tone == "gold"  ? Tone{0x9A641A, 0x5E3A0C}  // dark enough for yellow texts
                                      : tileTone(tone);
  // Gives the outline moved down by "top" and shrunk by "inset". With a height of 100, shape(0, 0)
  // runs from 2 to 91, shape(7, 0) from 9 to 98 and shape(0, 3) from 5 to 88. In a hexagon, the
  // upper and lower corners keep their x whatever the inset is.
  const auto shape = [&](double top, double inset) {
    const double low = h - 2 - deep + top - inset, high = 2 + top + inset, left = 2 + inset, right = w - 2 - inset;
    if (!picture.is("hexagon")) return box(left, high, right - left, low - high, 12);
    const double middle = (high + low) / 2;
    return polygon({{w * .26, high}, {w * .74, high}, {right, middle}, {w * .74, low}, {w * .26, low}, {left, middle}},
                   6);
  };
  // The side comes first; the face then covers all but its lowest 7 points.
  canvas.edged(shape(deep, 0), dark(face.dark, .55));
  canvas.edged(shape(0, 0), canvas.down(0, h, {face.light, face.dark}));
  canvas.line(shape(0, 3), kWhite, 1.5, tone == "dark" ? .12 : .35);
  // Centred on the face and not on the picture: 46.5 for a height of 100, the middle between 2 and
  // 91.
  if (const std::string symbol = picture.value("symbol"); !symbol.empty())
    drawSymbol(canvas, symbol, w / 2, (h - deep) / 2, std::min(w, h) * .62, picture.value("ink", "pale"), 4);
}

// Without this entry an "unframed" picture would get the default plate. Its paper fields and
// labels are still drawn.
void paintNothing(Canvas&, const Picture&) {}

using Painter = void (*)(Canvas&, const Picture&);
// The order matters when a picture carries several of these names, because the last match in the
// table wins.
constexpr std::pair<std::string_view, Painter> kPanels[] = {
    {"plate", paintPlate},     {"row", paintRow},          {"well", paintWell},      {"edit", paintEdit},
    {"line", paintLine},       {"strip", paintStrip},      {"band", paintBand},      {"veil", paintVeil},
    {"board", paintBoard},     {"light", paintLight},      {"frame", paintFrame},    {"jigsaw", paintJigsaw},
    {"bubble", paintBubble},   {"time", paintTime},        {"toast", paintToast},    {"tag", paintGoldTag},
    {"slip", paintCornerSlip}, {"unframed", paintNothing}, {"member", paintVipHead}, {"gifts", paintVipGifts},
    {"cell", paintMapCell}};

}  // namespace

void paintPanel(Canvas& canvas, const Picture& picture) {
  if (paintCompetitionPanel(canvas, picture)) return;
  // Only labels: neither a panel nor paper fields. The competition panels come first, so they can
  // still claim a "clear" picture.
  if (picture.is("clear")) return drawLabels(canvas, picture);
  if (paintSocietyBoard(canvas, picture)) return;
  if (paintSpecialBoard(canvas, picture)) return;
  // Without a known name the size decides: up to 4 points in either direction is a line, anything
  // larger a plate. A name from the table overrides this.
  Painter painter = picture.height <= 4 || picture.width <= 4 ? paintLine : paintPlate;
  for (const auto& [name, known] : kPanels)
    if (picture.is(name)) painter = known;
  painter(canvas, picture);
  // Paper goes over the panel and under the labels, which would otherwise be hidden by it.
  drawPaper(canvas, picture);
  drawLabels(canvas, picture);
}

}  // namespace painter
