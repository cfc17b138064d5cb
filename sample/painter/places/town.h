#pragma once
#include "sample/painter/drawing/palette.h"

// The club's grounds at dusk, seen from above at a slant. Around the canvas's origin, u runs down to the right, v down
// to the left and z up. What stands behind is drawn first.
namespace painter::town {

constexpr Colour kLamp = 0xFFE29A, kStone = 0xE9E2D0, kLawn = 0x3C9B58, kPaving = 0x9DB0B4;

inline Point at(double u, double v, double z = 0) { return {u - v, (u + v) / 2 - z}; }

struct Block {
  double u, v, w, d;  // its far corner; its length along u and along v
  double h, z = 0;    // its height; that of its floor
};

std::string slab(double u, double v, double w, double d, double z = 0, double rounding = 0);
// Parts of the two walls that can be seen: so far along the wall, so far above the block's floor.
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

// ---- houses.cpp. Each stands on a square of 100 around the origin, the stadium on an oval of 330 x 190.
void drawHouse(Canvas& canvas, std::string_view kind, int level);
void drawScaffold(Canvas& canvas);

// ---- land.cpp
void drawLand(Canvas& canvas, double w, double h);

}  // namespace painter::town
