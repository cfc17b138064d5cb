#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

void paintLand(Canvas& canvas, const Picture& picture);     // a continent; "sea": a country surrounded by water
void paintCountry(Canvas& canvas, const Picture& picture);  // the colours of a country, on a card
void paintStop(Canvas& canvas, const Picture& picture);     // a stage on a map; "boss": a special one

}  // namespace painter
