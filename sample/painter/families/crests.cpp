/*
 * Derives a club's colours, crest and shirt from its number, so nothing has to be stored for a
 * club. clubNumber first turns certain icon numbers into small ones, and clubColours then picks
 * the pair of colours that both crest and shirt use. drawCrest and drawShirt work in a square of
 * 100 x 100, which they move and scale to the wanted centre and size. Both clip their patterns to
 * the outline, so the pattern paths may reach beyond it.
 */
#include "sample/painter/families/crests.h"

#include <algorithm>

#include "sample/painter/drawing/shapes.h"
#include "sample/painter/picture.h"

namespace painter {
namespace {

constexpr Colour kInk = 0x071420;
// Here light is the main colour and dark the second one, whichever is brighter: the first club is
// red with white as its dark. Reordering the rows gives clubs other colours.
constexpr Tone kClubs[] = {{0xD8322C, 0xFFFFFF}, {0x1B57B8, 0xFFFFFF}, {0x0F8A4A, 0xFFFFFF}, {0xF5B21B, 0x1B2A3A},
                           {0x17202B, 0xF5C45A}, {0x7A1E3A, 0xF5C45A}, {0x38A9E0, 0xFFFFFF}, {0xF07A1E, 0x12324F},
                           {0x5B35A8, 0xFFFFFF}, {0xF4F6F8, 0x1B57B8}, {0x0E6F78, 0xFFD861}, {0xC02A6A, 0xFFFFFF}};
constexpr const char* kEmblems[] = {"ball", "star",   "bolt",  "crown", "tower",
                                    "peak", "anchor", "flame", "wave",  "wing"};
// The order must match the six results of the pattern choice in drawCrest, which are compared with
// these values.
enum Pattern { kPlain, kStripes, kHalf, kSash, kHead, kChevron };

// The twelve clubs that a manager can choose have two numbers. Returns the smaller one for their icon numbers, so that
// both show the same crest.
unsigned clubNumber(unsigned icon) {
  // The position counts: 20101 becomes 1, 20508 becomes 2 and 20404 becomes 12. Other numbers pass
  // through unchanged.
  static constexpr unsigned kIcons[] = {20101, 20508, 20402, 20318, 20506, 20317,
                                        20105, 20120, 20502, 20504, 20505, 20404};
  const auto found = std::find(std::begin(kIcons), std::end(kIcons), icon);
  return found == std::end(kIcons) ? icon : static_cast<unsigned>(found - kIcons) + 1;
}

std::string crestPattern(unsigned pattern) {
  switch (pattern) {
    case kStripes:
      return "M11.5 0H22.5V100H11.5ZM33.5 0H44.5V100H33.5ZM55.5 0H66.5V100H55.5ZM77.5 0H88.5V100H77.5Z";
    case kHalf:
      return "M50 0H100V100H50Z";
    case kSash:
      return "M0 20L0 -8L100 72V100Z";
    case kHead:
      return "M0 0H100V27H0Z";
    case kChevron:
      return "M0 72L50 40L100 72V100H0Z";
    default:
      return "";
  }
}

// The emblem paths have their centre at 50, 51. The offset keeps that point at 50, middle for any
// scale: with 1.12 and 51 it is -6 and -6.12. The ball has its own colours and ignores both scale
// and colour.
void drawEmblem(Canvas& canvas, const std::string& name, double middle, double scale, Colour colour) {
  if (name == "ball") {
    drawSymbol(canvas, "ball", 50, middle, 52, "pale", 0, kInk);
    return;
  }
  const auto placed = canvas.move(50 - 50 * scale, middle - 51 * scale, scale);
  for (const Part& part : shape("emblem-" + name)) {
    canvas.line(part.path, kInk, 3.5, .55);
    canvas.fill(part.path, canvas.down(22, 80, {lite(colour, .15), dark(colour, .12)}));
  }
}

}  // namespace

const Tone& clubColours(unsigned number) { return kClubs[choose(clubNumber(number), std::size(kClubs), 2)]; }

void drawCrest(Canvas& canvas, double x, double y, double size, unsigned icon) {
  const unsigned number = clubNumber(icon);
  // Each choice has its own last argument. If shape and pattern, both one of six, shared it, they
  // would always change together.
  const std::string& shape = outline("crest-" + std::to_string(choose(number, 6, 1)));
  // clubColours translates the number once more, which does no harm, as 1 to 12 are not icon
  // numbers.
  const Tone& club = clubColours(number);
  const unsigned pattern = choose(number, 6, 4);
  const Colour rim = club.dark == 0xF5C45A || choose(number, 3, 5) == 0 ? 0xF5C45A : kWhite;
  const auto inBox = canvas.move(x - size / 2, y - size / 2, size / 100);
  canvas.edged(shape, kInk, 5, kInk);
  canvas.fill(shape, canvas.down(0, 100, {lite(rim, .4), dark(rim, .28)}));
  // The same outline at .87 leaves 6.5 on each side, where the rim painted before stays visible.
  const auto inner = canvas.move(6.5, 6.5, .87);
  canvas.edged(shape, club.light, 3, kInk);
  {
    const auto inside = canvas.clip(shape);
    if (pattern != kPlain) canvas.fill(crestPattern(pattern), club.dark);
    canvas.fill("M0 0H100V100H0Z",
                canvas.down(0, 100, {{0, kWhite, .28}, {.45, kWhite, 0}, {.55, 0x04101A, 0}, {1, 0x04101A, .38}}));
  }
  // Emblem and pattern share the second colour, so a disc in the main colour must part them. A
  // head band ends at 27, above the emblem, which is also moved down to 56, and needs no disc.
  const bool split = pattern != kPlain && pattern != kHead;
  if (split) {  // a disc behind the emblem
    canvas.fill(disc(50, 51, 33), kInk);
    canvas.fill(disc(50, 51, 31), canvas.down(20, 82, {lite(club.light, .12), dark(club.light, .2)}));
  }
  drawEmblem(canvas, kEmblems[choose(number, 10, 3)], pattern == kHead ? 56 : 51, split ? 1 : 1.12, club.dark);
}

void drawShirt(Canvas& canvas, double x, double y, double size, unsigned number, bool away) {
  static const std::string kBody =
      "M33 9C40 18 60 18 67 9L80 13C90 17 96 30 98 44L81 51L76 43C75 60 75 78 77 94C60 98 40 98 23 94C25 78 25 60 24 "
      "43L19 51L2 44C4 30 10 17 20 13Z";
  const Tone& home = clubColours(number);
  // Away shirts swap the two colours, and below they take the last pattern, which colours only the
  // sleeves.
  const Tone club = away ? Tone{home.dark, home.light} : home;
  const auto inBox = canvas.move(x - size / 2, y - size / 2, size / 100);
  canvas.shadow(kBody, 2, 3, .3, 2);
  canvas.edged(kBody, canvas.down(8, 96, {lite(club.light, .16), club.light, dark(club.light, .2)}), 4.5);
  {
    const auto inside = canvas.clip(kBody);
    static constexpr const char* kPatterns[] = {
        "", "M28 0h8.5v100h-8.5ZM45.7 0h8.5v100h-8.5ZM63.5 0h8.5v100h-8.5Z", "M18 0H38L86 100H62Z",
        "M22 24H78V34H22ZM22 44H78V54H22ZM22 64H78V74H22ZM22 84H78V94H22Z", "M0 0H24V52H0ZM76 0H100V52H76Z"};
    canvas.fill(kPatterns[away ? 4 : choose(number, 5, 6)], club.dark);
    canvas.fill("M60 8H100V100H78C80 70 76 40 60 8Z", kNight, .2);
    canvas.line("M24 43C25 34 24 28 22 22M76 43C75 34 76 28 78 22M36 60C38 74 36 86 33 96M64 64C61 76 63 88 66 96",
                kNight, 1.8, .26);
    canvas.line("M4 36L20 43M96 36L80 43", club.dark, 4, .95);
    canvas.line("M20 13L33 9", kWhite, 3, .5);
  }
  // Neck and collar come after the clip has ended, so the collar line keeps its full width at the
  // edge.
  canvas.fill("M33 9C40 18 60 18 67 9C64 26 36 26 33 9Z", dark(club.light, .55));
  canvas.line("M33 9C36 24 64 24 67 9", club.dark, 4.5);
}

}  // namespace painter
