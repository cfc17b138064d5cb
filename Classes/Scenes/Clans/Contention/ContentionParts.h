#pragma once
#include "engine/ui/widgets.h"

// What several screens of the contention show.

inline constexpr Color kOwnSocietyColor{255, 200, 0};

// A society has the name and the emblem of its club.
std::string societyName(int club);
std::string societyName(int club, int channel, int sid);
std::string societyEmblem(int club);
void showHolderEmblem(ImageView& icon, int club);  // hidden for 0

// "bar": name of the loading bar. The widget "rate" shows the number.
void showDurability(Widget& stadium, const char* bar, int percent);
