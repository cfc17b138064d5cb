#pragma once
#include "engine/draw/canvas.h"

// Draws a picture so that its corners keep their size while the middle (in points from the upper left corner; empty:
// equal thirds) stretches.
void drawSlices(Canvas& canvas, const Picture& picture, Rect middle, const Rect& to, Color tint, Canvas::Shade shade);
