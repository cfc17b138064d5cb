#pragma once
#include "engine/scene/geometry.h"

// What the host needs to know about the box that the player types into, to show the phone's keyboard.
namespace keyboard {

bool hidesText();  // true for passwords
// Returns the area of the window that the player tapped to type. The box itself may be hidden, or move meanwhile.
const Rect& place();

}  // namespace keyboard
