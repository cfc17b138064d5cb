#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

void paintChapter(Canvas& canvas, const Picture& picture);  // of the career: wide, "strip" or "round"

}  // namespace painter
