#pragma once
#include "Model/Clans/Clan/ClanStandings.h"
#include "engine/ui/widgets.h"

inline constexpr const char* kBatterRow = "ClanMatchOrderCell.json";
inline constexpr size_t kBatters = 5;  // number of members who play for a formation

// Shows badge, level, name, the picture of a rank, and the ratings, which begin at "ratingsX".
void showClanClub(Widget& row, const ClanMatchOrderVo& club, int rankPicture, float ratingsX);

// Fills a row of kBatterRow, except its mark and its button. Null: the place is empty.
void showBatter(Widget& row, const ClanMatchOrderVo* club);
