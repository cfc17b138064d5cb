#pragma once
#include "Scenes/Common/Labels/InLine.h"

// Places two nodes side by side, centred at "middle". Both are positioned by their left ends.
inline void centrePair(Node& first, Node& second, float middle, float gap = 0) {
  first.setX(middle - (first.width() + second.width() + gap) / 2);
  putBehind(second, first, gap);
}
