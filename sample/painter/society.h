#pragma once
#include "sample/painter/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

// The boards of the society and its guild battle, "society:tie"; false for any other picture.
bool paintSocietyBoard(Canvas& canvas, const Picture& picture);

}  // namespace painter
