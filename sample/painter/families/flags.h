#pragma once
#include "sample/painter/drawing/canvas.h"

namespace painter {

// Of the country with that icon, 30001 and so on; any other number gives an invented one. x, y is the middle.
void drawFlag(Canvas& canvas, double x, double y, double width, unsigned icon);

}  // namespace painter
