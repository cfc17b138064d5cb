#pragma once
#include "engine/draw/fontfile.h"

// "fonts/default.ttf" of the game's resources, then those that a phone with this system folder uses itself: Chinese,
// emoji, and the others in its order.
std::vector<font::File> phoneFonts(const std::string& system);
