#pragma once
#include <vector>

#include "Scenes/Matches/Show/MatchKind.h"

// Adds a player card (kind 1) or a piece of equipment (kind 2) from a match to the team.
void addWonCard(int kind, long long id, int tableId, int level);
void addWonDrops(const std::vector<Ref<GoodsExVo>>& drops);  // adds cards, equipment and items

// Adds the goods and cards of a match to the team. After a new level also shows the red dots of new features. To be
// called once for each match.
void noteWinnings(const MatchModel& match, const MatchKind& kind);
