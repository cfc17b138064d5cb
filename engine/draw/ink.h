#pragma once
#include "engine/scene/geometry.h"

namespace font {

// The colour in which texts of a given colour are drawn, for a host whose pictures are not those that the game chose
// its colours for. The labels keep their own colours. Null: all as given.
using Ink = Color (*)(Color);
void setInk(Ink ink);
// The same for the hints of edit boxes that are typed in black, and so are pale.
void setHintInk(Ink ink);
Color hintInk(Color color);

}  // namespace font
