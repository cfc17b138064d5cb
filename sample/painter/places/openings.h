#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

// The backgrounds that a new player sees first.
namespace painter {

void paintDesk(Canvas& canvas, const Picture& picture);     // a desk with a contract
void paintOpening(Canvas& canvas, const Picture& picture);  // the opening story: 1 rain, 2 the gate, 3 the floodlights

}  // namespace painter
