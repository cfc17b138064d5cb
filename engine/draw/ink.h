#pragma once
#include "engine/scene/geometry.h"

namespace font {

// Sets a function that converts the colour of each text when it is drawn. It is for hosts whose pictures differ from
// those for which the game's colours were chosen. The labels keep their own colours. Null: no conversion.
using Ink = Color (*)(Color);
void setInk(Ink ink);
// Does the same as setInk(), for the placeholders of edit boxes whose text is black.
void setHintInk(Ink ink);
Color hintInk(Color color);

}  // namespace font
