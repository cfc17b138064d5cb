/*
 * Passes the daily scores of the preliminary, their range and the player's rank to the common
 * chart.
 */
#include "Scenes/Countries/TopMatch/TopMatchGroup.h"

TopMatchGroup::TopMatchGroup() : DayScoreChart({.layout = "TopMatchGraph.json"}) {}

void TopMatchGroup::setConfigData(const TopMatchMainVo& main) {
  show(main.dayScoreDic, {main.getMinScore(), main.getMaxScore()}, main.getMyRank());
}
