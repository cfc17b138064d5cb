/*
 * Turns the table row for star 8 into coins and two materials, written there as
 * "item|need#item|need".
 */
#include "Model/Cards/Develop/AwakenCost.h"

#include "Data/Growth/PlayerStarupCost.h"
#include "Util/Helpers/Util.h"

AwakenCost AwakenCost::read() {
  PlayerStarupCostVo row;
  PlayerStarupCost::getInstance()->getPlayerStarupCost(0, kStarAfter, row);
  AwakenCost cost;
  cost.coins = row.getGoldNum();
  const auto entries = Util::numbers(row.getProp(), "#", "|");
  if (entries.size() != std::size(cost.materials)) return cost;
  // A malformed entry leaves only its own material at 0.
  for (size_t i = 0; i < entries.size(); ++i)
    if (entries[i].size() == 2) cost.materials[i] = {entries[i][0], entries[i][1]};
  return cost;
}
