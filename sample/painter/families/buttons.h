#pragma once
#include <string>

#include "sample/painter/drawing/palette.h"

namespace painter {

struct Face {
  Colour top, bottom, rim, ink;  // ink: outline of the word
};

struct Key {
  double w, h;  // of the whole, shadow included
  std::string word;
  std::string symbol;
  Face face;
  int state = 1;    // 1 normal, 2 pressed, 3 off, 4 done
  double size = 0;  // of the word; 0: as the height asks
  double up = 0;    // above the middle
  double side = 0;  // left clear at both ends
};
void drawButton(Canvas& canvas, const Key& key);

}  // namespace painter
