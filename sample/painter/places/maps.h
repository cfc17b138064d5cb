#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

void paintLand(Canvas& canvas, const Picture& picture);     // a continent; "sea": a country in its water
void paintCountry(Canvas& canvas, const Picture& picture);  // its colours, on a card
void paintStop(Canvas& canvas, const Picture& picture);     // a stage on a map; "boss"

}  // namespace painter
