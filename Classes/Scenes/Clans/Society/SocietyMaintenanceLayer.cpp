/*
 * Offers the maintenance actions as buttons, whose tags are the keys of the actions in maintDict_.
 * onMaintInfo fills in gains, prices and the action count; a tap then sends the button's tag, and
 * onMaintAction shows the new count and the gain. If the answer carries an event, its goods go to
 * gainGoods and SocietyMaintenancePop displays them.
 */
#include "Scenes/Clans/Society/SocietyMaintenanceLayer.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/GainFailure.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/taps.h"

bool SocietyMaintenanceLayer::init() {
  addFrame();
  chores_ = addCentred("societyMaintenance.json");
  for (Widget* button : chores_->widgets()) button->onTap(this, &SocietyMaintenanceLayer::requestMaintAction);

  const float foot = LayoutHelp::getInstance()->getOffsetBottom();
  add(make<ImageView>("so_maint_panel4.png"), 5, foot + 110)->setAnchor(0, 0.5f);
  auto* band = add(make<ImageView>("so_maint_panel0.png"), 5, foot + 150);
  band->setAnchor(0, 0.5f);
  actionLabel_ = band->add(make<TextView>("", 20.0f, Color{255, 255, 0}), 21, 0);
  actionLabel_->setAnchor(0, 0.5f);
  actionLabel_->setName("actions");
  // Gives the label a text before the first answer; both numbers are 0 then.
  updateXingdong(0);
  return true;
}

void SocietyMaintenanceLayer::onMaintInfo(SocietyModel& model) {
  if (!CommonTip::showFailure(model)) {
    // Has to come before updateXingdong, which prints maxCount_ beside the count.
    maxCount_ = model.getMaxCount();
    maintDict_ = model.maintenanceDic;
    updateXingdong(model.getCount());
    updatePanel();
  }
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kSociety)) guide.checkHelpStep(lesson::kSociety, 6, size().middle());
}

void SocietyMaintenanceLayer::updateXingdong(int count) {
  actionLabel_->setText(texts::society("xingdong", count, maxCount_));
}

void SocietyMaintenanceLayer::updatePanel() {
  for (Widget* button : chores_->widgets()) {
    const MaintenanceInfoVo* kind = maintDict_.at(button->tag());
    // A button without an entry keeps the layout's texts, and requestMaintAction ignores taps on
    // it.
    if (!kind) continue;
    button->get<PictureTextView>("gain")->setText(texts::society("mainttext1", kind->getPropNum()));
    // Each type other than kForCoins is shown as a price in diamonds.
    const bool isForCoins = kind->getType() == MaintenanceInfoVo::kForCoins;
    auto* price = button->get<PictureTextView>("price");
    price->setText(texts::society("mainttext2", kind->getNeedProp()));
    taps::markPrice(*price, !isForCoins);
    button->get<ImageView>("currency")->load(isForCoins ? "coin.png" : "diamond.png");
  }
}

void SocietyMaintenanceLayer::requestMaintAction(Widget* button) {
  // The tag is remembered only if the request was taken, so a refused tap can't change which gain
  // onMaintAction reports.
  if (maintDict_.has(button->tag()) &&
      model_.send(this, &SocietyMaintenanceLayer::onMaintAction, &SocietyModel::maintenanceAction, button->tag()))
    actionType_ = button->tag();
}

void SocietyMaintenanceLayer::onMaintAction(SocietyModel& model) {
  // A lack of money has its own pop, so it is picked out before the general check for failures.
  if (model.getCode() == code::kNoDiamonds || model.getCode() == code::kNoCoins)
    return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Grounds));
  if (showGainFailure(model)) return;
  updateXingdong(model.getCount());
  if (const MaintenanceInfoVo* kind = maintDict_.at(actionType_))
    CommonTip::show(texts::society("mainttext4", kind->getPropNum()));
  // An event is optional; without one the action ends with the tip about the gain.
  if (!model.maintenanceEvent) return;
  gainGoods(model.maintenanceEvent->propArray);
  Pop::show<SocietyMaintenancePop>(model.maintenanceEvent);
}

bool SocietyMaintenancePop::init() {
  setUp({.board = "so_maint_pop.png"});
  const float middle = board()->width() / 2, top = board()->height();
  addText(event_->getTitle(), 22, middle, top - 58);
  // Anchored at its top edge, so a longer description grows downwards and keeps clear of the
  // title.
  addText(event_->getDesc(), 20, middle, top - 116, 388, Align::Left)->setAnchor(0.5f, 1);
  showGoods(*board(), event_->propArray, {.first = {192, top - 270}, .width = 75, .step = 103});
  addButton("so_maint_ok_1t.png", "so_maint_ok_1t.png", middle, 58, {this, &SocietyMaintenancePop::close})
      ->setName("close");
  return true;
}
