/*
 * Supplies the equipment collection's part of the ranking: the layouts, the request for a tab, and
 * the columns for the completion rate and the rewards. The base class handles the tabs, the
 * answers and the common columns.
 */
#include "Scenes/Collections/Collection/EquipActiveRankLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Util/Helpers/LayoutHelp.h"

bool EquipActiveRankLayer::init() {
  constexpr float kTipRoom = 40;
  initLayout({.title = "scphb", .layout = "EquipAchieveRank.json", .row = "EquipAchieveCell.json", .foot = kTipRoom});
  // Centred in the strip of 40 that .foot keeps free below the list.
  add(make<Label>(texts::guide("esr_rank_tip"), 18.0f, Color{255, 246, 0}), width() / 2,
      LayoutHelp::getInstance()->getMidLayoutBottom() + kTipRoom / 2);
  return true;
}

bool EquipActiveRankLayer::requestRanks(int type) {
  return model_.send(this, &EquipActiveRankLayer::enterCb, &EquipAchieveModle::getRankInfo, type);
}

void EquipActiveRankLayer::showOwnColumns(Widget& row, const AchieveRankVo& club) {
  // An empty rate is shown as "0.0%".
  row.get<TextView>("collectRat")->setText((club.getCollectRat().empty() ? "0.0" : club.getCollectRat()) + "%");
  showGoods(*row.get("pro"), club.propDic, {.first = {60, 45}, .width = 52, .step = 60, .centred = true});
}
