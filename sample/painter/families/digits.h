#pragma once
#include "sample/painter/drawing/palette.h"

namespace painter {

struct DigitStyle {
  Tone fill = {0xFFFFFF, 0xBFE6F5};  // top and bottom
  Colour outline = 0x071420;
  double outlineWidth = 1.5;  // on a grid of 10 x 16
  double slant = -8;
};
// Whether all signs of the text can be drawn as digits: figures and "/:-+.%,x()LvM".
bool areDigits(std::string_view text);
double digitsWidth(std::string_view text, double height);
void drawDigits(Canvas& canvas, double x, double y, std::string_view text, double height, const DigitStyle& style = {});

}  // namespace painter
