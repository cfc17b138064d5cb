/*
 * Draws the buildings of the town from blocks placed on a ground plan, whose positions at() turns
 * into points of the canvas. drawHouse() picks the function for a kind and limits the level, on
 * which the sizes and conditions in the single houses depend. There is no depth sorting: what
 * stands further back must be drawn first. The small helpers at the top add windows, doors,
 * emblems and flags to a block, and drawScaffold() draws a separate cage with a crane.
 */
#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/picture.h"
#include "sample/painter/places/town.h"

// The houses on the club's grounds. Each level adds something: height, a wing, lights or flags.
namespace painter::town {
namespace {

constexpr Colour kHouseInk = 0x0B2230, kClubBlue = 0x2F8FE0, kBrick = 0xD9805A, kGold = 0xFFD55E;

// The 13 given to drawWindows is also the step by which many blocks below grow with the level.
void drawStoreys(Canvas& canvas, const Block& block, Colour wall, Colour roof, double window = 6) {
  drawBlock(canvas, block, wall, roof);
  drawWindows(canvas, block, 13, window);
}

void drawDoor(Canvas& canvas, const Block& block, double along, Colour canopy) {
  canvas.edged(onLeftWall(block, along, 0, 12, 11), 0xFFF3C4, 1, kHouseInk);
  // The canopy begins at the front of the wall, lies on the door's upper edge at 11, and is 3
  // wider than the door on both sides.
  drawBlock(canvas, {block.u + along - 3, block.v + block.d, 18, 7, 2, 11}, canopy, lite(canopy));
}

void drawEmblem(Canvas& canvas, Point place, const char* symbol, const char* tone) {
  drawTile(canvas, place.x, place.y, 25, tileTone(tone));
  drawSymbol(canvas, symbol, place.x, place.y - 1, 17);
}

void drawFlags(Canvas& canvas, int count, Colour colour) {
  // The row starts at the back and comes forward by 17 per flag, so nearer flags cover farther
  // ones. A count of 0, usual at low levels, draws none.
  for (int i = 0; i < count; ++i) drawFlag(canvas, at(49, -42 + i * 17.), 20, i % 2 ? kWhite : colour);
}

void drawStadium(Canvas& canvas, int level) {
  // The stands grow with the level while the inner edge stays the same: the half width goes from
  // 114 to 152 and the wall from 12.1 to 52, around a pitch of constant size.
  const double rx = 112 + level * 2., ry = rx * .56, h = 10 + level * 2.1, inX = 80, inY = 43;
  const auto lights = [&](int first) {
    // A pair of lights, 110 degrees apart. Angles run clockwise from the right, so 215 gives the
    // two at the back and 35 the two in front.
    for (const double angle : {first + 0., first + 110.}) {
      const Point foot = around(0, 0, 1, angle);
      drawFloodlight(canvas, {foot.x * (rx + 5), foot.y * (ry + 3)}, h + 40);
    }
  };
  canvas.fill(oval(9, 5, rx + 2, ry + 2), kNight, .3);
  // Drawn before the bowl, so that it hides their feet. The front pair comes after the roof for
  // the opposite reason.
  if (level >= 2) lights(215);
  // A band of the outer wall between two heights. Both arcs run along the front half of the
  // ellipse, once to the right and once back, since the rear wall is out of sight.
  const auto wall = [&](double low, double high) {
    return path("M", -rx, -high, "V", -low, "A", rx, ry, "0 0 0", rx, -low, "V", -high, "A", rx, ry, "0 0 1", -rx,
                -high, "Z");
  };
  canvas.edged(wall(0, h), canvas.across(-rx, rx, {0xF2F6F4, 0xC9D8DE, 0x55788F}), 1.5, kHouseInk);
  canvas.fill(wall(h - 6, h - 1), canvas.across(-rx, rx, {kClubBlue, dark(kClubBlue, .45)}));
  std::string gates;
  for (double angle = 12; angle < 170; angle += 8.2)
    for (double up = 1; up + 14 < h + 4; up += 12) {
      const Point p = around(0, 0, 1, angle);
      // Gates get narrower towards the sides, where the wall turns away: 8.5 wide in the middle,
      // about 3 at the first angle.
      const double w = 1.5 + 7 * p.y;
      gates += box(p.x * rx - w / 2, p.y * ry - up - 8, w, 7.5, 1.5);
    }
  canvas.edged(gates, kLamp, .7, 0x7A5A2A);

  const std::string bowl = oval(0, -h, rx - 4, ry - 3);
  canvas.edged(oval(0, -h, rx, ry), 0xE6EEF3, 1.5, kHouseInk);
  {
    const auto inside = canvas.clip(bowl);
    canvas.fill(bowl, canvas.down(-h - ry, ry - h, {0x1D66B0, 0x123A66}));
    const int rows = 3 + level / 3;
    const double floor = -h * .72;
    std::string fans[4];
    for (int row = 0; row < rows; ++row) {
      // Goes from 0 at the outer rim to 1 at the pitch, and radius and height follow it together.
      // With the three rows of level 1 the values are .2, .53 and .87.
      const double in = (row + .6) / rows, x = rx + (inX - rx) * in, y = ry + (inY - ry) * in,
                   middle = -h + (floor + h) * in;
      canvas.line(oval(0, middle, x, y), kNight, 1, .3);
      for (unsigned seat = 0; seat < 90; ++seat) {
        const Point p = around(0, 0, 1, seat * 4. + row * 2);
        // Each ninth place stays free as an aisle. At level 1, 11 of 20 possible values mean a
        // taken seat; from level 18 on all 20 do, so the stands are full. The choice depends on
        // seat and row alone, so the crowd does not change between two paintings.
        if (seat % 9 && choose(seat, 20, row) < 11u + level / 2)
          fans[choose(seat, 4, row + 9)] += box(p.x * x - 1.5, middle + p.y * y - 3, 3, 3.5);
      }
    }
    const Colour shirts[] = {kWhite, 0xFFB648, 0x8FDCFF, 0xFF8A78};
    // Seats are collected by colour, so the whole crowd takes four fills.
    for (int i = 0; i < 4; ++i) canvas.fill(fans[i], shirts[i], .9);
    canvas.edged(oval(0, floor, inX, inY), 0x2F9A55, 2, 0xE6EEF3);
    const auto lowered = canvas.move(0, floor);
    drawField(canvas, -44, -28, 88, 56);
  }
  if (level >= 5) {  // with higher levels the roof covers more of the stands
    // Half the angle that the roof covers, centred on the back: 35 degrees at level 5, 178 at
    // level 16, and the full ring from 17 on.
    const double reach = std::min(180., 35 + (level - 5) * 13.), top = -h - 7;
    // Makes 18 panels whatever the reach. The 1 taken off the end keeps a rounding error from
    // adding another one.
    for (double angle = 270 - reach; angle < 270 + reach - 1; angle += reach / 9) {
      const Point a = around(0, 0, 1, angle), b = around(0, 0, 1, angle + reach / 9);
      canvas.edged(polygon({{a.x * (rx + 3), top + a.y * (ry + 2)},
                            {b.x * (rx + 3), top + b.y * (ry + 2)},
                            {b.x * (rx - 20), top - 3 + b.y * (ry - 14)},
                            {a.x * (rx - 20), top - 3 + a.y * (ry - 14)}}),
                   mix(kWhite, 0x8FB4CC, (a.x + 1) * .35), 1, 0x3C6075);
    }
  }
  for (int i = 0; i < std::min(level, 11); ++i) {
    // Flags spread from the middle of the back to both sides in turn: 0, -14, 14, -28 degrees and
    // so on. With 11 flags they reach 70 degrees each way.
    const Point p = around(0, 0, 1, 270 + (i % 2 ? -1 : 1) * ((i + 1) / 2) * 14.);
    // From level 5 on the flags stand on the roof, which is 7 above the wall.
    drawFlag(canvas, {p.x * rx, p.y * ry - h - (level >= 5 ? 7 : 0)}, 16, i % 2 ? kOrange : kClubBlue);
  }
  if (level >= 17) {
    const std::string arch = path("M", -rx, -h * .4, "C", -rx * .7, -h - 150, rx * .7, -h - 150, rx, -h * .4);
    // The wide dark stroke below the narrower one leaves an outline of 1.5 at both sides.
    canvas.line(arch, kHouseInk, 7);
    canvas.line(arch, level >= 20 ? kGold : kWhite, 4);
  }
  if (level >= 4) lights(35);
  canvas.edged(box(-24, ry - 17, 48, 21, 4), kClubBlue, 1.5, kHouseInk);
  canvas.edged(box(-17, ry - 9, 34, 13, 2), 0xFFF3C4, 1, kHouseInk);
  drawEmblem(canvas, {0, ry - 24}, "ball", level >= 12 ? "gold" : "blue");
}

void drawCoachHall(Canvas& canvas, int level) {
  const Block tower{-40, -42, 24, 22, 30 + level * 2.},
      hall{-38, -20, 58, 34, 14 + 13. * (level >= 4) + 11. * (level >= 9)};
  // The tower and the wing end at the depth where the hall begins, so they come before it.
  if (level >= 6) {
    drawStoreys(canvas, tower, kStone, 0x2E8B57);
    drawGable(canvas, tower, 10, kStone, 0x35A868);
  }
  if (level >= 3) drawStoreys(canvas, {-12, -42, 48, 22, 14 + 13. * (level >= 11)}, kStone, 0x6FB58A);
  drawStoreys(canvas, hall, kBrick, 0x2E8B57);
  drawGable(canvas, hall, 14, kBrick, 0x35A868);
  drawDoor(canvas, hall, 32, 0x35A868);
  drawEmblem(canvas, at(-6, 14, hall.h + 9), "whistle", "green");
  drawFlags(canvas, (level + 1) / 3, 0x55D071);
  if (level >= 2) drawTree(canvas, at(-34, 34), 15);
  if (level >= 5) drawTree(canvas, at(32, 34), 14);
}

void drawInfirmary(Canvas& canvas, int level) {
  // Whole-number division makes the ward rise in steps: 16 at level 1, 29 from level 2, 42 from 5
  // and 55 from 8. min() stops it there.
  const Block ward{-38, -38, 44, 44, 16 + 13. * std::min(3, (level + 1) / 3)},
      wing{6, -34, 32, 40, 15 + 13. * (level >= 7)}, hall{-30, 6, 48, 16, 15};
  drawStoreys(canvas, ward, 0xF4FAFA, 0x8FD8D2);
  if (level >= 10) {
    // The middle of the ward's roof. By level 10 the ward has reached its full height, so the
    // landing pad no longer moves.
    const Point pad = at(-16, -16, ward.h);
    canvas.edged(oval(pad.x, pad.y, 24, 12), 0x0C7480, 2, kWhite);
    canvas.line(path("M", pad.x - 6, pad.y - 5, "v10m0 -5h12m0 -5v10"), kWhite, 2);
  }
  if (level >= 3) drawStoreys(canvas, wing, 0xF4FAFA, 0x37C9C4);
  drawStoreys(canvas, hall, 0xF4FAFA, 0x37C9C4);
  drawDoor(canvas, hall, 25, 0xE9433A);
  // At least 30 high, so that the emblem of a low ward stays clear of the hall in front, which is
  // 15 high.
  drawEmblem(canvas, at(-14, 10, std::max(30., ward.h - 8)), "cross", "red");
  if (level >= 4) drawCar(canvas, 20, 24, kWhite, 20);
  drawFlags(canvas, level / 3, 0x37C9C4);
  drawTree(canvas, at(-36, 38), 14, 0xF29BB8);
}

void drawAdvertising(Canvas& canvas, int level) {
  // The studio gains a floor at every second level. The screen follows it, since its base is set 3
  // above the studio's height.
  const Block studio{-36, -26, 62, 44, 15 + 13. * (level / 2)}, screen{-32, 2, 26 + level * 6., 3, 22, studio.h + 3};
  // The mast stands behind the studio and is therefore drawn before it.
  if (level >= 3) {
    const Point foot = at(32, -38);
    canvas.line(path("M", foot.x - 6, foot.y, "l6 -66l6 66l-10 -18l7 -14l-5 -12"), 0xE6EEF3, 1.6);
    canvas.fill(disc(foot.x, foot.y - 67, 3.5), 0xFF5A48);
  }
  drawStoreys(canvas, studio, 0x8C6FD6, 0x4B3786, 11);
  drawBlock(canvas, screen, kDusk, 0x3B5566);
  canvas.fill(onLeftWall(screen, 2, 2, screen.w - 4, 18), canvas.across(-40, 30, {0xFF86B8, kGold, 0x37C9C4}));
  // The middle of the screen's front: half its width, depth 2 + 3, and half of its height of 22.
  const Point shown = at(screen.u + screen.w / 2, 5, screen.z + 11);
  drawSymbol(canvas, "horn", shown.x, shown.y, 20);
  drawDoor(canvas, studio, 31, kOrange);
  if (level >= 2) drawCar(canvas, 18, 30, kOrange, 19);
  drawFlags(canvas, level, 0xFF86B8);
  drawTree(canvas, at(-36, 36), 14);
}

void drawShop(Canvas& canvas, int level) {
  // Grows to the right up to level 6, from 50 to 70 wide. The upper floor starts at 19, the height
  // of the shop, and stays 14 narrower.
  const Block shop{-36, -22, 46 + std::min(level, 6) * 4., 40, 19}, upper{-34, -22, shop.w - 14, 26, 14, 19};
  if (level >= 7) drawStoreys(canvas, {-30, -42, 56, 20, 28 + 13. * (level >= 9)}, 0xFFD9A0, 0xE9433A);
  drawBlock(canvas, shop, 0xFFE9C4, 0xD9584A);
  canvas.edged(onLeftWall(shop, 3, 1, shop.w - 6, 12) + onRightWall(shop, 4, 3, 32, 11), kLamp, 1, kHouseInk);
  // One strip of awning per 7 of width, and the last may stick out by up to 2. A width of 50 gives
  // 7 strips, and 54 gives 8.
  for (int i = 0; (i + 1) * 7. <= shop.w + 2; ++i) {
    const double u = shop.u + i * 7;
    canvas.fill(onLeftWall(shop, i * 7. + 3, 2, 3.5, 5), i % 2 ? kClubBlue : 0xE9433A);
    canvas.edged(polygon({at(u, 18, 18), at(u + 7, 18, 18), at(u + 7, 26, 14), at(u, 26, 14)}),
                 i % 2 ? kWhite : 0xE9433A, .7, kHouseInk);
  }
  if (level >= 4) drawStoreys(canvas, upper, 0xFFE9C4, 0xE9433A);
  drawEmblem(canvas, at(-8, 6, level >= 4 ? 42 : 32), "shirt", "orange");
  drawFlags(canvas, (level + 1) / 2, 0xFF7B66);
  // Up to three balloons on strings from one point, the middle one 7 higher.
  for (int i = 0; i < std::min(level, 3); ++i) {
    const Point foot = at(-40, 40);
    canvas.line(path("M", foot.x, foot.y, "l", i * 8 - 6, -24 - i % 2 * 7), kWhite, .7);
    canvas.edged(oval(foot.x + i * 8 - 6, foot.y - 28 - i % 2 * 7, 4.5, 5.5),
                 i == 1 ? kGold
                 : i    ? kClubBlue
                        : 0xFF7B66,
                 .8, kHouseInk);
  }
}

void drawOffice(Canvas& canvas, int level) {
  const Block tower{-24, -24, 38, 38, 20 + level * 6.};
  // The side wings are drawn on either side of the tower, from left to right, because blocks
  // further right stand nearer to the viewer. Both stay lower than the tower: at level 5 they are
  // 25 and 23 high, the tower 50.
  if (level >= 5) drawStoreys(canvas, {-44, -14, 20, 34, level * 5.}, 0xC9DCE8, 0x7FA5B9);
  drawStoreys(canvas, tower, 0x5FB0E6, 0xDCE9F0, 8);
  if (level >= 3) drawStoreys(canvas, {14, -22, 24, 34, 8 + level * 3.}, 0xC9DCE8, 0x6FB58A);
  drawDoor(canvas, tower, 19, kGold);
  drawEmblem(canvas, at(-5, 14, tower.h - 4), "doc", "blue");
  if (level >= 2) drawCar(canvas, 18, 28, 0x17202B, 18);
  drawFlags(canvas, level / 2, kClubBlue);
  drawTree(canvas, at(-32, 38), 14);
}

// The level is not used here, nor in the houses below. The parameter remains because the table in
// drawHouse() needs one type of function.
void drawHonourHall(Canvas& canvas, int) {
  const Block hall{-30, -32, 56, 44, 28, 5};
  drawBlock(canvas, {-36, -38, 68, 64, 5}, 0xD8CFB8, kStone);
  drawBlock(canvas, hall, 0xFFD98A, kStone);
  // The last column starts at 22 and ends at 26, flush with the hall. The columns start at 5 on
  // the base and are 28 high, so the roof rests on them at 33.
  for (int i = 0; i < 6; ++i) drawBlock(canvas, {-30 + i * 10.4, 17, 4, 4, 28, 5}, 0xFFFAEC, kStone);
  for (int i = 0; i < 4; ++i) canvas.fill(onRightWall(hall, 4 + i * 10., 6, 5, 16), kLamp);
  drawBlock(canvas, {-33, -35, 62, 58, 5, 33}, kStone, 0xE3B04A);
  // The roof's upper side: 33 + 5.
  const Point top = at(-2, -6, 38);
  canvas.edged(path("M", top.x - 24, top.y, "a24 20 0 0 1 48 0a24 10 0 0 1 -48 0Z"),
               canvas.across(top.x - 24, top.x + 24, {0xFFF0B0, 0xC9851A}), 1.2, kHouseInk);
  drawSymbol(canvas, "cup", top.x, top.y - 26, 32, "gold");
  drawTree(canvas, at(-38, 40), 13);
  drawTree(canvas, at(42, 34), 13);
}

void drawSociety(Canvas& canvas, int) {
  // The tower reaches forward to 22, past the hall's front at 16, and so must be drawn after the
  // hall. Its front also carries the door and the emblem.
  const Block hall{-40, -22, 62, 38, 27}, tower{-16, 4, 20, 18, 52};
  drawStoreys(canvas, hall, kStone, 0x1C68C2);
  drawGable(canvas, hall, 14, kStone, 0x3F86D8);
  drawStoreys(canvas, tower, kStone, 0x3F86D8);
  drawGable(canvas, tower, 11, kStone, 0x3F86D8);
  drawDoor(canvas, tower, 4, 0x3F86D8);
  drawEmblem(canvas, at(-6, 22, 42), "globe", "teal");
  drawTree(canvas, at(-36, 38), 14, 0xF2B04A);
  drawTree(canvas, at(30, 36), 14);
}

void drawTrainingCentre(Canvas& canvas, int) {
  const Block tower{-42, -44, 28, 28, 82}, gym{-14, -44, 58, 34, 40};
  drawStoreys(canvas, tower, 0xDCE9F0, kOrange);
  // The middle of the tower's roof; its height of 82 is repeated here and has to change with the
  // block.
  drawFlag(canvas, at(-28, -30, 82), 20, kOrange);
  drawStoreys(canvas, gym, 0xF29A4A, 0xDCE9F0, 11);
  drawGable(canvas, gym, 13, 0xF29A4A, 0xDCE9F0);
  drawEmblem(canvas, at(12, -10, 44), "train", "orange");
  canvas.edged(slab(-46, -6, 92, 53, 0, 18), 0xC9583A, 1, kWhite);
  drawField(canvas, -34, 2, 68, 37);
  drawFloodlight(canvas, at(-46, 30), 38);
}

void drawAcademy(Canvas& canvas, int) {
  const Block school{-44, -34, 28, 70, 24}, wing{-16, -42, 52, 20, 14};
  drawStoreys(canvas, wing, 0xFFE08A, 0xE9603A);
  drawGable(canvas, wing, 9, 0xFFE08A, 0xE9603A);
  drawStoreys(canvas, school, 0xFFE08A, 0xE9603A);
  drawEmblem(canvas, at(-28, 10, 36), "book", "green");
  drawField(canvas, -10, -12, 54, 44);
  drawTree(canvas, at(30, 44), 12, 0xF29BB8);
}

void drawPracticeField(Canvas& canvas, int) {
  // The stand has two steps, and the higher one is behind, so it comes first.
  drawBlock(canvas, {-34, -48, 68, 8, 14}, kClubBlue, kWhite);
  drawBlock(canvas, {-34, -40, 68, 7, 7}, kClubBlue, kWhite);
  drawField(canvas, -46, -28, 92, 72);
  drawFloodlight(canvas, at(-48, 30), 44);
  drawFloodlight(canvas, at(46, -36), 44);
}

}  // namespace

void drawHouse(Canvas& canvas, std::string_view kind, int level) {
  static constexpr std::pair<std::string_view, void (*)(Canvas&, int)> kHouses[] = {
      {"stadium", drawStadium},         {"coaches", drawCoachHall},  {"infirmary", drawInfirmary},
      {"advertising", drawAdvertising}, {"shop", drawShop},          {"office", drawOffice},
      {"honour", drawHonourHall},       {"society", drawSociety},    {"training", drawTrainingCentre},
      {"academy", drawAcademy},         {"field", drawPracticeField}};
  // An unknown kind draws nothing. The limits matter to the houses: they keep heights and counts
  // within the range they are laid out for, so a level of 0 looks like 1.
  for (const auto& [name, draw] : kHouses)
    if (name == kind) draw(canvas, std::clamp(level, 1, 20));
}

void drawScaffold(Canvas& canvas) {
  const Block cage{-50, -50, 100, 100, 54};
  std::string poles, planks;
  // Just the two walls that face the viewer are drawn. Both helpers take the same arguments, so
  // one loop serves them.
  for (const auto wall : {onLeftWall, onRightWall}) {
    canvas.fill(wall(cage, 0, 0, 100, 38), 0x2FA86A, .35);
    // Poles are rectangles without width, which show up through their stroke alone. Six of them,
    // 20 apart, span the 100 of the wall.
    for (int i = 0; i <= 5; ++i) poles += wall(cage, i * 20., 0, 0, cage.h);
    for (const double up : {20., 38.}) planks += wall(cage, 0, up, 100, 3);
  }
  // The same path is stroked twice, so the thin light line keeps a dark edge.
  canvas.line(poles, kHouseInk, 4);
  canvas.line(poles, 0xC9D8DE, 2);
  canvas.edged(planks, 0xE8B060, 1, kHouseInk);
  for (const auto wall : {onLeftWall, onRightWall})
    for (int i = 0; i < 10; ++i) canvas.edged(wall(cage, i * 10., 0, 10, 8), i % 2 ? kDusk : kGold, .8, kHouseInk);
  const std::string crane =
      "M84 4V-104M94 0V-104M84 -4l10 -14l-10 -14l10 -14l-10 -14l10 -14l-10 -14M112 -88H24M112 -88L89 -104L24 -88";
  canvas.line(crane, kHouseInk, 5);
  canvas.line(crane, kGold, 2.5);
  // The rope ends at -62, just where the load below begins, and hangs over its middle at 38.
  // Moving one means moving the other.
  canvas.line("M38 -88v26", 0xE6EEF3, 1.2);
  canvas.edged(box(24, -62, 28, 7, 1) + box(100, -87, 13, 11, 1), 0xE9603A, 1.2, kHouseInk);
}

}  // namespace painter::town
