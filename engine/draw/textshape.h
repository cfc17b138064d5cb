#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

// Where the signs of a text stand, by their widths alone.
struct TextShape {
  struct Sign {
    uint16_t glyph;
    float x;  // of the pen, from the line's start
  };
  struct Line {
    size_t end;  // in "signs", after its last one
    float width;
  };
  std::vector<Sign> signs;  // without blanks
  std::vector<Line> lines;
  float width = 0;  // of the widest line

  // Chinese and what is set like it: a line may end after each sign.
  static bool standsAlone(char32_t point) { return point >= 0x2E80 || (point >= 0x2010 && point <= 0x2027); }

  // Signs that no line begins with.
  static bool closes(char32_t point) {
    return std::u32string_view(U"，。、！？；：）》」』】”’…,.!?;:)%").find(point) != std::u32string_view::npos;
  }

  // Width 0: lines end only where the text says so.
  TextShape(std::string_view text, float fontSize, float width);
};
