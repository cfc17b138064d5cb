/*
 * Paints the park from back to front: grass, water, paths, skyline, small places, trees, then
 * lanterns and fans. drawLand() sets the order and calls the functions that add the layers, most
 * of them at fixed coordinates. Smoothed paths leave their points in one shared list, which keeps
 * trees off them and gives the fans places to stand, so tracing has to come before both.
 */
#include <algorithm>
#include <cmath>

#include "sample/painter/picture.h"
#include "sample/painter/places/town.h"

// The park around the club's houses, 640 x 1386. It leaves room where the game puts the houses.
namespace painter::town {
namespace {

struct Clearing {
  double x, y, rx, ry;
  // The distance is measured in radii from the middle: below 1 is inside, and the rim itself is
  // outside. Both radii are divisors, so neither may be 0.
  bool holds(Point p) const { return std::hypot((p.x - x) / rx, (p.y - y) / ry) < 1; }
};

constexpr double kHorizon = 150;
constexpr Clearing kRing{355, 680, 190, 113}, kLake{545, 252, 112, 50}, kPond{590, 1225, 84, 52},
    kSquare{250, 522, 46, 24};
constexpr Point kPractice{62, 668}, kCarPark{70, 1010};
// The practice field and the car park are listed too, so isFree() keeps trees off them as it does
// off the houses.
constexpr Point kPlots[] = {{394, 414},  {555, 489},  {79, 470},   {142, 268}, {133, 872}, {315, 970},
                            {534, 1025}, {175, 1146}, {360, 1248}, kPractice,  kCarPark};

using Way = std::vector<Point>;
// Smoothing keeps the ends of a road but cuts its inner corners. The road starting at (300, 1066)
// therefore begins about 8 beside the middle of the third road, which is wide enough to cover the
// difference.
const Way kRoads[] = {{{330, 140}, {316, 270}, {246, 350}, {232, 440}, {262, 585}},
                      {{430, 780}, {446, 900}, {418, 1040}, {440, 1130}, {506, 1220}, {490, 1400}},
                      {{420, 1060}, {300, 1066}, {200, 1010}, {170, 960}, {250, 880}, {270, 778}},
                      {{530, 722}, {590, 800}, {660, 820}},
                      {{300, 1066}, {300, 1160}, {220, 1250}, {60, 1270}, {-20, 1320}}};
const Way kFootpaths[] = {{{236, 420}, {190, 500}, {110, 490}},
                          {{240, 460}, {320, 470}, {360, 436}},
                          {{270, 322}, {210, 310}, {170, 286}},
                          {{490, 598}, {490, 540}, {520, 510}},
                          {{316, 250}, {400, 300}, {480, 330}, {650, 330}},
                          {{170, 690}, {130, 700}, {90, 680}},
                          {{424, 1066}, {470, 1070}, {500, 1046}},
                          {{200, 1010}, {150, 1030}, {100, 1016}}};

// Rounds the corners of a path, and returns its points close to each other.
Way smooth(Way way) {
  // A pass turns n points into 2n, so 3 points end as 24. The longest gap at least halves each
  // time: 180 becomes 22.5 or less, close enough for isFree(), which tests points and not lines.
  // The path must not be empty, since its first and last points are kept.
  for (int pass = 0; pass < 3; ++pass) {
    Way cut{way.front()};
    for (size_t i = 0; i + 1 < way.size(); ++i)
      for (const double t : {.25, .75})
        cut.push_back({std::lerp(way[i].x, way[i + 1].x, t), std::lerp(way[i].y, way[i + 1].y, t)});
    cut.push_back(way.back());
    way = cut;
  }
  return way;
}

// Each path begins with its own M, so several results can be joined into one string without a line
// between them.
std::string trace(const Way& way, Way& taken) {
  std::string data;
  for (const Point& p : smooth(way)) {
    data += path(data.empty() ? "M" : "L", p.x, p.y);
    taken.push_back(p);
  }
  return data;
}

void drawSkyline(Canvas& canvas, double w) {
  canvas.fill(box(0, 0, w, kHorizon), canvas.down(0, kHorizon, {0x0A1B38, 0x27467E, 0xE8905A}));
  std::string lights;
  for (unsigned i = 0; i * 24. < w; ++i) {
    const double top = kHorizon - 14 - choose(i, 44, 1);
    canvas.fill(box(i * 24., top, 21, kHorizon - top), i % 2 ? 0x16304E : 0x1D3C5E);
    // Two windows to a row, j / 2 being the row in whole numbers. A tower with its top at 106 has
    // rows at 111, 119, 127, 135 and 143; the next would pass the limit of 144.
    for (unsigned j = 0; top + 5 + j / 2 * 8 < kHorizon - 6; ++j)
      if (choose(i * 31 + j, 3, 2)) lights += box(i * 24. + 4 + j % 2 * 8, top + 5 + j / 2 * 8, 4, 3);
  }
  canvas.fill(lights, kLamp, .75);
}

void drawWater(Canvas& canvas, const Clearing& c) {
  const auto shore = [&](double more) {
    return oval(c.x, c.y, c.rx * .85 + more, c.ry * .8 + more) +
           oval(c.x + c.rx * .45, c.y - c.ry * .3, c.rx * .7 + more, c.ry * .7 + more) +
           oval(c.x - c.rx * .45, c.y + c.ry * .2, c.rx * .5 + more, c.ry * .5 + more);
  };
  canvas.fill(shore(5), 0xB9B08A);
  canvas.fill(shore(0), canvas.down(c.y - c.ry, c.y + c.ry, {0x1B5A8C, 0x3FA6CC}));
  for (unsigned i = 0; i < 9; ++i)
    canvas.line(
        path("M", c.x - c.rx * .6 + choose(i, 120, 3), c.y - c.ry * .55 + i * c.ry * .13, "h", 10 + choose(i, 14, 4)),
        kIce, 1.3, .4);
  canvas.edged(path("M", c.x - 30, c.y, "h26l-5 6h-16ZM", c.x - 17, c.y - 2, "v-22l13 22Z"), kWhite, 1, kDusk);
}

void drawFountain(Canvas& canvas) {
  const auto moved = canvas.move(kSquare.x, kSquare.y);
  canvas.edged(oval(0, 0, kSquare.rx, kSquare.ry), 0x3E5663, 5, kPaving);
  canvas.edged(oval(0, -1, 24, 12), 0x4DC0EE, 4, kStone);
  canvas.line("M0 -2v-22M0 -14q-9 -16 -14 10M0 -14q9 -16 14 10", 0xE0F6FF, 2, .9);
}

void drawCarPark(Canvas& canvas) {
  const auto moved = canvas.move(kCarPark.x, kCarPark.y);
  canvas.edged(slab(-30, -42, 60, 84, 0, 6), 0x3E5663, 3, kPaving);
  const Colour paints[] = {0xE9433A, kWhite, 0x2F8FE0, 0xFFD55E};
  // Two columns of six bays: i = 8 gives u = 7 and v = -38 + 2 * 13 = -12.
  for (unsigned i = 0; i < 12; ++i) {
    const double u = i < 6 ? -27 : 7, v = -38 + i % 6 * 13.;
    canvas.line(slab(u, v - 2, 20, 0), kWhite, .8, .6);
    if (choose(i, 4, 5)) drawCar(canvas, u + 2, v + 1, paints[choose(i, 4, 6)]);
  }
}

// All three tests lie 8 lower than the thing they protect, so more room stays free below it than
// above. For kSquare the oval grows by 30 but moves down 8: 22 free above, 38 below. A plot blocks
// a diamond: 61 to the side uses half of it, so a point there is free again from 36 above or below
// its middle.
bool isFree(Point p, const Way& ways) {
  for (const Clearing& c : {kRing, kLake, kPond, kSquare})
    if (Clearing{c.x, c.y + 8, c.rx + 22, c.ry + 30}.holds(p)) return false;
  for (const Point& plot : kPlots)
    if (std::abs(p.x - plot.x) / 122 + std::abs(p.y - plot.y - 8) / 72 < 1) return false;
  return std::ranges::none_of(ways, [&](Point on) { return std::hypot(on.x - p.x, on.y - p.y + 8) < 28; });
}

void drawWoods(Canvas& canvas, double w, double h, const Way& ways) {
  const Colour leaves[] = {0x3FAE5F, 0x2E9A62, 0x5CBB55, 0x2A8A6A, 0x3FAE5F,
                           0x2E9A62, 0x5CBB55, 0xF29BB8, 0x2A8A6A, 0xF2B04A};
  std::string flowers[2];
  unsigned n = 0;
  // Rows run down the picture, so lower trees cover those behind them; the shift of less than 12
  // is smaller than the 23 between rows and keeps that order. n also counts places that are
  // skipped, so a moved path leaves the trees elsewhere as they were.
  for (double y = kHorizon + 10; y < h + 30; y += 23)
    for (double x = 0; x < w + 20; x += 29, ++n) {
      const Point p{x + choose(n, 22, 1) - 11, y + choose(n, 12, 2)};
      if (!isFree(p, ways)) continue;
      // The top and bottom edges are always wooded; between them two waves make groves and
      // meadows. At x = 116, y = 252 the sum is about -.05 - .92, so this is meadow, where one
      // pick in ten gives a tree instead of eight.
      const bool wooded = y < kHorizon + 45 || y > h - 110 || std::sin(x / 53 + 1) + std::cos(y / 71) > -.1;
      if (choose(n, 10, 3) < (wooded ? 8u : 1u))
        drawTree(canvas, p, 15 + choose(n, 9, 4), leaves[choose(n, std::size(leaves), 5)]);
      else if (!wooded && n % 2)
        flowers[n / 2 % 2] += disc(p.x, p.y, 1.6) + disc(p.x + 6, p.y - 2, 1.4) + disc(p.x + 3, p.y + 3, 1.4);
    }
  canvas.fill(flowers[0], 0xFFE9A6, .8);
  canvas.fill(flowers[1], 0xFFB8D8, .8);
}

}  // namespace

void drawLand(Canvas& canvas, double w, double h) {
  canvas.fill(box(0, 0, w, h), canvas.down(kHorizon, h, {0x17573C, 0x277C49, 0x22744A, 0x15513A}));
  // Starting at -w / 2 brings the right end of the first slanted stripe to y = 0, so the top right
  // corner is striped too.
  for (double y = -w / 2; y < h; y += 64)
    canvas.fill(polygon({{0, y}, {w, y + w / 2}, {w, y + w / 2 + 32}, {0, y + 32}}), kWhite, .025);
  canvas.fill(disc(kRing.x, kRing.y, 360),
              canvas.radial(kRing.x, kRing.y, 360, {{0, 0xD8FFB0, .35}, {1, 0xD8FFB0, 0}}));
  drawWater(canvas, kLake);
  drawWater(canvas, kPond);

  Way taken;
  std::string roads = oval(kRing.x, kRing.y, kRing.rx - 6, kRing.ry - 4), footpaths;
  for (const Way& way : kFootpaths) footpaths += trace(way, taken);
  for (const Way& way : kRoads) roads += trace(way, taken);
  // Footpaths go first so that roads cover their ends. The same road string is drawn three times,
  // ever narrower: 29 under 22 leaves a kerb of 3.5 on each side.
  canvas.line(footpaths, 0xC9BE98, 10);
  canvas.line(roads, kPaving, 29);
  canvas.line(roads, 0x3E5663, 22);
  canvas.line(roads, 0xFFE9A6, 1.2, .55);
  // This follows the roads because the first one starts at y = 140, above the horizon, and the sky
  // has to cover that end.
  drawSkyline(canvas, w);
  drawFountain(canvas);
  drawCarPark(canvas);
  {
    const auto moved = canvas.move(kPractice.x, kPractice.y, .85);
    drawHouse(canvas, "field", 1);
  }
  drawWoods(canvas, w, h, taken);
  for (const Way& road : kRoads) {
    const Way points = smooth(road);
    // Adding 4 to i, rather than taking it from the unsigned size, cannot wrap around on a short
    // path. A road of 3 points has 24 after smoothing and gets lanterns at 8 and 18.
    for (size_t i = 8; i + 4 < points.size(); i += 10) drawLantern(canvas, {points[i].x + 17, points[i].y + 8});
  }
  for (unsigned i = 0; i < 46; ++i) {  // fans on the paths
    const Point p = taken[choose(i, static_cast<unsigned>(taken.size()), 7)];
    canvas.line(path("M", p.x + 3, p.y, "v-5"), i % 3 ? (i % 2 ? 0x4DB5F5 : kWhite) : kOrange, 3.6);
    canvas.fill(disc(p.x + 3, p.y - 9, 2), 0xF7CFA8);
  }
}

}  // namespace painter::town
