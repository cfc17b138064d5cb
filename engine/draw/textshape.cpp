#include "engine/draw/textshape.h"

#include <algorithm>

#include "engine/base/text.h"
#include "engine/draw/font.h"

TextShape::TextShape(std::string_view text, float fontSize, float room) {
  if (text.empty() || !(fontSize > 0)) return;
  const std::u32string points = codePoints(text);
  signs.reserve(points.size());
  float x = 0, ink = 0;            // position of the pen; end of the last visible character
  size_t word = 0;                 // first character of the current word
  float wordX = 0, inkBefore = 0;  // where the word begins, and the width of the line without it
  size_t start = 0;                // first character of the current line
  bool mayEnd = false;             // whether the line may end after the last character

  const auto endLine = [&](size_t end, float wide) {
    lines.push_back({end, wide});
    width = std::max(width, wide);
    start = end;
  };
  const auto wordStarts = [&] { word = signs.size(), wordX = x, inkBefore = ink; };

  for (size_t i = 0; i < points.size(); ++i) {
    const char32_t point = points[i];
    if (point == '\n') {
      endLine(signs.size(), ink);
      x = ink = 0;
      wordStarts();
      mayEnd = false;
      continue;
    }
    const font::Sign& sign = font::sign(points, i);
    const float advance = sign.advance * fontSize;
    if (point == ' ' || point == '\t' || point == 0x3000) {
      x += advance;
      wordStarts();
      mayEnd = false;
      continue;
    }
    if ((standsAlone(point) || mayEnd) && !closes(point)) wordStarts();
    if (room > 0 && x + advance > room + 0.01f && signs.size() > start) {
      if (word > start) {  // the current word moves to the next line
        endLine(word, inkBefore);
        for (size_t k = word; k < signs.size(); ++k) signs[k].x -= wordX;
        x -= wordX;
      } else {  // the word is longer than a line
        endLine(signs.size(), ink);
        x = 0;
      }
      ink = x, wordX = 0, inkBefore = 0;
      if (x + advance > room + 0.01f && signs.size() > start) endLine(signs.size(), ink), x = 0, word = signs.size();
    }
    if (sign.glyph) signs.push_back({sign.glyph, x});
    x += advance;
    ink = x;
    mayEnd = standsAlone(point);
  }
  endLine(signs.size(), ink);
}
