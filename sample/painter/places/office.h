#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

void paintOfficeTower(Canvas& canvas, const Picture& picture);  // cut open: five floors for the rooms to lie on
void paintOfficeRoom(Canvas& canvas, const Picture& picture);   // "left": its name stands on the left

}  // namespace painter
