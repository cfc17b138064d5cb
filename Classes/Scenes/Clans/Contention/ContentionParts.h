#pragma once
#include "Control/GmControl.h"

// What several screens of the contention show.

inline constexpr Color kOwnSocietyColor{255, 200, 0};

// A society goes by the name and the emblem of its club.
std::string societyName(int club);
std::string societyName(int club, int channel, int sid);
std::string societyEmblem(int club);
void showHolderEmblem(ImageView& icon, int club);  // hidden for 0

// In "bar" and in the widget "rate".
void showDurability(Widget& stadium, const char* bar, int percent);

// On the back bar, in its middle or at its right end.
enum class BarPlace { Middle = 320, Right = 560 };
ControlButton* addBarButton(Node& screen, const Ref<ControlButton>& button, BarPlace place);
