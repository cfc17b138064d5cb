#pragma once
#include <cstdint>
#include <string_view>

#include "engine/draw/pages.h"

// The system's fonts: the widths of characters, and their pictures at each size. A character that the first font lacks
// is taken from the next that has it; one that no font has is left out.
namespace font {

// Height of a line, and distance from its top to the base line, as shares of the font size. With them the middle of
// Chinese characters and capitals is the middle of the line, whatever font the system has.
constexpr float kLine = 1.2f, kAscent = 0.97f;

constexpr char32_t kJoiner = 0x200D;  // joins its neighbours to one emoji

struct Sign {
  uint16_t glyph = 0;  // a number that is unique in all fonts together; 0: invisible
  float advance = 0;   // share of the font size
};
const Sign& sign(std::u32string_view text, size_t at);  // the neighbours of a character can change its look

// Returns whether a character only joins others or changes the one before it. Such characters are invisible, and are
// deleted together with that one.
bool onlyVaries(char32_t point);

struct Look {
  uint16_t pixels;      // font size
  uint8_t outline = 0;  // width in quarter pixels
  bool operator==(const Look&) const = default;
};
struct Glyph {
  Spot spot;
  int left = 0, top = 0;  // from the pen on the base line to the picture's upper left corner, y upwards
  int width = 0, height = 0;
  uint16_t sign = 0;
  Look look{};
  bool coloured = false;  // has its own colours and ignores the text's
};
int glyph(uint16_t sign, const Look& look);  // returns an index that stays valid
const Glyph& ready(int glyph);               // copies the glyph to the hardware if necessary
void forgetSpots();
void afterFrame();

}  // namespace font
