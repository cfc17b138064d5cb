#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

// Panels of leagues and cups; false when the picture is none of them.
bool paintCompetitionPanel(Canvas& canvas, const Picture& picture);

}  // namespace painter
