#pragma once
#include "engine/draw/fontfile.h"

// Returns "fonts/default.ttf" of the game's resources, then the fonts that a phone with this system folder uses:
// Chinese, emoji, and the others in the phone's order.
std::vector<font::File> phoneFonts(const std::string& system);
