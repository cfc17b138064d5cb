#pragma once
#include "sample/painter/drawing/palette.h"

// Parts that many pictures have. x and y are the upper left corner or, for parts with a single size, the centre.
namespace painter {

void drawPlate(Canvas& canvas, double x, double y, double w, double h, double radius, Tone tone = {0x15384C, kDusk});
void drawRow(Canvas& canvas, double x, double y, double w, double h, bool chosen = false);
void drawWell(Canvas& canvas, double x, double y, double w, double h, double radius = 8, double alpha = .6);
void drawTile(Canvas& canvas, double x, double y, double size, Tone tone, bool pressed = false);
void drawTick(Canvas& canvas, double x, double y, double size);
void drawDot(Canvas& canvas, double x, double y, double size);
// A column or row of small stars. x, y is its centre.
void drawStars(Canvas& canvas, double x, double y, int count, double size, double gap, bool upright = false);
void drawRays(Canvas& canvas, double x, double y, double radius, int count, Colour colour, double alpha);
// A goal as the shooter sees it, from (0, 0) to (w, h).
void drawGoal(Canvas& canvas, double w, double h);
// A net of hexagons, in a corner or over a background.
void drawNet(Canvas& canvas, double x, double y, double radius, int columns, int rows, double alpha);

}  // namespace painter
