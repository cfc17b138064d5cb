#pragma once
#include "sample/painter/drawing/palette.h"

namespace painter {

// A tag with a position on the pitch, in the colours of its line: "GK", "DF", "MF", "FW", also "FW/MF".
void drawPosition(Canvas& canvas, double x, double y, double w, double h, const std::string& place);

}  // namespace painter
