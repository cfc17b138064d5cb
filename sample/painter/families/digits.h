#pragma once
#include "sample/painter/drawing/palette.h"

namespace painter {

struct DigitStyle {
  Tone fill = {0xFFFFFF, 0xBFE6F5};  // colours at the top and the bottom
  Colour outline = 0x071420;
  double outlineWidth = 1.5;  // in a grid of 10 x 16
  double slant = -8;
};
// Returns whether all characters of the text can be drawn as digits: 0 to 9 and /:-+.%,!"x()LvM.
bool areDigits(std::string_view text);
double digitsWidth(std::string_view text, double height);
void drawDigits(Canvas& canvas, double x, double y, std::string_view text, double height, const DigitStyle& style = {});

}  // namespace painter
