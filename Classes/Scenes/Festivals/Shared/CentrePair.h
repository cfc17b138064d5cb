#pragma once
#include "Scenes/Common/Labels/InLine.h"

// Two that were put by their left ends, as one line about the place.
inline void centrePair(Node& first, Node& second, float middle, float gap = 0) {
  first.setX(middle - (first.width() + second.width() + gap) / 2);
  putBehind(second, first, gap);
}
