/*
 * Draws the buildings, plots and small things of the town, and the signs and tiles that go with
 * them. Solid things are described on a ground plan by u and v with a height z, and at() turns
 * these into points on the canvas. The outline functions build on at(), and the block, window,
 * gable and field painters build on the outlines. Nothing sorts by depth, so callers have to draw
 * what is behind first. paintTown picks the painter from the picture's options.
 */
#include "sample/painter/places/town.h"

#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/painters.h"

namespace painter::town {

namespace {

// The outline colour that the walls, roofs, plots and smaller things share.
constexpr Colour kWallInk = 0x0B2230;

}  // namespace

// Gives the outline of a level rectangle at height z. A width of 0 is allowed and yields a line,
// which drawField uses for the halfway line.
std::string slab(double u, double v, double w, double d, double z, double rounding) {
  return polygon({at(u, v, z), at(u + w, v, z), at(u + w, v + d, z), at(u, v + d, z)}, rounding);
}

// This wall lies at the block's greatest v and runs along u. The distances count from the block's
// corner and its base, so a block that stands on another needs no correction.
std::string onLeftWall(const Block& b, double along, double up, double w, double h) {
  const double u = b.u + along, v = b.v + b.d, z = b.z + up;
  return polygon({at(u, v, z), at(u + w, v, z), at(u + w, v, z + h), at(u, v, z + h)});
}

// The counterpart at the block's greatest u, where the distance along the wall runs along v.
std::string onRightWall(const Block& b, double along, double up, double w, double h) {
  const double u = b.u + b.w, v = b.v + along, z = b.z + up;
  return polygon({at(u, v, z), at(u, v + w, z), at(u, v + w, z + h), at(u, v, z + h)});
}

void drawBlock(Canvas& canvas, const Block& b, Colour wall, Colour roof) {
  // A block that stands on another one gets no shadow on the ground. The shadow widens with the
  // height: 2 for a height of 4, and at most 12, from a height of 24 on.
  if (b.z == 0) canvas.fill(slab(b.u, b.v, b.w + std::min(12., b.h / 2), b.d + 2), kNight, .25);
  canvas.edged(onLeftWall(b, 0, 0, b.w, b.h), wall, 1.2, kWallInk);
  canvas.edged(onRightWall(b, 0, 0, b.d, b.h), mix(wall, 0x16385A, .45), 1.2, kWallInk);
  canvas.edged(slab(b.u, b.v, b.w, b.d, b.z + b.h), roof, 1.2, kWallInk);
  // A darker inner area leaves a rim of 3 round the roof. Smaller roofs go without, so the area is
  // more than 12 wide and deep.
  if (b.w > 18 && b.d > 18) canvas.fill(slab(b.u + 3, b.v + 3, b.w - 6, b.d - 6, b.z + b.h), dark(roof, .16));
}

// Fills both visible walls with rows of panes, gathered in two strings so that lit and dark ones
// take one call each. The storey has to be greater than 6, or the panes have no height.
void drawWindows(Canvas& canvas, const Block& b, double storey, double width) {
  std::string panes[2];
  unsigned count = 0;
  // The top row keeps more than 1 below the roof. With a height of 30 and a storey of 12 there are
  // rows at 3.5 and 15.5; one at 27.5 would be too high.
  for (double up = 3.5; up + storey - 5 < b.h; up += storey)
    for (const bool left : {true, false}) {
      // The step is a pane and a gap of 3.5. A wall of 40 with panes of 6 takes three, from 7.5 to
      // 32.5: the last gap is left out of the sum, so the row stands in the middle.
      const double length = left ? b.w : b.d, step = width + 3.5;
      const int across = static_cast<int>((length - 3) / step);
      for (int i = 0; i < across; ++i)
        panes[choose(++count, 5, static_cast<unsigned>(b.h)) == 0] +=
            (left ? onLeftWall : onRightWall)(b, (length - across * step + 3.5) / 2 + i * step, up, width, storey - 6);
    }
  canvas.edged(panes[0], kLamp, .7, 0x7A5A2A);
  canvas.edged(panes[1], 0x2C5F7E, .7, kWallInk);
}

// The ridge runs along u over the middle of the depth, and the roof juts out by 2 on every side.
// The order matters: back slope, gable wall, then the front slope, which covers the edge of the
// wall.
void drawGable(Canvas& canvas, const Block& b, double height, Colour wall, Colour roof) {
  const double z = b.z + b.h, ridge = b.v + b.d / 2, left = b.u - 2, right = b.u + b.w + 2;
  const auto slope = [&](double eaves) {
    return polygon(
        {at(left, eaves, z), at(right, eaves, z), at(right, ridge, z + height), at(left, ridge, z + height)});
  };
  canvas.edged(slope(b.v - 2), dark(roof), 1.2, kWallInk);
  canvas.edged(polygon({at(right - 2, b.v, z), at(right - 2, b.v + b.d, z), at(right - 2, ridge, z + height)}),
               mix(wall, 0x16385A, .35), 1.2, kWallInk);
  canvas.edged(slope(b.v + b.d + 2), roof, 1.2, kWallInk);
  for (double u = left + 6; u < right - 2; u += 6) {
    const Point top = at(u, ridge, z + height), foot = at(u, b.v + b.d + 2, z);
    canvas.line(path("M", top.x, top.y, "L", foot.x, foot.y), kNight, .8, .2);
  }
}

void drawField(Canvas& canvas, double u, double v, double w, double d) {
  constexpr int kBands = 8;
  // Each band is .3 wider than its share, so it reaches under the next one and no gap shows
  // between them.
  for (int i = 0; i < kBands; ++i)
    canvas.fill(slab(u + w * i / kBands, v, w / kBands + .3, d), i % 2 ? 0x47B562 : 0x5BC973);
  const double edge = d * .07, goal = w * .14;
  // The centre circle is drawn directly on the canvas, so its middle has to be converted first.
  // Its height is half its width, to lie flat like the rest of the field.
  const Point middle = at(u + w / 2, v + d / 2);
  canvas.line(slab(u + edge, v + edge, w - 2 * edge, d - 2 * edge) + slab(u + w / 2, v + edge, 0, d - 2 * edge) +
                  slab(u + edge, v + d * .28, goal, d * .44) + slab(u + w - edge - goal, v + d * .28, goal, d * .44) +
                  oval(middle.x, middle.y, d * .2, d * .1),
              kWhite, 1.1, .9);
}

void drawTree(Canvas& canvas, Point foot, double size, Colour leaves) {
  // The tree is drawn for a size of 20 with its foot at 0, 0; a size of 14 scales it by .7.
  const auto moved = canvas.move(foot.x, foot.y, size / 20);
  canvas.fill(oval(5, 1, 13, 5), kNight, .28);
  canvas.line("M0 0V-12", 0x4A3220, 3.5);
  const std::string crown = disc(-6, -15, 8) + disc(6, -15, 8) + disc(0, -23, 9.5);
  // The three discs are outlined before they are filled. The fill then hides the lines inside the
  // crown and leaves just its outer edge.
  canvas.line(crown, dark(leaves, .7), 2.2);
  canvas.fill(crown, canvas.down(-32, -7, {leaves, dark(leaves, .5)}));
  canvas.fill(oval(-3, -26, 4.5, 3.2) + oval(-8, -17, 3, 2.2), lite(leaves, .4), .55);
}

void drawLantern(Canvas& canvas, Point foot) {
  const auto moved = canvas.move(foot.x, foot.y);
  {
    // Halves the height so that the light lies flat on the ground. The block ends this before the
    // post is drawn, which would otherwise be squashed too.
    const auto flat = canvas.stretch(1, .5);
    canvas.fill(disc(0, 0, 34), canvas.radial(0, 0, 34, {{0, kLamp, .45}, {1, kLamp, 0}}));
  }
  canvas.line("M0 0V-22", kDusk, 2);
  canvas.fill(disc(0, -24, 11), canvas.radial(0, -24, 11, {{0, kLamp, .8}, {1, kLamp, 0}}));
  canvas.fill(disc(0, -24, 3), 0xFFF8E0);
}

void drawFloodlight(Canvas& canvas, Point foot, double height) {
  // The origin is the lamp, not the foot, so the pole runs downwards by the full height.
  const auto moved = canvas.move(foot.x, foot.y - height);
  canvas.line(path("M0 0V", height), kWallInk, 4.5);
  canvas.line(path("M0 0V", height), 0xB9CCD6, 2);
  canvas.fill(disc(0, 0, 24), canvas.radial(0, 0, 24, {{0, kWhite, .85}, {.4, 0xCFF0FF, .35}, {1, kIce, 0}}));
  canvas.edged(box(-9, -6, 18, 11, 2), kWhite, 1.2, 0x7FA5B9);
}

void drawFlag(Canvas& canvas, Point foot, double height, Colour colour) {
  canvas.line(path("M", foot.x, foot.y, "v", -height), 0xE6EEF3, 1.4);
  canvas.edged(path("M", foot.x, foot.y - height, "q6 -2 13 3q-7 1 -13 5Z"), colour, .8, kWallInk);
}

void drawCar(Canvas& canvas, double u, double v, Colour colour, double length) {
  drawBlock(canvas, {u, v, length, 7, 4}, colour, lite(colour));
  // The cabin starts at height 4, on top of the body, and so casts no shadow of its own. It is 7
  // shorter than the car, which therefore has to be longer than 7.
  drawBlock(canvas, {u + 3, v + .5, length - 7, 6, 3.5, 4}, 0x8FD0EE, lite(colour));
}

namespace {

// The middle of the plot is at 0, 0. Both shapes are painted twice, first slightly lower in a dark
// colour, which shows as the thickness of the ground.
void drawPlot(Canvas& canvas, const Picture& picture) {
  const bool paved = picture.is("paved");
  if (picture.is("oval")) {
    canvas.edged(oval(0, 4, 166, 94), 0x3B5566, 1.5, kWallInk);
    canvas.edged(oval(0, 0, 166, 94), canvas.down(-94, 94, {paved ? kPaving : 0x8A7650, paved ? 0xC4CFC9 : 0xA8905F}),
                 1.5, kWallInk);
    if (!paved) drawField(canvas, -66, -42, 132, 84);
    return;
  }
  canvas.edged(slab(-53, -53, 106, 106, -4, 12), 0x3B5566, 1.2, kWallInk);
  canvas.edged(slab(-53, -53, 106, 106, 0, 12), canvas.down(-53, 53, {kPaving, 0xC4CFC9}), 1.2, kWallInk);
  canvas.fill(slab(-46, -46, 92, 92, 0, 8), canvas.down(-46, 46, {0x36904F, 0x58B866}));
  canvas.fill(slab(-6, 0, 14, 48), 0xC4CFC9);
}

// A sign for an empty plot: a board on two posts, with a lock or an invitation to build.
void drawNotice(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  const bool offer = picture.is("offer");
  // The posts reach 9 behind the plate, which is painted over them.
  canvas.line(path("M", w * .28, h - 5, "v-22M", w * .72, h - 5, "v-22"), 0x4A3220, 5);
  drawPlate(canvas, 4, 4, w - 8, h - 22, 10, offer ? Tone{0x2E9A52, 0x14602F} : Tone{0x15384C, kDusk});
  drawSymbol(canvas, offer ? "plus" : "lock", 24, h / 2 - 7, 24, "gold");
  canvas.text(w / 2 + 14, h / 2 - 7, picture.caption, Canvas::fitted(picture.caption, 18, w - 52), {.outline = kNight});
}

void drawBubble(Canvas& canvas, const Picture& picture) {
  // The width alone sets the circle; the height decides just where the tip ends. A width of 60
  // gives a radius of 25 round 30, 29.
  const double x = picture.width / 2., y = x - 1, r = x - 5;
  const std::string shape = disc(x, y, r) + polygon({{x + 9, y + r - 4}, {x, picture.height - 3.}, {x - 9, y + r - 4}});
  // Outlined before filling, so that no line shows where the tip joins the circle.
  canvas.line(shape, kNight, 4.5);
  canvas.fill(shape, canvas.down(0, picture.height, {kWhite, picture.is("full") ? 0xFFC24A : 0xBFE6F5}));
  if (const std::string symbol = picture.value("symbol"); !symbol.empty())
    drawSymbol(canvas, symbol, x, y, r * 1.45, picture.value("tone", "gold"));
  if (!picture.caption.empty())
    canvas.text(x + r * .5, y + r * .55, picture.caption, 19, {.outline = 0x7C2A06, .outlineWidth = .3});
}

void drawWeather(Canvas& canvas, const Picture& picture) {
  const Tone tone = tileTone(picture.value("tone"));
  for (unsigned i = 0; i < 9; ++i) {
    // Keeps the middle of each piece 12 away from the edges, so the picture has to be larger than
    // 24 both ways. The scale starts at .7.
    const auto moved = canvas.move(12. + choose(i, picture.width - 24, 1), 12. + choose(i, picture.height - 24, 2),
                                   .7 + choose(i, 6, 3) / 10., choose(i, 180, 4));
    if (picture.is("round"))
      canvas.fill(disc(0, 0, 6), canvas.radial(0, 0, 6, {{.3, lite(tone.light, .5), 1}, {1, tone.light, 0}}));
    else
      canvas.fill("M-6 0Q0 -6 6 0Q0 5 -6 0Z", lite(tone.light), .9);
  }
}

// A house in front of the evening sky, for pictures of the news and for tiles with a caption.
void drawView(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height, edge = picture.is("framed") ? 4 : 0;
  const bool captioned = !picture.caption.empty(), stadium = picture.value("house") == "stadium";
  const std::string frame = box(edge, edge, w - 2 * edge, h - 2 * edge, edge * 3.5);
  const Tone sky = tileTone(picture.value("tone", "blue"));
  {
    const auto inside = canvas.clip(frame);
    canvas.fill(frame, canvas.down(0, h * .55, {dark(sky.dark, .55), sky.dark, lite(sky.light, .15)}));
    for (unsigned i = 0; i * 22. < w; ++i)
      canvas.fill(box(i * 22., h * .48 - choose(i, 26, picture.number), 19, h), dark(sky.dark, .45), .75);
    // The buildings reach far below the horizon, and the grass covers their lower parts.
    canvas.fill(box(0, h * .52, w, h), canvas.down(h * .52, h, {0x1F6E44, kLawn}));
    for (unsigned i = 0; i * 34. < w; ++i)
      drawTree(canvas, {i * 34. + 10, h * .56 + choose(i, 8, 1)}, 14 + choose(i, 6, 2));
    {
      // A caption moves the house up and makes it smaller, to clear the bar below. At a height of
      // 300 the scale is 2 without a caption and about 1.58 with one; a stadium has 1.33 either
      // way.
      const auto moved = canvas.move(w / 2, h * (captioned ? .56 : .66), h / (stadium ? 225 : captioned ? 190 : 150));
      if (!stadium) drawPlot(canvas, {});
      drawHouse(canvas, picture.value("house"), static_cast<int>(picture.amount("level", 9)));
    }
    // The veil comes before the caption, so the words stay bright while the view is dimmed.
    if (picture.state > 1) canvas.fill(frame, picture.state == 3 ? 0x1B262E : kNight, picture.state == 3 ? .72 : .25);
    if (captioned) {
      canvas.fill(box(0, h - 52, w, 52), canvas.down(h - 52, h, {{0, kDusk, .8}, {1, kNight, .95}}));
      drawSymbol(canvas, picture.value("symbol"), 36, h - 29, 34, "gold");
      canvas.text(64, h - 29, picture.caption, 26, {.outline = kNight, .side = Side::Left});
    }
  }
  // The clip has ended by now, so the frame's lines keep their full width.
  if (edge == 0) return;
  canvas.line(frame, kNight, 3);
  canvas.line(box(edge + 2, edge + 2, w - 2 * edge - 4, h - 2 * edge - 4, edge * 3), kIce, 1.5, .55);
}

void drawLike(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  // The rounding is half the height of the plate, which makes its ends round.
  drawPlate(canvas, 3, 3, w - 6, h - 12, h / 2 - 6,
            picture.state == 1 ? Tone{0x2F86AC, 0x184A63} : Tone{0x15384C, kDusk});
  drawSymbol(canvas, "heart", 30, h / 2 - 3, 28, picture.state == 3 ? "red" : "pale");
}

}  // namespace

}  // namespace painter::town

void painter::paintTown(Canvas& canvas, const Picture& picture) {
  using namespace town;
  // The first option that matches wins. The six painters up to "like" work from the upper left
  // corner, so they have to be chosen before the canvas is moved.
  if (picture.is("land")) return drawLand(canvas, picture.width, picture.height);
  if (picture.is("notice")) return drawNotice(canvas, picture);
  if (picture.is("bubble")) return drawBubble(canvas, picture);
  if (picture.is("weather")) return drawWeather(canvas, picture);
  if (picture.is("view")) return drawView(canvas, picture);
  if (picture.is("like")) return drawLike(canvas, picture);
  const auto turned = canvas.move(picture.width / 2., picture.height / 2., 1, picture.amount("turn"));
  // This shift happens inside the turned canvas, so "x" and "y" follow the turn. Without "y" the
  // thing stands 28 below the middle.
  const auto standing = canvas.move(picture.amount("x"), picture.amount("y", 28));
  if (picture.is("plot")) return drawPlot(canvas, picture);
  if (picture.is("scaffold")) return drawScaffold(canvas);
  // Without "level", the last two digits of the number count: 312 means level 12.
  drawHouse(canvas, picture.value("house"), static_cast<int>(picture.amount("level", picture.number % 100)));
}
