#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

// The office building without its front: five floors, on which the game puts the rooms.
void paintOfficeTower(Canvas& canvas, const Picture& picture);
void paintOfficeRoom(Canvas& canvas, const Picture& picture);  // a room; "left": its name is on the left

}  // namespace painter
