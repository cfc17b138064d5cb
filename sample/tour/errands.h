#pragma once
#include <span>
#include <string>

#include "sample/tour/album.h"

namespace sample {

// The way to a screen that takes several fitting choices, from the home screen of a fresh veteran club.
struct Errand {
  const char* screen;  // its class
  // What is tapped, parted by ", ": "name", "row/part of it", "list>row" (it is scrolled to), or "<pages" (a page
  // back).
  const char* taps;
};

std::span<const Errand> errands();

// Begins at home and ends with the screen's picture. Answers the fault, or "".
std::string runErrand(Game& game, Album& album, const Errand& errand);

}  // namespace sample
