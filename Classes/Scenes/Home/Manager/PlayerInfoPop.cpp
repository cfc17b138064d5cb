/*
 * Builds the manager's sheet as a scrolling column of panels and keeps it up to date while it is
 * open. init creates the widgets, and onEnter then subscribes to the timers and team changes,
 * draws the team and asks the server for items and honours. Those answers fill the wealth panel
 * later, each through its own callback. Between team updates, the timers raise the two supplies
 * locally. The buttons open other pops or layers, which call back into the sheet when something
 * has changed.
 */
#include "Scenes/Home/Manager/PlayerInfoPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/Honour/BadgeHonourLayer.h"
#include "Scenes/Grounds/Honour/BadgeWidgets.h"
#include "Scenes/Home/Manager/HonourInfoPop.h"
#include "Scenes/Home/Manager/ModifyNamePop.h"
#include "Util/Helpers/ClockText.h"
#include "Util/Phone/SystemUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

const Door door{"PlayerInfoPop", [](int) { return Ref<Layer>(make<PlayerInfoPop>()); }};

constexpr float kWidth = 500, kGap = 18;

}  // namespace

bool PlayerInfoPop::init() {
  if (!setUp({.board = "playerpop.png"})) return false;
  Node& pop = *board();
  auto* view = addWidgets(pop)->add(make<ScrollView>(), pop.width() / 2 - kWidth / 2, 10);
  view->setSize(kWidth, pop.height() - 120);
  sheet_ = view->add(make<Panel>());
  float height = 0;
  // Built from the bottom up, since positions count from below: the VIP panel comes first and the
  // team ends on top. If the first two panels were 100 and 240 high, they would start at 18 and
  // 136, and the running height would be 376.
  for (const Ref<Widget>& panel : {vipPanel(), supplyPanel(), wealthPanel(), teamPanel()}) {
    sheet_->add(panel, kWidth / 2 - panel->width() / 2, height + kGap);
    height += panel->height() + kGap;
  }
  sheet_->setSize(kWidth, height);
  // Needs the final height of the sheet, so it follows the loop and setSize.
  view->setInnerSize(sheet_->size());
  addButton("signinclose.png", "signinclose.png", pop.width() - 70, pop.height() - 95, {this, &Pop::close})
      ->setName("close");
  return true;
}

void PlayerInfoPop::onEnter() {
  ScreenPop::onEnter();
  observe("recoverytilitimer", &PlayerInfoPop::updateTiliTimer);
  observe("recoveryjinglitimer", &PlayerInfoPop::updateJingliTimer);
  observe("teaminfo", &PlayerInfoPop::updateTeam);
  updateTeam();
  // The flags are set only in the callbacks, so entering again repeats a request that was never
  // answered, but not one that was.
  if (!hasItems_) items_.ask(this, &PlayerInfoPop::onProCb, &PropertyModel::getSomePropertyNum, "1101-1142");
  if (!hasHonours_) requestHonorInfo();
}

void PlayerInfoPop::requestHonorInfo() { honours_.ask(this, &PlayerInfoPop::honorInfoCb, &HonourModel::getTeamInfo); }

void PlayerInfoPop::show(Supply& supply) {
  supply.now = std::clamp(supply.now, 0, supply.most);
  supply.amount->setText(supply.now);
  // The ring shows what is missing from the usual amount: 30 of 120 gives 0.75. The amount may
  // exceed the usual one up to "most", and max keeps the ring at 0 then.
  supply.ring->setValue(std::max(0.0f, 1 - static_cast<float>(supply.now) / static_cast<float>(supply.usual)));
}

// "seconds" is the time until the supply is full. It gains a point whenever this time is a multiple of secondsAPoint.
void PlayerInfoPop::tick(Supply& supply, int seconds) {
  supply.full->setText(clockText(seconds));
  supply.next->setText(clockText(seconds % supply.secondsAPoint));
  // Zero is a multiple of everything, so it needs its own test. With 360 seconds a point, 720 adds
  // a point and 700 only changes the times.
  if (seconds == 0 || seconds % supply.secondsAPoint != 0) return;
  ++supply.now;
  show(supply);
}

void PlayerInfoPop::onProCb(PropertyModel& model) {
  hasItems_ = true;
  constexpr std::pair<int, const char*> kItems[] = {{1101, "lab1_3"}, {1142, "lab1_4"}};
  for (const auto& [item, label] : kItems) {
    // An item the team doesn't hold has no entry, and its label shows 0.
    const PropertyVo* held = model.propNumDic.at(item);
    wealth_->get<TextView>(label)->setText(held ? held->getPropNum() : 0);
  }
}

void PlayerInfoPop::honorInfoCb(HonourModel& model) {
  hasHonours_ = true;
  const auto text = [&](const char* name, const std::string& shown) { wealth_->get<TextView>(name)->setText(shown); };
  auto* level = wealth_->get<PictureTextView>("level");
  level->setText(model.getColectLevel());
  text("name", model.getAcheieveName());
  // Puts the name 8 behind the right edge of the level, whose width depends on the digits just
  // set. With x = 100, width 32 and anchor 0.5 that is 100 + 16 + 8 = 124.
  wealth_->get("name")->setX(level->position().x + level->width() * (1 - level->anchor().x) + 8);
  text("lab1", std::to_string(model.getColectDot()));
  text("lab2", model.getColectPer().empty() ? "0.0%" : model.getColectPer() + "%");
  text("lab3", texts::reinforce("eq_level", model.getAcheieveLevel()));
  text("lab4", std::to_string(model.getAcheieveScore()));
  for (int i = 0; i < 4; ++i) badges_[i]->setData(model.badgeDic.at(i + 1));
}

void PlayerInfoPop::copyCallback() {
  SystemUtil::getInstance()->copyText(user().getUid());
  CommonTip::show(texts::activity("copysuccess"));
}
void PlayerInfoPop::modifyNameCallback() { ModifyNamePop::show({this, &PlayerInfoPop::updateTeam}); }
void PlayerInfoPop::rongyuBtnCallback() { HonourInfoPop::show({this, &PlayerInfoPop::updateTeam}); }

void PlayerInfoPop::showCallback() {
  if (user().teamInfo.getStadiumLevel() < 1) return void(CommonTip::show(texts::stadium("honouropen")));
  auto places = make<BadgeHonourLayer>();
  // Asks again directly, past hasHonours_, because the badges may have changed in that layer.
  places->onDone({this, &PlayerInfoPop::requestHonorInfo});
  LayerController::getInstance()->pushSubLayer(places);
}
