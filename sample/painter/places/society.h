#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

// Paints the panels of the society, its guild battle and the contention, such as "society:tie". Returns false for any
// other picture.
bool paintSocietyBoard(Canvas& canvas, const Picture& picture);

}  // namespace painter
