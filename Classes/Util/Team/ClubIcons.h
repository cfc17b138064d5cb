#pragma once
#include <algorithm>
#include <iterator>

// The clubs that a user can choose, numbered from 1; everywhere else a club is known by its icon.
inline constexpr int kClubIcons[] = {20101, 20508, 20402, 20318, 20506, 20317,
                                     20105, 20120, 20502, 20504, 20505, 20404};

constexpr int clubOfIcon(int icon) {  // returns 0 for any other icon
  const auto* found = std::find(std::begin(kClubIcons), std::end(kClubIcons), icon);
  return found == std::end(kClubIcons) ? 0 : static_cast<int>(found - kClubIcons) + 1;
}

// Returns whether this is one of two clubs whose players count for every user like those of his own club.
constexpr bool isGeneralClub(int icon) { return icon == 20888 || icon == 21000; }
