#include "sample/painter/families/digits.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/base/text.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

// A digit fills a grid of 10 x 16, plus the width of its stroke.
constexpr double kStroke = 2.9, kGap = 4.6, kGrid = 16 + kStroke;

std::string nameOf(char sign) {
  switch (sign) {
    case '/':
      return "slash";
    case ':':
      return "colon";
    case '-':
      return "minus";
    case '+':
      return "plus";
    case '.':
      return "point";
    case '%':
      return "percent";
    case ',':
      return "comma";
    case '(':
      return "open";
    case ')':
      return "close";
    case '!':
      return "call";
    case '"':
      return "seconds";
    default:
      return {sign};
  }
}

const std::string& strokesOf(char sign) { return outline("digit-" + nameOf(sign)); }

bool isPoint(char sign) { return sign == ':' || sign == '.' || sign == ','; }
double widthOf(char sign) { return isPoint(sign) ? 4.4 : sign == '1' ? 7.6 : 10; }

}  // namespace

bool areDigits(std::string_view text) {
  return std::all_of(text.begin(), text.end(), [](char sign) { return !strokesOf(sign).empty(); });
}

double digitsWidth(std::string_view text, double height) {
  double width = kStroke - kGap;
  for (char sign : text) width += widthOf(sign) + kGap;
  return width * height / kGrid;
}

void drawDigits(Canvas& canvas, double x, double y, std::string_view text, double height, const DigitStyle& style) {
  const double scale = height / kGrid;
  const auto slanted = canvas.slant(x, y, style.slant);
  const auto inGrid = canvas.move(-digitsWidth(text, height) / 2 + kStroke / 2 * scale, -8 * scale, scale);
  const Paint fill = canvas.down(-kStroke / 2, 16 + kStroke / 2, {style.fill.light, style.fill.dark});
  for (const bool outline : {true, false}) {
    double left = 0;
    for (char sign : text) {
      // Narrow characters are drawn in the middle of the grid.
      const auto placed = canvas.move(left + (isPoint(sign) ? -2.8 : sign == '1' ? -1 : 0), 0);
      const std::string& strokes = strokesOf(sign);
      const double width = kStroke + (outline ? 2 * style.outlineWidth : 0);
      if (outline)
        canvas.line(strokes, style.outline, width);
      else
        canvas.line(strokes, fill, width, 1, isPoint(sign) ? Ends::Square : Ends::Mitred);
      left += widthOf(sign) + kGap;
    }
  }
}

// Paints equal cells, one for each character of the caption, from left to right or, with "column", from top to bottom.
// "⑩" gives a cell with the number 10.
void paintDigits(Canvas& canvas, const Picture& picture) {
  DigitStyle style;
  if (picture.is("gold")) style.fill = {0xFFE48C, 0xF5AE2B};
  if (picture.is("green")) style.fill = {0xD6FFC4, 0x8CFF6B};
  if (picture.is("grey")) style.fill = {0xB9C4CB, 0x7F8E98};
  // For a golden background.
  if (picture.is("dark")) style = {.fill = {0x4A2506, 0x4A2506}, .outline = 0x4A2506, .outlineWidth = 0};
  const std::u32string signs = codePoints(picture.caption);
  if (signs.empty()) return;
  const bool down = picture.is("column");
  const auto count = static_cast<double>(signs.size());
  const double cell = picture.width / (down ? 1 : count), tall = picture.height / (down ? count : 1),
               height = tall * .82;
  // Wide enough for the digit and its outline to fill the cell.
  const double widened = std::min(1.3, cell / (height * .88));
  for (size_t i = 0; i < signs.size(); ++i) {
    const double x = down ? 0 : cell * static_cast<double>(i), y = down ? tall * static_cast<double>(i) : 0;
    const auto ownCell = canvas.clip(box(x, y, cell, tall));
    const auto placed = canvas.move(x + cell / 2, y + tall / 2);
    const auto fitted = canvas.stretch(signs[i] < 0x80 ? widened : 1, 1);  // Chinese characters are square already
    const std::string sign = signs[i] == U'⑩' ? "10" : utf8(signs[i]);
    if (areDigits(sign))
      drawDigits(canvas, 0, 0, sign, height, style);
    else
      canvas.text(0, 0, sign, height,
                  {.fill = style.fill.light, .bold = .05, .outline = static_cast<int>(style.outline)});
  }
}

}  // namespace painter
