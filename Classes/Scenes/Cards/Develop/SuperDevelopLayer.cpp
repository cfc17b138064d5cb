/*
 * Shows three trainable levels of a player card and raises the selected one for items. A tap on a
 * type sets selectType_, and updatePro() then reads the card's level, the table row of the next
 * level and the counts in held_ to fill the costs and set isEnough_. The button sends a request
 * only while isEnough_ holds. The response brings new item totals and the new level, which
 * superDevelopCb() stores before it redraws the card.
 */
#include "Scenes/Cards/Develop/SuperDevelopLayer.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Data/Growth/CommonSuperTrain.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Util/Players/PlayerChanges.h"

namespace {

constexpr int kSuperTypes = 3, kSelectTag = 100;

// Returns a reference, so the same mapping serves the display and the write in superDevelopCb().
// Anything but 1 or 2 means the third level, so callers must keep type within 1 to 3.
int& superLevelOf(PlayerInstanceVo& player, int type) {
  return type == 1 ? player.mDAtkLevel : type == 2 ? player.mDDefLevel : player.mDGkLevel;
}

PlayerSuperTrainVo superTrainRow(int type, int level) {
  PlayerSuperTrainVo row;
  CommonSuperTrain::getInstance()->getCommonSuperTrain(type, level, row);
  return row;
}

}  // namespace

bool SuperDevelopLayer::init() {
  topLevel_ = CommonSuperTrain::getInstance()->getMaxTrainLevel();
  levelUpBtn_ = add(GmControl::createTextButton("texun", {this, &SuperDevelopLayer::shengjiBtnCallback}),
                    Vec{320, barButtonY()}, 2);
  // Stays disabled until updatePro() finds a selected type below the top level.
  levelUpBtn_->setEnabled(false);
  Widget* root = addSheetWith(*this, "SuperDevelopLayer.json", {width() / 2, top()});
  sheet_ = as<Widget>(root->parent());
  addSlot({320, develop::screenTop() - 248});
  types_ = root->get("bg1");
  for (int type = 1; type <= kSuperTypes; ++type) {
    itemOf(type).setTouchable(false);
    Widget* select = itemOf(type).get("select");
    // The tag carries the type to selectBtnCallback(), which subtracts the base again: 102 is type
    // 2.
    select->setTag(kSelectTag + type);
    select->onTap(this, &SuperDevelopLayer::selectBtnCallback);
  }
  awardBg_ = root->get("bg2")->get("award_bg");
  icons_ = awardBg_->addNode(make<CostStrip>(CostLook{.iconWidth = 0, .step = 160, .fontSize = 0}), 0, 7);
  return true;
}

void SuperDevelopLayer::onEnter() {
  DevelopPage::onEnter();
  // A type may be selected before the counts arrive, so their arrival runs updatePro() again.
  held_.ask({item::kPotential, item::kSuperDevelop}, {this, &SuperDevelopLayer::updatePro});
}

Widget& SuperDevelopLayer::itemOf(int type) const { return *types_->get(formatted("item%d", type)); }

void SuperDevelopLayer::updateInfo(PlayerInstanceVo& player) {
  for (int type = 1; type <= kSuperTypes; ++type) updateItem(type, superLevelOf(player, type));
  updatePro();
}

void SuperDevelopLayer::updateItem(int type, int level) {
  const PlayerSuperTrainVo row = superTrainRow(type, level);
  const bool isTop = row.getLevel() == topLevel_;
  Widget& item = itemOf(type);
  auto* digits = item.get("bun_bg")->get<PictureTextView>("num");
  digits->setText(row.getLevel());
  digits->setVisible(!isTop);
  item.get("lv")->setVisible(!isTop);
  item.get("max")->setVisible(isTop);
  item.get<TextView>("lv1")->setText(formatted("+%d", row.getAddOneValue()));
  // The second value is in hundredths of a percent: 250 shows as +2.5%.
  item.get<TextView>("lv2")->setText(formatted("+%.1f%%", row.getAddTwoValue() / 100.0));
}

void SuperDevelopLayer::selectBtnCallback(Widget* chosen) {
  if (!player()) return develop::toast("honour_show_tip");
  selectType_ = chosen->tag() - kSelectTag;
  for (int type = 1; type <= kSuperTypes; ++type) {
    Widget* select = itemOf(type).get("select");
    // The selected type takes no more taps, while the other two can be tapped again.
    select->setTouchable(type != selectType_);
    for (Widget* part : {&itemOf(type), select})
      if (auto* button = as<Button>(part)) button->setHighlighted(type == selectType_);
  }
  updatePro();
}

// The costs are always compared with the club's counts of the two training items, whatever items the table names.
void SuperDevelopLayer::updatePro() {
  // Also reached from the item response and from a card change, when there may be no selection or
  // no player yet.
  if (selectType_ == 0 || !player()) return;
  const int level = superLevelOf(*player(), selectType_);
  TextView &first = *awardBg_->get<TextView>("num1"), &second = *awardBg_->get<TextView>("num2");
  first.setText("");
  second.setText("");
  levelUpBtn_->setEnabled(level < topLevel_);
  // There is no next row to read at the top level, so the costs are emptied and the method ends
  // here.
  if (level >= topLevel_) return icons_->setCosts({});

  const PlayerSuperTrainVo next = superTrainRow(selectType_, level + 1);
  std::vector<Cost> costs{{next.getPropOne(), next.getPropOneCount()}};
  isEnough_ = held_[item::kPotential] >= next.getPropOneCount();
  showCount(first, held_[item::kPotential], next.getPropOneCount());
  // The second item is optional. When the row names one, isEnough_ needs both counts to suffice.
  if (next.getPropTwo() > 0) {
    costs.push_back({next.getPropTwo(), next.getPropTwoCount()});
    isEnough_ &= held_[item::kSuperDevelop] >= next.getPropTwoCount();
    showCount(second, held_[item::kSuperDevelop], next.getPropTwoCount());
  }
  // A single count stands in the middle. With two, the first moves left by 80, half the strip's
  // step of 160.
  first.setX(costs.size() == 1 ? 0 : -80);
  icons_->setCosts(costs);
}

void SuperDevelopLayer::shengjiBtnCallback() {
  if (!isEnough_) return void(CommonTip::show(texts::activity("not_enought_pro")));
  if (request_.waiting()) return;
  // The selection can change while the request runs, so the response must use this pair and not
  // the current one.
  requested_ = {bigCardId_, selectType_};
  request_.ask(this, &SuperDevelopLayer::superDevelopCb, &ReinforceModel::superDevelopPlayer, bigCardId_, selectType_);
}

void SuperDevelopLayer::superDevelopCb(ReinforceModel& model) {
  // The response has the remaining totals, not the amounts spent, so they replace the held counts.
  held_.set(item::kPotential, model.getPropNum1());
  held_.set(item::kSuperDevelop, model.getPropNum2());
  if (PlayerInstanceVo* trained = user().playerDic.at(requested_.cardId)) {
    superLevelOf(*trained, requested_.type) = model.getLevelUp();
    playerChanged(*trained, Announce::InLineup);
  }
  // Redraws the card on show now, which need not be the trained one.
  upDateBigCard(bigCardId_);
  user().teamInfo.setQianliProp(model.getPropNum1());
  notifications::post(kItemsCounted, model.getPropNum1());
  AnimateCommon::show({"sd_te.png", "sd_xun.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
}
