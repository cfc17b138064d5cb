#pragma once
#include "engine/scene/geometry.h"

// What the host that shows the keyboard has to know of the box that is typed into.
namespace keyboard {

bool hidesText();  // a password is
// Where in the window the player tapped to type. The box itself may stand out of sight, or go there meanwhile.
const Rect& place();

}  // namespace keyboard
