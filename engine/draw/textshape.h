#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

// Breaks a text into lines and calculates the positions of its characters, from their widths alone.
struct TextShape {
  struct Sign {
    uint16_t glyph;
    float x;  // position of the pen, from the start of the line
  };
  struct Line {
    size_t end;  // index in "signs" after the line's last one
    float width;
  };
  std::vector<Sign> signs;  // without blanks
  std::vector<Line> lines;
  float width = 0;  // of the widest line

  // Returns whether a line may end before and after this character. That is so for Chinese characters, and for those
  // that are set in the same way.
  static bool standsAlone(char32_t point) { return point >= 0x2E80 || (point >= 0x2010 && point <= 0x2027); }

  // Returns whether no line may begin with this character.
  static bool closes(char32_t point) {
    return std::u32string_view(U"，。、！？；：）》」』】”’…,.!?;:)%").find(point) != std::u32string_view::npos;
  }

  // With a width of 0, lines end only at the line breaks of the text.
  TextShape(std::string_view text, float fontSize, float width);
};
