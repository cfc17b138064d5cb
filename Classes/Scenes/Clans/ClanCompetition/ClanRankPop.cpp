#include "Scenes/Clans/ClanCompetition/ClanRankPop.h"

#include "Base/Texts.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanCompetition/ClanRankRow.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "engine/base/text.h"

namespace {

constexpr int kLeadingClans = 1, kOwnSurroundings = 2;
const RankKind kClanRanks{
    .tabs = {{kLeadingClans, kClanRankRow, "leftBtn"}, {kOwnSurroundings, kClanRankRow, "rightBtn"}},
    .look = RankKind::Dimmed,
    .emptyWidget = "wu"};

}  // namespace

ClanRankPop::ClanRankPop(int formation) : formation_(formation) {
  setUp({.board = ""});
  Widget* root = addLayout("ClanRankPop.json");
  root->get("closeBtn")->onTap(this, &Pop::close);
  ownRank_ = root->get<TextView>("myRank");
  ownRank_->setVisible(false);
  Widget& list = *root->get("listview");
  ranks_ = putInPlaceOf(list, make<RankBoard>(kClanRanks, list.size(), RankBoard::Fill(this, &ClanRankPop::fillRow)));
  ranks_->useWidgets(*root);
  ranks_->onTab = {this, &ClanRankPop::requestRankInfo};
}

void ClanRankPop::onEnter() {
  Pop::onEnter();
  requestRankInfo();
}

void ClanRankPop::requestRankInfo() {
  if (request_.send(this, &ClanRankPop::onRankInfoCb, &ClanModel::clanRankInfo, formation_, ranks_->tab()))
    ranks_->markRequested();
}

void ClanRankPop::onRankInfoCb(ClanModel& model) {
  if (!ranks_->accepts(model)) return;
  myRank_ = model.getMyRank();
  clans_ = model.rankDic;
  ranks_->show(clans_.count());
  ownRank_->setVisible(!clans_.empty() && ranks_->tab() != kLeadingClans);
  ownRank_->setText(texts::clanNew("my_rank", myRank_));
}

void ClanRankPop::fillRow(Widget& row, size_t index) {
  const ClanRankVo& clan = *clans_.at(index);
  showClanRankRow(row, clan, formatted("%s-%d", clan.getCorpsName(), clan.getFormation()), myRank_);
}
