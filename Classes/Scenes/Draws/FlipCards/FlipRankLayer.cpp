/*
 * Shows the rankings of one activity, with the player's own place and score in a strip at the
 * bottom. init() builds an empty list and empty labels; the answer to the request in onEnter()
 * fills them. The list gets its rows from fillRow(), which looks an index up in ranks_, so that
 * vector has to stay in step with the row count.
 */
#include "Scenes/Draws/FlipCards/FlipRankLayer.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/RioGoldItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Team/UserData.h"

bool FlipRankLayer::init() {
  constexpr float kStrip = 35;
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float upper = area.getMidLayoutTop(), lower = area.getMidLayoutBottom();
  const float title = addTitleStrip("ffb")->height();
  empty_ = add(make<Sprite>("emptylist.png"), width() / 2, upper - title - 70);
  empty_->setScale(0.5f);
  empty_->setVisible(false);
  list_ = add(
      make<MixedRowList>(Size{640, upper - lower - title - kStrip}, MixedRowList::Fill{this, &FlipRankLayer::fillRow}),
      10, lower + kStrip);
  Sprite& strip = *addBarStrip(*this, 99);
  myRank_ = addText(strip, "", {10, 18});
  myScore_ = addText(strip, "", {200, 18});
  description_ = addText(strip, "", {630, 18}, {.color = colors::yellow, .anchor = 1});
  addBackBar(*this);
  return true;
}

void FlipRankLayer::onEnter() {
  constexpr int kHomeBackground = 1;
  SubLayer::onEnter();
  BackfroundController::getInstance()->switchByTag(kHomeBackground);
  // Coming back to the layer with rows loaded sends no new request; after an empty answer the next
  // entry asks again.
  if (ranks_.empty())
    request_.ask(this, &FlipRankLayer::onGetRankInfoCb, &ActivityFlipModel::rankListInfo, activityId_);
}

void FlipRankLayer::onGetRankInfoCb(ActivityFlipModel& model) {
  ranks_.clear();
  for (auto [place, rank] : model.rankDic) ranks_.emplace_back(&rank);
  empty_->setVisible(ranks_.empty());
  // ranks_ is filled first because the row count lets the list ask for cells by index.
  list_->setRows(ranks_.size(), 85);
  setLayerLabel(model);
}

void FlipRankLayer::setLayerLabel(const ActivityFlipModel& model) {
  const int rank = model.getMyRank(), last = model.getMaxRank();
  // A place beyond the limit is not shown itself: with a limit of 100, place 140 gives the first
  // text with 100, and place 100 the second text with 100.
  myRank_->setText(rank > last ? texts::activity("flip_myrank1", last) : texts::activity("flip_myrank2", rank));
  myScore_->setText(texts::activity("flip_myscore", model.getScore()));
  description_->setText(texts::activity("flip_rankDes", model.getMaxScore()));
}

void FlipRankLayer::fillRow(Node& cell, size_t index) {
  constexpr Color kOwn{106, 255, 255};
  const FlipRankVo& rank = *ranks_[index];
  Node& row = *cell.add(make<Sprite>("dt_panel1.png"));
  row.setAnchor(0, 0);
  addFromLeft(row, make<Sprite>(formatted("flip_rank_%02d.png", rank.getType())), {15, 55});
  const std::string name = rank.getTeamName().empty() ? texts::activity("flip_noname") : rank.getTeamName();
  const bool isOwn = name == user().teamInfo.getTeamName();
  keepClear(addText(row, name, {15, 22}, {.size = 22, .color = isOwn ? kOwn : colors::white}));
  row.add(make<RioGoldItem>("flip_icon13.png"), 250, 35)->setNum(rank.getScore());
  // The negative step sets the goods from right to left: x = 560, 495, 430.
  showGoods(row, rank.propDic, {.first = {560, 40}, .width = 60, .step = -65, .origin = "2"});
}
