#pragma once
#include "Model/Clans/Clan/ClanStandings.h"
#include "engine/ui/widgets.h"

inline constexpr const char* kBatterRow = "ClanMatchOrderCell.json";
inline constexpr size_t kBatters = 5;  // so many play for a formation

// Badge, level, name, the picture of a rank, and the ratings, which begin at "ratingsX".
void showClanClub(Widget& row, const ClanMatchOrderVo& club, int rankPicture, float ratingsX);

// A row of kBatterRow without its mark and its button; none: the place is empty.
void showBatter(Widget& row, const ClanMatchOrderVo* club);
