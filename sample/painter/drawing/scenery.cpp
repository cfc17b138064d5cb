/*
 * Paints backgrounds: a stadium, a pitch seen from above, plain grounds, and rooms with furniture.
 * Each function works from the back to the front and covers what it drew before, so the order of
 * the calls is part of the picture. The stadium has many fixed measures relative to its horizon,
 * and the stand, its gangway and the rows of spectators have to agree on them. drawRoom reuses the
 * whole stadium as the view from its window. Groups on the canvas end with their scope, which is
 * why some steps have a block of their own.
 */
#include "sample/painter/drawing/scenery.h"

#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/families/boards.h"
#include "sample/painter/families/crests.h"
#include "sample/painter/picture.h"

namespace painter {
namespace {

void drawLamps(Canvas& canvas, double x, double y) {  // floodlights with their glow
  canvas.fill(
      disc(x, y, 170),
      canvas.radial(x, y, 170, {{0, 0xE9FAFF, .75}, {.12, 0xA8E4FA, .42}, {.45, 0x5CB9DC, .14}, {1, 0x5CB9DC, 0}}));
  canvas.fill(path("M", x - 3, y, "L", x - 7, y + 170, "H", x + 7, "L", x + 3, y, "Z"), 0x0B2434);
  canvas.fill(box(x - 40.5, y - 18, 81, 36, 5), 0x0B2434);
  // Two rows of five discs, 15 apart, in one path: x goes from -30 to 30 and y is -7.5 or 7.5
  // around the middle of the box.
  std::string lamps;
  for (int row = 0; row < 2; ++row)
    for (int i = 0; i < 5; ++i) lamps += disc(x + (i - 2) * 15, y + row * 15 - 7.5, 6.2);
  canvas.fill(lamps, 0xF4FCFF);
}

// Draws spectators as dots, in rows that follow the stand, on those seats for which "sits" returns true.
template <class F>
void drawSpectators(Canvas& canvas, double w, double horizon, double opacity, F&& sits) {
  static constexpr Colour kCoats[] = {0xF2F7FA, 0xFFA53A, 0x4FA9DC, 0x2C6E8C, 0x225872, 0x1D4C63, 0xE9574A};
  // One path for each coat colour, so that the crowd needs seven fills instead of one per
  // spectator.
  std::string dots[std::size(kCoats)];
  // Counts empty seats too. A seat therefore keeps its number and coat whatever "sits" returns,
  // and drawCrowd and drawFans agree on them if they get the same width.
  unsigned seat = 0;
  for (int row = 0; row < 15; ++row) {
    if (row == 7) continue;  // the gangway between the tiers
    // Seats are 9 apart, and odd rows are shifted by half of that.
    for (double x = row % 2 * 4.5; x < w; x += 9) {
      // t runs from -1 to 1 across the picture. The row sinks by 28.5 in the middle, about like
      // the edge of the stand in drawStadium. The skipped row 7 would be 106.9 above the horizon
      // at the sides, within the gangway painted there from 112 to 100.
      const double t = 2 * x / w - 1, y = horizon - 172 + 28.5 * (1 - t * t) + row * 9.3;
      ++seat;
      if (y < horizon - 8 && sits(seat, x, y))
        dots[choose(seat, std::size(kCoats), 51)] += path("M", x - 2.6, y + 5, "a2.6 2.6 0 1 1 5.2 0v3h-5.2z");
    }
  }
  for (size_t i = 0; i < std::size(kCoats); ++i) canvas.fill(dots[i], kCoats[i], opacity);
}

void drawCrowd(Canvas& canvas, double w, double horizon) {
  // Salt 50 decides who sits and 51 the coat, so the two are independent. One of seven values
  // leaves the seat empty.
  drawSpectators(canvas, w, horizon, .55, [](unsigned seat, double, double) { return choose(seat, 7, 50) != 0; });
}

void drawGarlands(Canvas& canvas, double w, double y) {
  static constexpr Colour kLights[] = {0xFFD061, 0xFF6A55, 0xFFF3B0};
  for (double x = 0; x < w; x += w / 4)
    canvas.line(path("M", x, y, "Q", x + w / 8, y + 46, x + w / 4, y), 0x3A1D04, 2, .8);
  for (int i = 0; i < 33; ++i) {
    // Eight lamps per string on four strings; the last, i = 32, ends the row at x = w.
    const double part = i % 8 / 8., x = w * i / 32;
    // The height of the curve above, so that the lamps hang on the string. At its middle, part =
    // .5, this is 23, half the 46 of the control point.
    const double sag = 46 * 2 * part * (1 - part);
    canvas.fill(disc(x, y + sag + 3, 9), kLights[i % 3], .25);
    canvas.fill(disc(x, y + sag + 3, 4), kLights[i % 3]);
  }
}

void drawFurniture(Canvas& canvas, std::string_view kind, int place, double x, double y, double w, double h) {
  canvas.edged(box(x, y, w, h, w * .08), canvas.down(y, y + h, {0x3A6C84, 0x153A4C}), 3, kDusk);
  if (kind == "lockers") {
    canvas.fill(box(x + w * .1, y + h * .08, w * .8, h * .84, 4), 0x06131D, .62);
    drawShirt(canvas, x + w / 2, y + h * .33, w * .7, place % 2 ? 8 : 40);
    return;
  }
  // The board between the two shelves. An unknown kind gets the cups and books of kShelves.
  canvas.line(path("M", x, y + h * .5, "h", w), kDusk, 4);
  static constexpr const char* kShelves[] = {"cup", "medal", "book", "ball"};
  static constexpr const char* kWeights[] = {"train", "ball", "drink", "train"};
  static constexpr const char* kMedicine[] = {"cross", "drink", "heart", "book"};
  const auto& things = kind == "weights" ? kWeights : kind == "medicine" ? kMedicine : kShelves;
  const char* tone = kind == "weights" ? "orange" : kind == "medicine" ? "pale" : "gold";
  drawSymbol(canvas, things[place % 4], x + w / 2, y + h * .26, w * .46, tone, 4);
  // Two entries further on, so that the shelves differ: place 0 has the cup above and the book
  // below. The lists need four entries each.
  drawSymbol(canvas, things[(place + 2) % 4], x + w / 2, y + h * .74, w * .42, "steel", 4);
}

void drawFurnishedFloor(Canvas& canvas, double w, double h, double floor, double tall, std::string_view furniture) {
  // Six pieces share the width: each takes 88% of its sixth, with 6% free on both sides, and
  // stands on the line of the floor.
  for (int i = 0; i < 6; ++i) drawFurniture(canvas, furniture, i, w / 6 * (i + .06), floor - tall, w / 6 * .88, tall);
  canvas.fill(box(0, floor, w, h - floor), canvas.down(floor, h, {0x174258, 0x081C28}));
  canvas.line(path("M0", floor, "H", w), kDusk, w * .012);
  {
    // The outer joints end far outside the picture, the last at 3.74 * w, and are cut off here.
    const auto inside = canvas.clip(box(0, floor, w, h - floor));
    std::string boards;
    // The joints are .12 * w apart at the wall and three times as far at the front, which gives
    // the floor its depth.
    for (int i = -9; i < 10; ++i) boards += path("M", w * (.5 + i * .12), floor, "L", w * (.5 + i * .36), h);
    canvas.line(boards, 0x8FD4F0, w / 400, .14);
    canvas.fill(oval(w / 2, floor + h * .12, w * .6, h * .09), 0xBFEFFF, .1);
  }
}

}  // namespace

void drawFans(Canvas& canvas, double w, double horizon, double left, double right) {
  constexpr double kWall = 26;  // in front of the wall there are no fans
  // Uses the salt of drawCrowd. Over the same stand, values 1 and 2 repaint a spectator in the
  // same coat but more opaque, and value 0 fills a seat that was empty.
  drawSpectators(canvas, w, horizon, .9, [&](unsigned seat, double x, double y) {
    return x >= left && x < right && y < horizon - kWall && choose(seat, 7, 50) < 3;
  });
}

void drawBunting(Canvas& canvas, double w) {
  static constexpr Colour kCloths[] = {0x3FA6EC, 0xFFA53A, 0xE6F4FA, 0x43C463};
  constexpr double kTop = 36, kSag = 16, kReach = 420;
  constexpr int kPennants = 8;  // per string
  for (const double x : {0., w})
    canvas.fill(path("M", x, 0., "L", w / 2, kReach, "L", x > 0 ? 0 : w, kReach * .7, "Z"),
                canvas.radial(x, 0, kReach, {{0, 0xA8E4FA, .3}, {1, 0xA8E4FA, 0}}));
  // Lasts until the end of the function and fades strings and pennants together, but not the beams
  // of light above.
  const auto faded = canvas.fade(.8);
  for (const double left : {0., w / 2}) {
    // A curve of this kind sinks half as far as its control point, so 2 * kSag gives a sag of
    // kSag.
    canvas.line(path("M", left, kTop, "q", w / 4, 2 * kSag, w / 2, 0.), kMist, 2);
    for (int i = 0; i < kPennants; ++i) {
      const double part = (i + .5) / kPennants;
      // The height follows the string: 16 at part = .5, and 3.75 for the first pennant at .0625,
      // which also turns by about 9.6 degrees. The group ends with each pass of the loop;
      // otherwise every pennant would be moved along with the ones before it.
      const auto hung = canvas.move(left + part * w / 2, kTop + 4 * kSag * part * (1 - part), 1, 22 * (.5 - part));
      canvas.edged("M-14 0H14L0 30Z", kCloths[i % std::size(kCloths)], 1.5);
    }
  }
}

void drawFloodlights(Canvas& canvas, double w, double y) {
  for (const double place : {.13, .87}) drawLamps(canvas, w * place, y);
  drawGarlands(canvas, w, y + 30);
}

void drawStadium(Canvas& canvas, double w, double h, double horizon, Season season) {
  // Gala has both snow and garlands, Winter only snow, Festival only garlands.
  const bool white = season == Season::Winter || season == Season::Gala;
  const Stops usual{0x071827, 0x0F3A55, 0x2C86A6}, red{0x1A0D1E, 0x5A1F2E, 0xC0553A};
  canvas.fill(box(0, 0, w, horizon), canvas.down(0, horizon, season == Season::Festival ? red : usual));
  drawLamps(canvas, w * .13, horizon - 330);
  drawLamps(canvas, w * .87, horizon - 330);
  canvas.fill(path("M0", horizon - 196, "C", w * .3, horizon - 150, w * .7, horizon - 150, w, horizon - 196, "V",
                   horizon, "H0Z"),
              canvas.down(horizon - 190, horizon, {0x0D2C40, 0x174B65}));
  drawCrowd(canvas, w, horizon);
  // The gangway, over the row that drawSpectators leaves out; move both together.
  canvas.fill(path("M0", horizon - 112, "C", w * .3, horizon - 80, w * .7, horizon - 80, w, horizon - 112, "V",
                   horizon - 100, "C", w * .7, horizon - 68, w * .3, horizon - 68, 0., horizon - 100, "Z"),
              0x0A2333);
  canvas.fill(box(0, horizon - 16, w, 16), 0x0A2333);
  canvas.line(path("M0", horizon - 15, "H", w), 0xFFA53A, 2, .8);
  if (white) {
    canvas.line(path("M0", horizon - 198, "C", w * .3, horizon - 152, w * .7, horizon - 152, w, horizon - 198),
                0xEAF7FF, 9, .95);
    drawSnow(canvas, 0, horizon - 16, w);
  }
  if (season == Season::Gala || season == Season::Festival) drawGarlands(canvas, w, horizon - 250);
  // Grass, with bands that get wider towards the viewer.
  canvas.fill(
      box(0, horizon, w, h - horizon),
      canvas.down(horizon, h, white ? Stops{0xBFDDE2, 0x6FA79A, 0x2E6A55} : Stops{0x2F9A55, 0x1A7040, 0x0B4426}));
  // The step uses the old band: the first is 14 high, the second starts 30.8 further down and is
  // 18.2 high. min() cuts the last one at the lower edge.
  for (double y = horizon, band = 14; y < h; y += band * 2.2, band *= 1.3)
    canvas.fill(box(0, y, w, std::min(band, h - y)), 0x06301A, white ? .12 : .26);
  canvas.fill(box(0, horizon, w, h - horizon),
              canvas.radial(w / 2, horizon + (h - horizon) * .36, w * .66,
                            {{0, 0xB9FFD2, .24}, {.5, 0x04130A, 0}, {1, 0x04130A, .58}}));
}

void drawPitch(Canvas& canvas, double w, double h, double middle, double half, bool lines) {
  canvas.fill(box(0, 0, w, h), canvas.down(0, h, {0x207B45, 0x196A3B, 0x12512D}));
  const double band = half / 5;
  for (int i = -6; i < 8; i += 2) {
    // Bands are as high as the gaps between them, and the one for i = 0 is centred on the middle
    // line. With half = 500 it reaches from -50 to 50 and the next from 150 to 250.
    const double top = std::max(0., middle + (i - .5) * band), low = std::min(h, middle + (i + .5) * band);
    // A band outside the picture would have a negative height after the clamping.
    if (low > top) canvas.fill(box(0, top, w, low - top), 0x06301A, .32);
  }
  if (lines) {
    const double x = w / 2;
    // All lines go into one path, so that the half-transparent colour doesn't get stronger where
    // they cross.
    std::string marks =
        box(20, middle - half, w - 40, 2 * half, 2) + path("M20", middle, "H", w - 20) + disc(x, middle, 80);
    for (const double side : {-1., 1.}) {
      // "in" points from the goal line into the field: 1 at the upper goal, -1 at the lower one.
      // It mirrors the areas and the arc.
      const double goal = middle + side * half, in = -side;
      marks += path("M", x - 150, goal, "v", 104 * in, "h300v", -104 * in, "M", x - 66, goal, "v", 22 * in, "h132v",
                    -22 * in, "M", x - 48, goal + 104 * in, "c18", 26 * in, 78., 26 * in, "96 0");
    }
    canvas.line(marks, 0xE9FFF0, 3, .42, Ends::Flat);
    canvas.fill(disc(x, middle, 5), 0xE9FFF0, .42);
  }
  canvas.fill(box(0, 0, w, h), canvas.radial(w / 2, middle - half * .25, half * 1.5,
                                             {{0, 0xC8FFD9, .17}, {.5, 0x04130A, 0}, {1, 0x04130A, .55}}));
}

void drawGround(Canvas& canvas, double w, double h, std::string_view name) {
  struct Ground {
    std::string_view name;
    Colour top, middle, low;
  };
  static constexpr Ground kGrounds[] = {
      {"club", 0x174860, 0x0E2C3D, 0x081A26},     {"honour", 0x6B4E1E, 0x33260F, 0x140E06},
      {"training", 0x1B6A4C, 0x0E3A2B, 0x061C15}, {"vip", 0x4B3786, 0x251B47, 0x0F0B20},
      {"events", 0x7C2A33, 0x3B151C, 0x17080B},   {"national", 0x23509A, 0x122A55, 0x081328},
      {"dark", 0x0F3042, 0x0A1F2C, 0x06131D},     {"lilac", 0x4B3786, 0x6C6FB0, 0x7884B8}};
  // An unknown name keeps the first entry, "club".
  const Ground* ground = kGrounds;
  for (const Ground& known : kGrounds)
    if (known.name == name) ground = &known;
  canvas.fill(box(0, 0, w, h), canvas.down(0, h, {ground->top, ground->middle, ground->low}));
  std::string bands;
  // Starts two steps left of the picture, because the bands lean to the right by half the width on
  // their way up.
  for (int i = -2; i < 6; ++i) {
    const double x = i * w / 4;
    bands += path("M", x, h, "L", x + w / 2, 0., "h", w * .07, "L", x + w * .07, h, "Z");
  }
  canvas.fill(bands, kWhite, .016);
  for (int row = 0; row < 9; ++row) {  // a net that fades upwards
    std::string net;
    const double radius = w * .075;
    for (int i = 0; i < 8; ++i)
      net += regular((i + row % 2 / 2.) * radius * 1.86, h - row * radius * 1.62, radius * .93, 6);
    // Rows are drawn one by one since each has its own opacity: .13 at the bottom and .018 for the
    // ninth. With more than ten rows it would drop below 0.
    canvas.line(net, 0x8FD4F0, w / 420, .13 - row * .014);
  }
  canvas.fill(box(0, 0, w, h), canvas.radial(w / 2, -h * .06, w * .95, {{0, 0x8FE0FF, .34}, {1, 0x8FE0FF, 0}}));
}

void drawRoom(Canvas& canvas, double w, double h, std::string_view furniture) {
  const double floor = h * .66, left = w * .07, top = h * .2, width = w * .86, height = h * .24;
  canvas.fill(box(0, 0, w, floor), canvas.down(0, floor, {0x0E2735, 0x1F5670}));
  {
    const auto window = canvas.clip(box(left, top, width, height, w * .02));
    // drawStadium has fixed measures, so it is drawn 640 wide and scaled to the window: a window
    // 320 wide gives a scale of .5, and its height is divided by the same scale. Clip and scale
    // end with the block, before the frame covers the edge.
    const double scale = width / 640;
    const auto outside = canvas.move(left, top, scale);
    drawStadium(canvas, 640, height / scale, height / scale * .72);
  }
  canvas.line(box(left, top, width, height, w * .02), kDusk, w * .022);
  canvas.line(path("M", left + width / 3, top, "v", height, "M", left + width * 2 / 3, top, "v", height), kDusk,
              w * .014, 1, Ends::Flat);
  canvas.line(path("M", left, top + height + w * .012, "h", width), 0x8FE0FF, w * .004, .5);
  drawFurnishedFloor(canvas, w, h, floor, h * .17, furniture);
  // Comes after the furniture, so that the cones of light brighten it.
  for (const double place : {.26, .74}) {  // hanging lamps
    const double x = w * place;
    canvas.fill(path("M", x - w * .09, h * .13, "H", x + w * .09, "L", x + w * .3, floor, "H", x - w * .3, "Z"),
                canvas.down(h * .13, floor, {{0, 0xFFE9BD, .22}, {1, 0xFFE9BD, 0}}));
    canvas.line(path("M", x, 0., "V", h * .1), kDusk, w * .01);
    canvas.fill(
        path("M", x - w * .09, h * .13, "L", x - w * .04, h * .095, "H", x + w * .04, "L", x + w * .09, h * .13, "Z"),
        kDusk);
    canvas.fill(oval(x, h * .13, w * .088, h * .006), 0xFFF3D6);
  }
}

void drawHall(Canvas& canvas, double w, double h, double floor, double tall, std::string_view furniture) {
  canvas.fill(box(0, 0, w, floor), canvas.down(0, floor, {0x091C28, 0x0E2B3B, 0x1F5670}));
  drawFurnishedFloor(canvas, w, h, floor, tall, furniture);
  // Darkens wall, floor and furniture alike; what is drawn after the hall keeps its full
  // brightness.
  canvas.fill(box(0, 0, w, h), 0x061420, .25);
}

}  // namespace painter
