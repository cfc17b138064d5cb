#pragma once
#include "sample/painter/drawing/palette.h"

// Signs of a club. All follow from a number; x, y is the middle.
namespace painter {

const Tone& clubColours(unsigned number);  // main and second colour
void drawCrest(Canvas& canvas, double x, double y, double size, unsigned number);
void drawShirt(Canvas& canvas, double x, double y, double size, unsigned number, bool away = false);

}  // namespace painter
