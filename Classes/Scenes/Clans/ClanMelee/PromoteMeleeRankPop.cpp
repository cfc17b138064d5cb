/*
 * Loads the ranking of the clans each time the pop enters the stage, and shows it in a list whose
 * rows are filled by fillRow().
 */
#include "Scenes/Clans/ClanMelee/PromoteMeleeRankPop.h"

#include "Base/Texts.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanCompetition/ClanRankRow.h"

PromoteMeleeRankPop::PromoteMeleeRankPop() {
  setUp({.board = ""});
  Widget* root = addLayout("PromoteMeleeRankPop.json");
  root->get<ImageView>("titleBg")->load("pm_bg5.png");
  root->get("closeBtn")->onTap(this, &Pop::close);
  ownRank_ = root->get<TextView>("myRank");
  rows_ = addRowsInPlaceOf(*root->get("listview"), kClanRankRow, {this, &PromoteMeleeRankPop::fillRow});
}

void PromoteMeleeRankPop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &PromoteMeleeRankPop::onRankInfoCb, &ClanMeleeModel::clanPromoteMeleeRank);
}

void PromoteMeleeRankPop::onRankInfoCb(ClanMeleeModel& model) {
  myRank_ = model.getMyRank();
  clans_ = model.rankDic;
  // Comes after myRank_ and clans_ are set, because fillRow() reads both.
  rows_->setCount(clans_.count());
  ownRank_->setVisible(true);
  // A rank below 1 means that the clan isn't ranked, so a text without a number is shown.
  ownRank_->setText(myRank_ < 1 ? texts::clanNew("pm_no_in_rank") : texts::clanNew("my_rank", myRank_));
}

void PromoteMeleeRankPop::fillRow(Widget& row, size_t index) {
  const ClanRankVo& clan = *clans_.at(index);
  showClanRankRow(row, clan, clan.getCorpsName(), myRank_);
}
