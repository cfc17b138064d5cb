/*
 * Runs the room as a frame around one exchangeable panel. On entering it asks the server for the
 * terms, and the response fills "terms" and brings up the main panel. Panels read and change these
 * shared terms, and replace each other through showPanel. Two flags steer the way back: listOpen_
 * keeps the panel after a visit to a list, and inTalk_ makes the back button return to the main
 * panel first.
 */
#include "Scenes/Staff/Talk/StadiumNewManagerOffice.h"

#include <utility>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Scenes/Staff/Talk/TalkLines.h"
#include "Scenes/Staff/Talk/TalkMainPanel.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

const Door talkOfficeDoor{"StadiumNewManagerOffice", [](int) { return make<StadiumNewManagerOffice>(); }};

}  // namespace

bool StadiumNewManagerOffice::init() {
  const float middle = width() / 2, foot = LayoutHelp::getInstance()->getOffsetBottom() + 95;
  add(make<Sprite>("sd_bkg2.jpg"), size().middle(), -1);
  add(make<ImageView>("mo_light.png"), middle, staffAreaTop() - 63);
  add(make<ImageView>("mo_title.png"), middle, staffAreaTop() - 40);
  add(make<Sprite>("pc_mask.png"), middle, staffAreaBottom() + 13);
  diamonds_ = add(make<BalanceLabel>(texts::manageOffice("zuanshi"), 20.0f, Currency::Diamond), Vec{2, foot}, 2);
  diamonds_->setName("diamonds");
  diamonds_->setColor(colors::yellow);
  diamonds_->setVisible(false);
  count_ = add(make<TextView>("", 20.0f), width() - 10, foot);
  count_->setName("talks left");
  count_->setAnchor(1, 0.5f);
  addBarButton(*this, GmControl::createTextButton("zrgl", {this, &StadiumNewManagerOffice::zhenRongBtnCb}), 320);
  addBackBar(*this, 1);
  return true;
}

void StadiumNewManagerOffice::onEnter() {
  StaffPage::onEnter();
  observe("answerLost", &StadiumNewManagerOffice::onAnswerLost);
  // The flag counts for one return only. If a response was lost meanwhile, the terms are loaded
  // again, which also replaces the panel.
  if (std::exchange(listOpen_, false) && !terms.areInDoubt) return;
  askTerms();
  squad_.need({});
}

void StadiumNewManagerOffice::askTerms() {
  enter_.ask(this, &StadiumNewManagerOffice::enterCb, &StadiumManagerOfficeModel::enter);
}

void StadiumNewManagerOffice::enterCb(StadiumManagerOfficeModel& model) {
  // The fields not named here take their defaults, so "day" becomes today and "areInDoubt" false.
  // What is left is limit minus used: 3 allowed and 1 used leave 2.
  terms = {.freeLeft = model.getSumCount() - model.getCount(),
           .paidLeft = model.getDiamondMaxCount() - model.getDiamondCount(),
           .singlePrice = model.getBuyDiamond(),
           .groupPrice = model.getPositionDiamond(),
           .squadPrice = model.getDiamond(),
           .moreByPaying = model.getRechargeStatus() == 1,
           .moreByVip = model.getVipStatus() == 1};
  showMainPanel();
  diamonds_->setVisible(true);
}

void StadiumNewManagerOffice::showPanel(const Ref<TalkPanel>& panel) {
  if (panel_) panel_->remove();
  // Cleared before the new panel is added, because a panel may set its own text in onEnter, as
  // TalkAlonePanel does.
  showCount("");
  panel_ = add(panel);
  inTalk_ = true;
}

void StadiumNewManagerOffice::showMainPanel() {
  showPanel(make<TalkMainPanel>(*this));
  // Has to follow showPanel, which sets the flag to true for every panel.
  inTalk_ = false;
}

void StadiumNewManagerOffice::openList(const Ref<Layer>& list) {
  listOpen_ = true;
  LayerController::getInstance()->pushSubLayer(list);
}

void StadiumNewManagerOffice::leftItemCb(Object* sender) {
  // While a panel waits for a response or plays its animation, the button does nothing.
  if (!inTalk_)
    StaffPage::leftItemCb(sender);
  else if (!panel_->isBusy())
    showMainPanel();
}

void StadiumNewManagerOffice::zhenRongBtnCb() { LayerController::getInstance()->pushSubLayer(make<NewLineupLayer>()); }
