#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

namespace painter {

// Paints panels with ornaments or words of their own. Returns false if the picture is none of them.
bool paintSpecialBoard(Canvas& canvas, const Picture& picture);

// Draws words at fixed positions of a board: "FW@22 MF@126". "体力@250,70>" ends at its x. Without a y the word is in
// the middle.
void drawLabels(Canvas& canvas, const Picture& picture);

void drawSnow(Canvas& canvas, double x, double y, double width);
// A pitch from above with players as dots. "shape" has the number of players in each line: "433".
void drawTactics(Canvas& canvas, double x, double y, double w, double h, std::string_view shape, bool arrows);

}  // namespace painter
