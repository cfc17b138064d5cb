/*
 * Shows the ranking as a board with a single list: the base class calls requestRankList(), and the
 * answer goes back to its showRanks() and showOwn().
 */
#include "Scenes/Games/LegendGame/LegendGameRankPanel.h"

bool LegendGameRankPanel::init() {
  setUp("", "phb");
  addBoard({{0, "legendGameRank.json"}});
  return true;
}

void LegendGameRankPanel::requestRankList() {
  model_.ask(this, &LegendGameRankPanel::rankListCb, &ActivityLegendGameModel::getRankInfo);
}

void LegendGameRankPanel::rankListCb(ActivityLegendGameModel& model) {
  showRanks(model.rankList);
  showOwn(model.getMyRank(), model.getMyScore(), "fc_tip2");
}

bool LegendGameRankLayer::init() {
  if (!LegendGameRankPanel::init()) return false;
  board().setX(10);
  return true;
}
