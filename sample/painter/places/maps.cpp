/*
 * Paints the parts of a map: a piece of land, a country's colours and a stop. Each function reads
 * the picture's state and turns it into colour or fading, and the land takes its outline from
 * coastOf(), called once for the coast and again for the smaller shapes inside it.
 */
#include "sample/painter/places/maps.h"

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"

namespace painter {
namespace {

constexpr int kChosenState = 2, kOffState = 3;

// Capes stand at equal angles, and only their distance varies. With a pick of 10 and a share of
// .97 it is .97 * .88, about .85 of the half width or half height. The pick depends on i and not
// on share, so smaller shares repeat the same coast further in.
std::string coastOf(const Picture& picture, double share) {
  constexpr unsigned kCapes = 22;
  const double x = picture.width / 2., y = picture.height / 2.;
  std::vector<Point> capes;
  for (unsigned i = 0; i < kCapes; ++i) {
    const Point way = around(0, 0, share * (.78 + picture.choose(20, i) / 100.), i * 360. / kCapes);
    capes.push_back({x + way.x * x, y + way.y * y});
  }
  return polygon(capes, 6);
}

}  // namespace

void paintLand(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const Tone tone = picture.state == kChosenState ? Tone{0xFFB648, 0xC9560F} : Tone{0x2F9A6B, 0x125040};
  if (picture.is("sea")) drawPlate(canvas, 0, 0, w, h, 18, {0x174A6B, 0x0A2238});
  const std::string coast = coastOf(picture, .97);
  canvas.line(coast, kIce, 9, .16);
  canvas.edged(coast, canvas.down(0, h, {tone.light, tone.dark}), 2.5);
  for (const double height : {.72, .46}) canvas.fill(coastOf(picture, height), kWhite, .06);
  canvas.text(w / 2, h / 2 + 42, picture.caption, 24, {.bold = .05, .outline = kNight});
}

void paintCountry(Canvas& canvas, const Picture& picture) {
  static constexpr const char* kColours[] = {"red", "silver", "blue", "gold", "green"};
  const double w = picture.width, h = picture.height, cloth = h - 24;
  drawPlate(canvas, 0, 0, w, h, 14);
  {
    // The card is already drawn, so only the colours on it fade.
    const auto faded = canvas.fade(picture.state == 1 ? 1 : picture.state == kOffState ? .25 : .7);
    const auto inside = canvas.clip(box(12, 12, w - 24, cloth, 8));
    for (unsigned i = 0; i < 3; ++i) {
      // The step is 1, 2 or 3, and neither it nor its double divides by 5, so the three colours
      // always differ. Number 7 steps by 2 and gives entries 2, 4 and 1: blue, green, silver.
      const Tone tone = tileTone(kColours[(picture.number + i * (1 + picture.number % 3)) % std::size(kColours)]);
      // Each band is drawn too large; the next one covers the excess and the clip cuts the last.
      canvas.fill(picture.number % 2 ? box(12 + i * (w - 24) / 3, 12, w, cloth) : box(12, 12 + i * cloth / 3, w, cloth),
                  canvas.down(0, h, {tone.light, tone.dark}));
    }
  }
}

// Half the width serves as centre and radius, so the picture should be square. Being off goes
// before being a boss for the colours, but not for the symbol: a boss that is off is a steel crown
// on a dark disc.
void paintStop(Canvas& canvas, const Picture& picture) {
  const double x = picture.width / 2.;
  const bool boss = picture.is("boss"), off = picture.state == kOffState;
  const Tone tone = tileTone(off ? "dark" : boss ? "red" : picture.state == kChosenState ? "orange" : "blue");
  canvas.edged(disc(x, x, x - 3), canvas.radial(x, x, x, {tone.light, tone.dark}), 3);
  canvas.line(disc(x, x, x - 6), kIce, 2, off ? .3 : .9);
  drawSymbol(canvas,
             boss  ? "crown"
             : off ? "lock"
                   : "shield",
             x, x, x * 1.1,
             off    ? "steel"
             : boss ? "gold"
                    : "pale",
             4);
}

}  // namespace painter
