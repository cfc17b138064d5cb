/*
 * Makes test pictures from a number alone, so different benchmarks draw the same ones.
 */
#pragma once
#include <vector>

#include "engine/draw/label.h"
#include "engine/draw/sprite.h"

namespace bench {

// Makes small pictures of different sizes and colours.
inline Pixels pixels(int number) {
  // Number 7 is 24 + 2 * 8 = 40 wide and 24 + 1 * 8 = 32 high.
  Pixels made{24 + number % 5 * 8, 24 + number % 3 * 8, {}};
  // The cast keeps the low eight bits: for number 7, 259 becomes 3.
  for (int i = 0; i < made.width * made.height; ++i)
    for (const int part : {number * 37, number * 91, i, 255}) made.bytes.push_back(static_cast<uint8_t>(part));
  return made;
}
inline std::vector<Ref<Picture>> pictures(int count) {
  std::vector<Ref<Picture>> made;
  for (int i = 0; i < count; ++i) made.push_back(pictures::fromPixels(pixels(i)));
  return made;
}

}  // namespace bench
