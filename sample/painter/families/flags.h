#pragma once
#include "sample/painter/drawing/canvas.h"

namespace painter {

// Draws the flag of the country with this icon number (30001 and up), or an invented one for other numbers. x, y is the
// centre.
void drawFlag(Canvas& canvas, double x, double y, double width, unsigned icon);

}  // namespace painter
