/*
 * Gives the shared chart the nation cup's pictures and feeds it the daily scores, their limits and
 * the player's rank from the main record.
 */
#include "Scenes/Countries/Nation/NationMatchGroup.h"

NationMatchGroup::NationMatchGroup()
    : DayScoreChart({.layout = "NationMatchGraph.json", .spareAbove = 1, .spareBelow = 1}) {
  form().get<ImageView>("img_bg")->load("nation_bg6.png");
  form().get<ImageView>("img_title")->load("nation_bg14.png");
}

void NationMatchGroup::setConfigData(const NationMainVo& main) {
  show(main.dayScoreDic, {main.getMinScore(), main.getMaxScore()}, main.getMyRank());
}
