/*
 * Shows a list of awards on a black panel. The model is asked on entering, its answer is kept in
 * awards_, and setting the row count lets the list draw rows by index from there.
 */
#include "Scenes/Leagues/Ladder/LadderAwardLayer.h"

#include "Scenes/Common/Goods/GoodsRow.h"
#include "engine/base/text.h"

bool LadderAwardLayer::init() {
  add(make<Panel>(width(), height()), Vec{}, -2)->setBackground(Color{0, 0, 0, 255});
  add(GmControl::createTitle("ttsjl"), width() / 2, top() + 34);
  rows_ = addRows("ladderAwardCell.json", {this, &LadderAwardLayer::showRow});
  rows_->setMargin(5);
  addBackBar(*this, 100);
  return true;
}

void LadderAwardLayer::onEnter() {
  SubLayer::onEnter();
  // loaded_ is set only in the callback, so entering again repeats the request until an answer has
  // come.
  if (!loaded_) request_.ask(this, &LadderAwardLayer::onAwardCb, &MatchedLadderModel::getAwardInfo);
}

void LadderAwardLayer::onAwardCb(MatchedLadderModel& model) {
  loaded_ = true;
  awards_ = model.awardDic;
  // The count comes after awards_ is stored, since showRow() looks its entry up there.
  rows_->setCount(awards_.count());
}

void LadderAwardLayer::showRow(Widget& row, size_t index) {
  const LadderAwardVo& award = *awards_.at(index);
  if (auto* board = as<Panel>(&row)) board->setBackground("panel010.png");
  row.get<TextView>("name")->setText(award.getName());
  row.get<ImageView>("icon")->load(formatted("ladder_award_%d.png", award.getId()));
  showGoods(row, award.propDic, {.first = {200, 48}, .step = 85, .origin = "4"});
}
