#pragma once
#include <array>

#include "engine/scene/geometry.h"

// Where the ten outfield players of a formation stand on the small pitches of previews: on the home half, with (0, 0)
// in the middle. The visitors stand mirrored.
using FormPos = std::array<Vec, 10>;
const FormPos* formPos(int formation);  // 1 to 12; none for any other
