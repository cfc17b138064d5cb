#pragma once
#include <string>

#include "sample/painter/drawing/palette.h"

namespace painter {

struct Face {
  Colour top, bottom, rim, ink;  // ink: outline of the word
};

struct Key {
  double w, h;  // of the whole button, including its shadow
  std::string word;
  std::string symbol;
  Face face;
  int state = 1;    // 1 normal, 2 pressed, 3 disabled, 4 done
  double size = 0;  // size of the word; 0: depends on the height
  double up = 0;    // how far the word is above the middle
  double side = 0;  // width that stays transparent at both ends
};
void drawButton(Canvas& canvas, const Key& key);

}  // namespace painter
