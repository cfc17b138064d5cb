#pragma once
#include "engine/draw/fontfile.h"

namespace phoneFonts {

font::File first();                // "fonts/default.ttf" of the game's resources, else the phone's own Chinese font
std::vector<font::File> others();  // the phone's own

// Those that a phone with this system folder uses itself: Chinese, emoji, then the others in its order.
std::vector<font::File> of(const std::string& system);

}  // namespace phoneFonts
