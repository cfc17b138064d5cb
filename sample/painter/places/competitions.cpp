#include "sample/painter/places/competitions.h"

#include <algorithm>
#include <span>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"

namespace painter {
namespace {

constexpr Tone kPale{0xEAF4F9, 0xB4CCD8};

// The button that leads to a competition: its symbol beside its name or, in an upright tile, above it. With "foot"
// there is room for a text at the bottom; the symbol is then on the right, and leaves room for a ribbon above the name.
void paintContest(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, foot = picture.amount("foot");
  const Tone tone = tileTone(picture.value("tone", "blue"));
  const std::string plate = box(4, 4, w - 8, h - 10, 16);
  canvas.edged(plate, canvas.down(0, h, {dark(tone.dark, .05), dark(tone.dark, .7)}), 3);
  const bool upright = h > w;
  const double x = upright ? w / 2 : w * (foot > 0 ? .76 : .21), y = upright ? h * .4 : (h - foot * 1.25) / 2;
  const double size = upright ? w * .72 : std::min(h - foot * 1.5 - 14, w * .3);
  {
    const auto inside = canvas.clip(plate);
    drawRays(canvas, x, y, size * 1.2, 14, tone.light, .6);
  }
  canvas.line(box(7, 7, w - 14, h - 16, 13), tone.light, 1.5, .55);
  drawSymbol(canvas, picture.value("symbol", "cup"), x, y, size, picture.value("metal", "gold"), 4);
  if (foot == 0)
    return canvas.text(upright ? x : w * .63, upright ? h * .74 : y, picture.caption, upright ? 44 : 38,
                       {.bold = .06, .outline = kNight});
  canvas.text(44, h - foot - 39, picture.caption, 34, {.bold = .06, .outline = kNight, .side = Side::Left});
  drawWell(canvas, 34, h - foot - 16, w - 68, 32, 16);
}

// A match of two clubs, "apart" above and below its middle, and the line to the winner's next match. Heights are
// counted from the bottom.
struct Match {
  double x, y, apart, nextX, nextEdge;
};

struct Bracket {
  std::string_view name;
  double plate;  // width of a club's plate; 0: no plate
  double height;
  std::span<const Match> matches;
  const char* last = "";  // path of the lines to the cup
};

constexpr Match kEight[] = {{102, 548.5, 46.5, 242, 24}, {102, 389.5, 46.5, 242, 24}, {102, 230.5, 46.5, 242, 24},
                            {102, 71.5, 46.5, 242, 24},  {242, 469, 79.5, 393, 24},   {242, 151, 79.5, 393, 24},
                            {393, 310, 159, 561, 34}};
constexpr Match kFour[] = {{82, 390, 79.5, 222, 25}, {82, 105, 79.5, 222, 25}, {233, 248, 143, 482, 47}};
constexpr Match kRoom[] = {{72, 638, 46.5, 208, 17},  {72, 478, 46.5, 208, 17}, {212, 558, 79.5, 359, 17},
                           {468, 231, 46.5, 322, 17}, {468, 71, 46.5, 322, 17}, {329, 151, 79.5, 172, 17},
                           {364, 558, 0, 364, 0},     {176, 150, 0, 176, 0}};
constexpr Match kCheered[] = {{145, 227, 49, 205, 0}, {145, 72, 49, 205, 0}, {205, 149.5, 77.5, 230, 0},
                              {463, 227, 49, 403, 0}, {463, 72, 49, 403, 0}, {403, 149.5, 77.5, 378, 0}};
constexpr Bracket kBrackets[] = {{"four", 120, 48, kFour},
                                 {"room", 110, 42, kRoom, "M419 150H464V354H330M121 558H66V354H200"},
                                 {"cheered", 0, 0, kCheered, "M230 150.5H378M304 150.5V178"},
                                 {"", 130, 48, kEight}};

// The bracket of a cup: lines, and plates for the clubs. Usually it is for eight clubs, on a dark background. The
// others have none: "four" clubs; "room", with a gap for a cup in the middle; and "cheered", which has only the lines.
void paintBracket(Canvas& canvas, const Picture& picture) {
  constexpr int kLine = 0x3F87A8;
  const double h = picture.height;
  const Bracket& bracket = *std::ranges::find_if(
      kBrackets, [&](const Bracket& known) { return known.name.empty() || picture.is(known.name); });
  if (bracket.name.empty()) canvas.fill(box(0, 0, picture.width, h, 14), kNight, .85);
  canvas.line(bracket.last, kLine, 2, .8);
  for (const Match& match : bracket.matches)
    for (const double side : {-1., 1.}) {
      const double y = h - match.y + side * match.apart;
      canvas.line(path("M", match.x, y, "H", match.nextX, "V", h - match.y + side * match.nextEdge), kLine, 2, .8);
      if (bracket.plate > 0)
        canvas.edged(box(match.x - bracket.plate / 2, y - bracket.height / 2, bracket.plate, bracket.height, 8),
                     canvas.down(y - bracket.height / 2, y + bracket.height / 2, {0x1D4E68, 0x102C3A}), 1.5, kLine);
    }
}

// A line from the left that turns down to the lower edge or, with "up", to the upper one.
void paintConnector(Canvas& canvas, const Picture& picture) {
  const double h = picture.height, from = picture.is("up") ? h - 2 : 2, to = picture.is("up") ? 0 : h;
  canvas.line(path("M", 0., from, "H", picture.width - 2., "V", to), picture.is("dim") ? 0x5F8598 : 0xFFD061, 3.5, 1,
              Ends::Flat);
}

// Two matches, one above the other. Each has a plate with places for its two clubs.
void paintFinals(Canvas& canvas, const Picture& picture) {
  const double w = picture.width;
  for (const double above : {50., -118.}) {
    const double y = picture.height / 2. - above;
    canvas.edged(box(10, y - 62, w - 20, 104, 14), canvas.down(y - 62, y + 42, {0x14394D, 0x081925}), 2, 0x3F87A8);
    for (const double x : {-152., 152.})
      canvas.edged(box(w / 2 + x - 70, y - 26, 140, 52, 8), canvas.down(y - 26, y + 26, {0x1D4E68, 0x102C3A}), 1.5,
                   0x3F87A8);
  }
}

// A golden frame around the current stage, with a caption.
void paintPresent(Canvas& canvas, const Picture& picture) {
  const double w = picture.width;
  canvas.line(box(6, 6, w - 12, picture.height - 14, 18), 0xFFD061, 6);
  canvas.edged(box(w / 2 - 52, 2, 104, 32, 16), canvas.down(2, 34, {0xF5AE2B, 0xC9700F}), 2);
  canvas.text(w / 2, 18, picture.caption, 20, {.bold = .05, .outline = kNight});
}

// A small plate at the upper end of a transparent picture or, with "below", at the lower end.
void paintLeg(Canvas& canvas, const Picture& picture) {
  const double y = picture.is("below") ? picture.height - 21. : 1;
  canvas.edged(box(1, y, picture.width - 2, 20, 10), 0x081925, 1, 0x3F87A8);
}

// A pale sheet for black texts. With "wheel" its middle row is lit.
void paintSheet(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const bool wheel = picture.is("wheel");
  canvas.edged(box(1.5, 1.5, w - 3, h - 3, std::min(8., h / 3)),
               wheel ? canvas.down(0, h, {{0, 0x7F9DAD}, {.5, 0xD6E6EE}, {1, 0x7F9DAD}})
                     : canvas.down(0, h, {dark(kPale.light, .12), dark(kPale.dark, .12)}));
  if (wheel)
    canvas.edged(box(8, h / 2 - 22, w - 16, 44, 8), canvas.down(h / 2 - 22, h / 2 + 22, {0xFFF4D6, 0xFFE2A0}), 1.5);
}

// A cup on a golden base, on which the game writes the winner's name. Until there is a winner, the base looks complete
// without a name. "name" is its distance from the middle. "blank": without the base.
void paintWinner(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, y = h / 2 + picture.amount("name");
  drawRays(canvas, w / 2, h * .4, w / 2, 14, 0xFFD98A, .6);
  drawSymbol(canvas, picture.value("symbol", "cup"), w / 2, y - w * .52, w * .8, "gold", 3.5);
  if (picture.is("blank")) return;
  canvas.edged(box(w * .28, y - 34, w * .44, 24, 5), canvas.down(y - 34, y - 10, {0xF5B52B, 0xB8700F}), 3);
  canvas.edged(path("M", 20, y - 20, "H", w - 20, "L", w - 4, y + 20, "H", 4, "Z"),
               canvas.down(y - 20, y + 20, {0xF5C14F, 0xCB8A22}), 3);
}

}  // namespace

bool paintCompetitionPanel(Canvas& canvas, const Picture& picture) {
  using Painter = void (*)(Canvas&, const Picture&);
  constexpr std::pair<std::string_view, Painter> kKinds[] = {
      {"contest", paintContest}, {"bracket", paintBracket}, {"connector", paintConnector}, {"leg", paintLeg},
      {"palesheet", paintSheet}, {"winner", paintWinner},   {"finals", paintFinals},       {"present", paintPresent}};
  const auto* kind = std::ranges::find_if(kKinds, [&](const auto& known) { return picture.is(known.first); });
  if (kind == std::end(kKinds)) return false;
  kind->second(canvas, picture);
  return true;
}

}  // namespace painter
