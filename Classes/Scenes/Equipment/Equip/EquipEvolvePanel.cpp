/*
 * Raises the chosen piece by one star and shows beforehand what that gives and costs. The base
 * class calls fill() once to build the widgets and redraw() when the piece changes, while
 * showCosts() also runs alone when the page is entered or the stone count arrives. A tap on the
 * button sends the request. onEquipEvolveCb() then raises the star of the local piece, empties the
 * large card and leaves the evolved piece in the preview.
 */
#include "Scenes/Equipment/Equip/EquipEvolvePanel.h"

#include <utility>

#include "Base/Texts.h"
#include "Data/Items/EquipmentLevel.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Equipment/Equip/EquipGrowth.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Tips/TipUtil.h"

void EquipEvolvePanel::fill() {
  // The preview has an empty tap handler. Its height is taken from card_, which init() has placed
  // before it calls fill().
  preview_ = sheet_->add(make<Slot>(TapItem::Handler(), CardSlotLook{.sign = ""}), 475, card_->position().y);
  preview_->card().setName("preview");
  now_ = addColumn(*board_, "attribute", {165, 450}, 40);
  next_ = addColumn(*board_, "next attribute", {475, 450}, 40);
  addText(*board_, texts::reinforce("xyoy"), {50, 335});
  coins_ = addCoins(*board_, "coins", {140, 335});
  addText(*board_, texts::reinforce("jhxy"), {380, 335});
  price_ = addCoins(*board_, "price", {470, 335});
  Sprite* frame = board_->add(make<Sprite>("propertybkg000.png"), 320, 210);
  frame->add(make<Sprite>("717.png"), frame->size().middle());
  stones_ = board_->add(make<Label>("", 20.0f), 320, 145);
  stones_->setName("stones");

  const float barY = barButtonY();
  add(GmControl::createImageButton("btn_text_gzjs.png", {this, &EquipEvolvePanel::guizeCallback}), 560, barY);
  evolve_ = add(GmControl::createTextButton("jinhua", {this, &EquipEvolvePanel::equipUpgradeCallback}), 320, barY);
}

void EquipEvolvePanel::onEnter() {
  EquipGrowthPage::onEnter();
  // Drops a piece whose stars lie outside this page's range, for example after it was raised
  // elsewhere.
  if (piece() && !suits(*piece())) show(0);
  stoneCount_.ask(this, &EquipEvolvePanel::onGetPropertyNum, &PropertyModel::getPropertyNum, item::kEvolveStone);
  showCosts();
}

void EquipEvolvePanel::autoOnEnter() { goOnWithLesson(); }

void EquipEvolvePanel::goOnWithLesson() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (!guide.checkCurHelper(lesson::kEquipGrowth)) return;
  guide.checkHelpStep(lesson::kEquipGrowth, 4, {});
  // The exchange returns the old flag while setting it, so the status is updated at most once for
  // each panel.
  if (!std::exchange(lessonReported_, true)) make<EquipmentModel>()->updateGuideStatus();
}

bool EquipEvolvePanel::suits(const EquipmentInstanceVo& piece) const {
  // The upper bound is excluded, since a piece that has reached it can't gain another star here.
  return piece.getStar() >= kFirstGrowingStar && piece.getStar() < kMostPlainStars;
}

void EquipEvolvePanel::redraw() {
  const EquipmentInstanceVo* shown = piece();
  evolve_->setEnabled(shown != nullptr);
  showCosts();
  if (!shown) {
    preview_->clear();
    now_.setVisible(false);
    return next_.setVisible(false);
  }
  const Ref<ConfigEquipItem> evolved = itemOfPiece(*shown);
  // Id 0 stands for no piece on these pages, so the preview isn't taken for the owned one.
  evolved->equipVo.setId(0);
  evolved->equipVo.setStar(shown->getStar() + 1);
  preview_->show(evolved);
  // Grey marks a piece that doesn't exist yet. onEquipEvolveCb() turns it off after a success.
  preview_->card().setGrayEnabled(true);
  showAttributes(*shown, shown->getStar() + 1, shown->getLevel());
}

void EquipEvolvePanel::showCosts() {
  constexpr Color kEnoughCoins{21, 181, 36};
  EquipmentLevel& table = *EquipmentLevel::getInstance();
  const EquipmentInstanceVo* shown = piece();
  // The tables are read by the initial star and the star to be reached: a piece now at 4 asks for
  // 5.
  const int price = shown ? table.getEvolveCoinBySatr(shown->getInitStar(), shown->getStar() + 1) : 0;
  const int stones = shown ? table.getEvolvePropBySatr(shown->getInitStar(), shown->getStar() + 1) : 0;
  const long long coins = user().teamInfo.getCoin();
  price_->setText(std::to_string(price));
  coins_->setText(std::to_string(coins));
  // The exact price is enough: 500 coins for a price of 500 aren't red.
  coins_->setColor(coins < price ? colors::red : kEnoughCoins);
  showCount(*stones_, ownedStones_, stones, {.enough = colors::yellow});
}

void EquipEvolvePanel::onGetPropertyNum(PropertyModel& model) {
  ownedStones_ = model.getPropNum();
  user().teamInfo.setEquipProp(ownedStones_);
  showCosts();
}

void EquipEvolvePanel::guizeCallback() {
  constexpr int kRule = 31;
  CommonRulePop::show(kRule);
}

void EquipEvolvePanel::equipUpgradeCallback() {
  // The waiting test keeps a second tap from sending another request before the first is answered.
  if (!checkChosen() || request_.waiting()) return;
  // Another piece may be chosen before the answer comes, so the callback uses this id instead of
  // equipId_.
  requestedId_ = equipId_;
  request_.send(this, &EquipEvolvePanel::onEquipEvolveCb, &EquipmentModel::equipmentEvolve, requestedId_);
}

void EquipEvolvePanel::onEquipEvolveCb(EquipmentModel& model) {
  if (model.getCode() != code::kSuccess)
    return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Training));
  ownedStones_ = model.getProp();
  TipUtil::getInstance()->setNeedRequestCostTip(1);
  // This must come before the evolved piece is drawn, because it runs redraw(), which clears the
  // preview and hides both columns. It also shows the new stone count.
  show(0);
  EquipmentInstanceVo* evolved = user().equipmentDic.at(requestedId_);
  if (!evolved) return;
  evolved->setStar(evolved->getStar() + 1);
  if (model.getPid() > 0 && model.getZhanli() > 0) playerChanged(model.getPid());
  soulHasGrown(*evolved);

  // The evolved piece stays on the right until another piece is chosen.
  preview_->show(itemOfPiece(*evolved));
  preview_->card().setGrayEnabled(false);
  showAttributes(*evolved, evolved->getStar(), evolved->getLevel());
  // The star has already been raised, so both columns now hold equal values and one is enough.
  // showAttributes() makes rows visible, so the hiding has to follow it.
  now_.setVisible(false);
  playFire();
}
