/*
 * Fills each of the two pops from one response and then switches tabs without a further request.
 * FaCupPop::init loads the layout and sets a RankBoard in the place of its list; onEnter sends the
 * request of the subclass, whose callback stores the data and calls loaded. That shows the current
 * tab: showTab gives the board the number of rows, and the board uses showRow to fill them.
 */
#include "Scenes/Games/FaCup/FaCupRankPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Names.h"

namespace {

constexpr int kFirstRanking = 2;
const RankKind kCupRanks{.tabs = {{1, "faCupRankCell.json", "btn1"},
                                  {kFirstRanking, "faCupRankCell.json", "btn2"},
                                  {3, "faCupRankCell.json", "btn3"}},
                         .look = RankKind::Dimmed};
const RankKind kCupAwards{.tabs = {{1, "faCupAwardCell.json", "btn1"}, {2, "faCupAwardCell.json", "btn2"}},
                          .look = RankKind::Dimmed};

// Ranks 1 to 3 have their own pictures, 4 to 20 share the fourth, and from 21 on the fifth is
// used. topRank must be at least 1, since 0 would read before the table.
const char* bandPicture(int topRank) {
  constexpr const char* kBands[] = {"fa_rank_1.png", "fa_rank_2.png", "fa_rank_3.png", "fa_rank_4.png"};
  return topRank > 20 ? "fa_rank_5.png" : kBands[std::min(topRank, 4) - 1];
}

}  // namespace

bool FaCupPop::init() {
  if (!setUp({.board = ""})) return false;
  layout_ = addLayout(file_);
  layout_->setY(height() / 2 - 50);
  layout_->get("closeBtn")->onTap(this, &Pop::close);
  Widget& place = *layout_->get("listView");
  // The list of the layout is just a placeholder, which gives the board its size, corner and
  // order.
  place.setVisible(false);
  rows_ = place.parent()->add(make<RankBoard>(kind_, place.size(), RankBoard::Fill(this, &FaCupPop::showRow)),
                              Vec{place.box().x, place.box().y}, place.z());
  rows_->useWidgets(*layout_);
  rows_->onTab = {this, &FaCupPop::showTab};
  return true;
}

void FaCupPop::onEnter() {
  Pop::onEnter();
  // The flag is cleared by loaded and not here, so a pop that got no answer asks again the next
  // time it is entered.
  if (needLoad_) requestAward();
}

void FaCupPop::loaded() {
  needLoad_ = false;
  showTab(rows_->tab());
}

FaCupRankPop::FaCupRankPop(int activityId) : FaCupPop(activityId, "faCupRankPop.json", kCupRanks) {}

bool FaCupRankPop::init() {
  if (!FaCupPop::init()) return false;
  // The board exists only after the init of the base, so the tab is chosen last.
  rows_->choose(kFirstRanking);
  return true;
}

void FaCupRankPop::requestAward() { model_.ask(this, &FaCupRankPop::onAwardCb, &FaCupModel::rankInfo, activityId_); }

void FaCupRankPop::onAwardCb(FaCupModel& model) {
  ranks_ = model.ranks;
  loaded();
}

void FaCupRankPop::showTab(int tab) {
  const FaRankListVo& ranking = ranks_.need(tab);
  rows_->show(static_cast<size_t>(ranking.rankList.count()));
  Widget& own = *layout_->get("board");
  own.get<TextView>("startTime")->setText(ranking.getStartTime());
  own.get<TextView>("endTime")->setText(ranking.getEndTime());
  // A rank of 0 means that the club has none, and a text takes its place.
  own.get<TextView>("rank")->setText(ranking.getMyRank() ? std::to_string(ranking.getMyRank())
                                                         : texts::activity("fanorank"));
  own.get<TextView>("score")->setText(ranking.getMyScore());
}

void FaCupRankPop::showRow(Widget& row, size_t index) {
  const FaRankListVo* ranking = ranks_.at(rows_->shownTab());
  const GameRankVo* club = ranking ? ranking->rankList.at(static_cast<int>(index)) : nullptr;
  if (!club) return;
  row.get<TextView>("rank")->setText(club->getRank());
  putName(*row.get<TextView>("name"), club->getTeamName());
  row.get<TextView>("score")->setText(club->getScore());
}

FaCupAwardPop::FaCupAwardPop(int activityId) : FaCupPop(activityId, "faCupAwardPop.json", kCupAwards) {}

void FaCupAwardPop::requestAward() { model_.ask(this, &FaCupAwardPop::onAwardCb, &FaCupModel::awardInfo, activityId_); }

void FaCupAwardPop::onAwardCb(FaCupModel& model) {
  awardDic1_ = model.awardDic1;
  awardDic2_ = model.awardDic2;
  loaded();
}

void FaCupAwardPop::showRow(Widget& row, size_t index) {
  const PeakAwardVo* band = awards(rows_->shownTab()).at(static_cast<int>(index));
  if (!band) return;
  // Without a top rank the picture of the row stays as it is, and bandPicture is not called with a
  // 0.
  if (band->getTopRank() > 0) row.get<ImageView>("img")->load(bandPicture(band->getTopRank()));
  showGoods(row, band->awardPackage.goods, {.first = {150, 55}, .step = 85, .origin = "2"});
}
