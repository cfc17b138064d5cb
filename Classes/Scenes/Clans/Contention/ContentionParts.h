#pragma once
#include "engine/ui/widgets.h"

// What several screens of the contention show.

inline constexpr Color kOwnSocietyColor{255, 200, 0};

// A society goes by the name and the emblem of its club.
std::string societyName(int club);
std::string societyName(int club, int channel, int sid);
std::string societyEmblem(int club);
void showHolderEmblem(ImageView& icon, int club);  // hidden for 0

// In "bar" and in the widget "rate".
void showDurability(Widget& stadium, const char* bar, int percent);
