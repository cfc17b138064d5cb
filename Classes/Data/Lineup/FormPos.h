#pragma once
#include <array>

#include "engine/scene/geometry.h"

// The positions of a formation's ten outfield players on the small pitches of previews. They are on the home half, and
// (0, 0) is the middle of the pitch. For the visitors the positions are mirrored.
using FormPos = std::array<Vec, 10>;
const FormPos* formPos(int formation);  // formations 1 to 12; null for others
