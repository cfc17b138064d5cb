#pragma once
#include "sample/painter/drawing/palette.h"

// The colours, crest and shirt of a club. All depend on a number; x, y is the centre.
namespace painter {

const Tone& clubColours(unsigned number);  // main and second colour
void drawCrest(Canvas& canvas, double x, double y, double size, unsigned number);
void drawShirt(Canvas& canvas, double x, double y, double size, unsigned number, bool away = false);

}  // namespace painter
