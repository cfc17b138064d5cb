#pragma once
#include <cstdint>
#include <string_view>

#include "engine/draw/pages.h"

// The system's fonts: how wide signs are, and their pictures at each size. What the first font lacks is looked up in
// the others, and what none has is left out.
namespace font {

// A line's parts as shares of the font size. The middle of Chinese signs and capitals is the middle of the line,
// whatever font the system has.
constexpr float kLine = 1.2f, kAscent = 0.97f;

constexpr char32_t kJoiner = 0x200D;  // makes one emoji of its neighbours

struct Sign {
  uint16_t glyph = 0;  // a number of its own in all fonts together; 0: nothing to be seen
  float advance = 0;   // share of the font size
};
const Sign& sign(std::u32string_view text, size_t at);  // its neighbours can vary a sign

// Signs that only join others or vary the one before them: they are never seen, and are deleted with it.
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
  bool coloured = false;  // and takes no other colour
};
int glyph(uint16_t sign, const Look& look);  // stays valid
const Glyph& ready(int glyph);               // on the hardware
void forgetSpots();
void afterFrame();

}  // namespace font
