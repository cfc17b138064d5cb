#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "sample/painter/drawing/canvas.h"

namespace painter {

std::string dataFolder();  // the folder of shapes.svg and pictures.tsv, with a "/" at the end

// Part of a shape. A shape is a named group in shapes.svg, drawn in a box of 100 x 100.
struct Part {
  char tone;     // a body, b shade, c accent, g grass, e glass, k dark, w white
  double width;  // of the stroke; 0: the path is filled
  std::string path;
};
using Shape = std::vector<Part>;
const Shape& shape(std::string_view id);          // empty when there is none
const std::string& outline(std::string_view id);  // the path of the shape's first part

// Draws a symbol with a dark outline around it; each part is lit from above. Palettes: pale, steel, gold, blue, green,
// red, violet, orange, pink, bronze, grey.
void drawSymbol(Canvas& canvas, std::string_view name, double x, double y, double size,
                std::string_view palette = "pale", double outline = 4.5, Colour ink = 0x071420);

}  // namespace painter
