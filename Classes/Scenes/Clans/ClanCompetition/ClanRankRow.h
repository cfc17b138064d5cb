#pragma once
#include "Model/Clans/Clan/ClanStandings.h"
#include "engine/ui/widgets.h"

inline constexpr const char* kClanRankRow = "clanRankRow.json";

// Shows a clan in a ranking. The row of "myRank" is highlighted.
void showClanRankRow(Widget& row, const ClanRankVo& clan, const std::string& name, int myRank);
