#pragma once
#include "sample/painter/drawing/palette.h"

// Draws the club's grounds at dusk, seen from above at an angle. Positions are counted from the canvas's origin: u runs
// down to the right, v down to the left, z upwards. Things at the back must be drawn first.
namespace painter::town {

constexpr Colour kLamp = 0xFFE29A, kStone = 0xE9E2D0, kLawn = 0x3C9B58, kPaving = 0x9DB0B4;

inline Point at(double u, double v, double z = 0) { return {u - v, (u + v) / 2 - z}; }

struct Block {
  double u, v, w, d;  // the corner at the back; lengths along u and v
  double h, z = 0;    // height; z of its floor
};

std::string slab(double u, double v, double w, double d, double z = 0, double rounding = 0);
// Return a part of one of the two visible walls: "along" is its distance along the wall, "up" its height above the
// block's floor.
std::string onLeftWall(const Block& block, double along, double up, double w, double h);
std::string onRightWall(const Block& block, double along, double up, double w, double h);

void drawBlock(Canvas& canvas, const Block& block, Colour wall, Colour roof);
void drawWindows(Canvas& canvas, const Block& block, double storey = 13, double width = 6);
void drawGable(Canvas& canvas, const Block& below, double height, Colour wall, Colour roof);
void drawField(Canvas& canvas, double u, double v, double w, double d);
void drawTree(Canvas& canvas, Point foot, double size, Colour leaves = 0x3FAE5F);
void drawLantern(Canvas& canvas, Point foot);
void drawFloodlight(Canvas& canvas, Point foot, double height);
void drawFlag(Canvas& canvas, Point foot, double height, Colour colour);
void drawCar(Canvas& canvas, double u, double v, Colour colour, double length = 15);

// ---- houses.cpp. Each house has a square of 100 around the origin, the stadium an oval of 330 x 190.
void drawHouse(Canvas& canvas, std::string_view kind, int level);
void drawScaffold(Canvas& canvas);

// ---- land.cpp
void drawLand(Canvas& canvas, double w, double h);

}  // namespace painter::town
