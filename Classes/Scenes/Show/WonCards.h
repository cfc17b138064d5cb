#pragma once
#include <vector>

#include "Data/Records/GoodsExVo.h"

// A player card (kind 1) or a piece of equipment (2) that a match has brought joins what the team owns.
void addWonCard(int kind, long long id, int tableId, int level);
void addWonCards(const std::vector<Ref<GoodsExVo>>& drops);  // the cards and pieces among them
