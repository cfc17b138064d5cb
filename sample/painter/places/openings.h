#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

// The views that a new player sees first.
namespace painter {

void paintDesk(Canvas& canvas, const Picture& picture);     // a contract lies on it
void paintOpening(Canvas& canvas, const Picture& picture);  // the opening story: 1 rain, 2 the gate, 3 the lights

}  // namespace painter
