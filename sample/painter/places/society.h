#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

// The boards of the society, its guild battle and the contention, "society:tie"; false for any other picture.
bool paintSocietyBoard(Canvas& canvas, const Picture& picture);

}  // namespace painter
