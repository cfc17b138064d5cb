#pragma once
#include "engine/base/notifications.h"

// The main tabs of the home screen, and the pages that can be reached like one.
namespace tab {

inline constexpr int kHome = 1;
inline constexpr int kCareer = 2;
inline constexpr int kMatches = 3;
inline constexpr int kLineup = 4;
inline constexpr int kRecharge = 27;
inline constexpr int kVip = 28;  // the page of VIP privileges, beside the recharge page
inline constexpr int kRecruit = 29;
inline constexpr int kScoutShop = 30;
inline constexpr int kNobleOffer = 40;
inline constexpr int kHelp = 41;

}  // namespace tab

// Opens a tab from anywhere, and closes everything above the tabs.
inline void goToTab(int tab) { notifications::post("bottommenu", tab); }
