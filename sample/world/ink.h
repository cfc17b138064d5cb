#pragma once
#include "engine/scene/geometry.h"

namespace sample {

// The painted rows and plates are too dark for deep red and deep blue. These lighter ones can be read on them.
inline Color readableInk(Color color) {
  const bool deepRed = color.r >= 180 && color.g <= 60 && color.b <= 60;
  const bool deepBlue = color.b >= 180 && color.r <= 60 && color.g <= 60;
  return deepRed ? Color{255, 84, 72} : deepBlue ? Color{79, 180, 245} : color;
}

}  // namespace sample
