#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

// A chapter of the career: a wide picture, "strip" or "round".
void paintChapter(Canvas& canvas, const Picture& picture);

}  // namespace painter
