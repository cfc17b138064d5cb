#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

// Panels with ornaments or words of their own; false when the picture is none of them.
bool paintSpecialBoard(Canvas& canvas, const Picture& picture);

// Words at fixed places of a board: "FW@22 MF@126", "体力@250,70>" ends at its x; y is the middle by default.
void drawLabels(Canvas& canvas, const Picture& picture);

void drawSnow(Canvas& canvas, double x, double y, double width);
// The pitch from above with players as dots; "shape" tells how many stand in each line, "433".
void drawTactics(Canvas& canvas, double x, double y, double w, double h, std::string_view shape, bool arrows);

}  // namespace painter
