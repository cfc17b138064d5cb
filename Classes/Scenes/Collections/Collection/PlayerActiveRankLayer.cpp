/*
 * Supplies the general ranking page with the title, layout and row of the player collection. It
 * requests the ranks of a given type through model_ and adds the club's icon to each row.
 */
#include "Scenes/Collections/Collection/PlayerActiveRankLayer.h"

#include "Util/Phone/AuditUtil.h"

bool PlayerActiveRankLayer::init() {
  initLayout({.title = "qysjphb", .layout = "PlayerAchieveRank.json", .row = "PlayerAchieveCell.json"});
  return true;
}

bool PlayerActiveRankLayer::requestRanks(int type) {
  return model_.send(this, &PlayerActiveRankLayer::enterCb, &PlayerAchieveModle::getRankInfo, type);
}

void PlayerActiveRankLayer::showOwnColumns(Widget& row, const AchieveRankVo& club) {
  row.get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(club.getIcon(), "icondefault.png"));
}
