#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

// Paints panels of leagues and cups. Returns false if the picture is none of them.
bool paintCompetitionPanel(Canvas& canvas, const Picture& picture);

}  // namespace painter
