/*
 * Paints emblems for places, trophies, results, levels, titles and honours. paintBadge() is the
 * entry: it tests the marks of the Picture in a fixed order and hands over to one painter. The
 * painters keep no state and draw from back to front, so later shapes cover earlier ones. Where a
 * metal shows a rank, placeTone() turns the number into a tile tone and metalOf() turns that into
 * a palette for drawSymbol().
 */
#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/guess.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

constexpr const char* kPlaces[] = {"gold", "silver", "bronze"};

// The test for at least 1 comes before the subtraction, since place is unsigned and 0 - 1 would
// wrap to a huge index. 2 gives "silver"; 0 and 4 both give "steel".
std::string placeTone(unsigned place) { return place >= 1 && place <= 3 ? kPlaces[place - 1] : "steel"; }

// Returns the palette of drawSymbol() for a colour of tileTone(): silver is called "steel" there.
std::string metalOf(const std::string& tone) { return tone == "silver" ? "steel" : tone; }

void drawMetalSymbol(Canvas& canvas, std::string_view symbol, double x, double y, double size, unsigned place) {
  drawSymbol(canvas, symbol, x, y, size, metalOf(placeTone(place)), 4);
}

void paintPlace(Canvas& canvas, const Picture& picture) {  // a medal with the place as a number
  const double size = std::min(picture.width, picture.height), x = picture.width / 2., y = picture.height / 2.;
  const Tone tone = tileTone(placeTone(picture.number));
  canvas.edged(regular(x, y, size * .47, 6, size * .1), canvas.down(0, picture.height, {lite(tone.light), tone.dark}),
               size * .05);
  canvas.line(regular(x, y, size * .39, 6, size * .08), kWhite, size * .035, .6);
  // paintBadge() sends only numbers below 100 here, so two sizes are enough: one digit or two.
  canvas.text(x, y, std::to_string(picture.number), size * (picture.number > 9 ? .42 : .54),
              {.bold = .07, .outline = static_cast<int>(dark(tone.dark, .6))});
}

void paintTrophy(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const bool won = picture.state != 2;
  if (won) drawRays(canvas, w / 2, h / 2, std::min(w, h) / 2, 14, 0xFFD98A, .45);
  // The first match decides: state 2 is grey whatever else is set. With "stars", 1 gives bronze, 0
  // and 2 give steel, and from 3 on the "tone" of the picture counts, or gold without one.
  const std::string palette = !won                                        ? "grey"
                              : picture.is("stars") && picture.number < 3 ? (picture.number == 1 ? "bronze" : "steel")
                                                                          : metalOf(picture.value("tone", "gold"));
  drawSymbol(canvas, picture.value("symbol", "cup"), w / 2, h * .47, std::min(w, h) * .84, palette, 3.5);
  if (picture.is("stars")) drawStars(canvas, w / 2, h * .93, static_cast<int>(std::min(picture.number, 5u)), h * .1, 2);
}

// Result of a competition: a cup, or a plaque with the place.
void paintResult(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  drawRays(canvas, w / 2, h / 2, h / 2, 16, 0xFFD98A, .5);
  // 0 also ends here and gets a steel cup, as placeTone() knows no metal for it.
  if (picture.number <= 3) return drawMetalSymbol(canvas, "cup", w / 2, h / 2, h * .84, picture.number);
  // The 2 only selects the metal (silver, hence "steel"); the real place is written on the disc
  // below.
  drawMetalSymbol(canvas, "shield", w / 2, h / 2, h * .84, 2);
  canvas.fill(disc(w / 2, h * .48, h * .2), 0x3C6075);
  canvas.text(w / 2, h * .48, std::to_string(picture.number), h * .28, {.bold = .06, .outline = kNight});
}

// A cup over its name, in the metal of its number. "starred" leaves room on the plate for the star that the game puts
// there.
void paintLevelCup(Canvas& canvas, const Picture& picture) {
  const bool starred = picture.is("starred");
  // The cup, the rays, the plate and the caption all hang on x, so they move left together.
  const double w = picture.width, h = picture.height, x = starred ? w / 2 - 13 : w / 2;
  drawRays(canvas, x, h * .42, h * .42, 16, 0xFFD98A, .5);
  drawSymbol(canvas, "cup", x, h * .4, h * .66, metalOf(picture.value("tone", placeTone(picture.number))), 4);
  canvas.edged(box(x - w * .3, h * .7, w * .6, h * .205, 10), canvas.down(h * .7, h * .9, {0x2A5E7A, kNight}), 3);
  canvas.text(x, h * (starred ? .747 : .775), picture.caption,
              Canvas::fitted(picture.caption, h * (starred ? .09 : .12), w * .48), {.bold = .05, .outline = kNight});
}

void paintTitled(Canvas& canvas, const Picture& picture) {  // an emblem and a word
  const double w = picture.width, h = picture.height;
  const Tone& tone = kStars[std::clamp(1 + picture.number / 2, 1u, 8u)];
  // The plate starts at the centre of the emblem, which is painted afterwards and hides that end.
  // With w 200 and h 40 it runs from 20 to 198.
  const std::string plate = box(h * .5, h * .14, w - h * .5 - 2, h * .72, h * .3);
  canvas.edged(plate, canvas.across(0, w, {mix(tone.light, tone.dark, .5), dark(tone.dark, .5)}));
  canvas.edged(regular(h * .5, h / 2, h * .47, 6, 4), canvas.down(0, h, {lite(tone.light), tone.dark}), 2.5);
  drawSymbol(canvas, picture.value("symbol", "star"), h * .5, h / 2, h * .56, "pale", 4, dark(tone.dark, .6));
  // The word is centred between h, where the emblem has ended, and w. The picture must be wider
  // than h + 8, or no width is left for it.
  canvas.text((h + w) / 2, h / 2, picture.caption, Canvas::fitted(picture.caption, h * .5, w - h - 8),
              {.bold = .05, .outline = static_cast<int>(dark(tone.dark, .6))});
}

void paintMedal(Canvas& canvas, const Picture& picture) {  // an honour: a symbol on a disc with a golden rim
  const double size = std::min(picture.width, picture.height), x = picture.width / 2., y = picture.height / 2.;
  const std::string colour = picture.value("tone");
  const Tone tone = colour.empty() ? kStars[2 + picture.choose(6, 71)] : tileTone(colour);
  canvas.edged(star(x, y, size * .48, .86, 14, size * .02), canvas.down(0, picture.height, {0xFFE9A6, 0xC9852A}),
               size * .035);
  canvas.edged(disc(x, y, size * .34), canvas.radial(x, y - size * .08, size * .4, {tone.light, tone.dark}),
               size * .03);
  static constexpr const char* kSymbols[] = {"cup",  "ball", "star",  "crown",  "shield", "fire",
                                             "bolt", "boot", "glove", "target", "arena"};
  const std::string named = picture.value("symbol");
  drawSymbol(canvas, named.empty() ? kSymbols[picture.choose(std::size(kSymbols), 72)] : named, x, y, size * .44,
             "pale", 4, dark(tone.dark, .6));
}

}  // namespace

// The order matters if a picture has several marks. A "place" of 100 or more is not drawn as a
// number but goes on through the other tests, down to the medal if none fits.
void paintBadge(Canvas& canvas, const Picture& picture) {
  if (picture.is("place") && picture.number < 100) return paintPlace(canvas, picture);
  if (picture.is("trophy")) return paintTrophy(canvas, picture);
  if (picture.is("result")) return paintResult(canvas, picture);
  if (picture.is("level")) return paintLevelCup(canvas, picture);
  if (picture.is("titled")) return paintTitled(canvas, picture);
  paintMedal(canvas, picture);
}

}  // namespace painter
