#pragma once
#include "engine/scene/geometry.h"

namespace sample {

// The painted rows and plates are too dark for deep red. This lighter red can be read on them.
inline Color readableInk(Color color) {
  const bool deepRed = color.r >= 180 && color.g <= 60 && color.b <= 60;
  return deepRed ? Color{255, 84, 72} : color;
}

}  // namespace sample
