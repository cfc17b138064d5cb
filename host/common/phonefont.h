#pragma once
#include "engine/draw/fontfile.h"

// "fonts/default.ttf" of the game's resources, else the phone's own Chinese font.
font::File phoneFont();
