#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

// The cards of the home screen's turning pages: 616 x 290 with their shadow.
namespace painter {

void paintVersus(Canvas& canvas, const Picture& picture);     // two sides, a notch for the round, a dark foot
void paintEventCard(Canvas& canvas, const Picture& picture);  // a competition or event: symbol, name, dark foot

void paintMode(Canvas& canvas, const Picture& picture);
void paintSidePitch(Canvas& canvas, const Picture& picture);  // its goals left and right

}  // namespace painter
