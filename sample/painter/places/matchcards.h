#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

// The cards on the pages of the home screen: 616 x 290 with their shadow.
namespace painter {

// Two sides, with room for the round at the top and a dark bottom.
void paintVersus(Canvas& canvas, const Picture& picture);
void paintEventCard(Canvas& canvas, const Picture& picture);  // a competition or event: symbol, name and a dark bottom

void paintMode(Canvas& canvas, const Picture& picture);
void paintSidePitch(Canvas& canvas, const Picture& picture);  // a pitch with its goals at the left and the right

}  // namespace painter
