/*
 * Lists the training bonuses with their progress and lets the player activate those that are
 * ready. The list request on entry and the activation share request_ and end in onAwards(), which
 * updates awards_ and the row count.
 */
#include "Scenes/Grounds/PreTrain/PreTrainAwardLayer.h"

#include "Data/Grounds/PreTrainData.h"
#include "Scenes/Grounds/PreTrain/PreTrainRules.h"

bool PreTrainAwardLayer::init() {
  setUp("xljl");
  list_ = addRows("txAwardItem.json", {this, &PreTrainAwardLayer::showAward});
  list_->setMargin(10);
  list_->onButton("btn", this, &PreTrainAwardLayer::activate);
  return true;
}

void PreTrainAwardLayer::onEnter() {
  PreTrainPage::onEnter();
  request_.ask(this, &PreTrainAwardLayer::onAwards, &PreTrainModel::getPreTrainAwardInfo);
}

void PreTrainAwardLayer::onAwards(PreTrainModel& model) {
  // Merges the answer by place: awards it doesn't mention stay as they are. Rows look awards up by
  // index without a null check, so the places have to run from 0 without gaps.
  for (auto [place, award] : model.awardDic) awards_.need(place) = award;
  list_->setCount(awards_.count());
}

void PreTrainAwardLayer::showAward(Widget& cell, size_t index) {
  const PreTrainAwardVo& award = *awards_.at(index);
  PreTrainAwardInfo info;
  PreTrainData::getInstance()->getPreTrainAwardInfo(award.getId(), info);
  cell.get<TextView>("name")->setText(info.getName());
  // The value is in tenths of a percent: 125 is shown as 12.5%.
  cell.get<TextView>("addValue")->setText(formatted("%.1f%%", info.getAddValue() / 10.0));
  cell.get<LoadingBar>("pro")->setPercent(
      static_cast<float>(pretrain::percentOf(award.getNewNum(), award.getNeedNum())));
  cell.get<TextView>("rate")->setText(formatted("%d/%d", award.getNewNum(), award.getNeedNum()));
  SuperRichText& text = replaceRichText(cell, info.getDesc(), 550);
  text.setPosition(302, text.getRealSize().height / 2 + 120);

  // An activated award has a stamp. The button keeps its pictures, since the row is reused for other awards.
  Widget* button = cell.get("btn");
  Node* stamp = cell.find("activated");
  if (!stamp) {
    stamp = button->parent()->add(make<ImageView>("tx_yjh.png"), button->position(), button->z());
    stamp->setName("activated");
  }
  stamp->setVisible(award.getStatus() == PreTrainAwardVo::kActivated);
  button->setVisible(!stamp->isVisible());
  // Of the awards without a stamp, those not yet ready keep a visible but disabled button.
  button->setEnabled(award.getStatus() == PreTrainAwardVo::kReady);
}

void PreTrainAwardLayer::activate(size_t index) {
  request_.ask(this, &PreTrainAwardLayer::onAwards, &PreTrainModel::getPreTrainAwardActive, awards_.at(index)->getId());
}
