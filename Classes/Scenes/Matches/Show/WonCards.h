#pragma once
#include <vector>

#include "Scenes/Matches/Show/MatchKind.h"

// A player card (kind 1) or a piece of equipment (2) that a match has brought joins what the team owns.
void addWonCard(int kind, long long id, int tableId, int level);
void addWonDrops(const std::vector<Ref<GoodsExVo>>& drops);  // cards, pieces and items

// The goods and cards of a match become the team's, and a new level raises its red dots. Once for each match.
void noteWinnings(const MatchModel& match, const MatchKind& kind);
