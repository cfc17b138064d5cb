/*
 * Keeps a page of buttons, dots and a coin countdown in step with the model. Answers go into
 * info_, countDown_ and the status values in TipUtil, and updatInfo then redraws the page from
 * them and restarts the clock. The homework pop changes TipUtil and posts "FootballClasTip", which
 * runs updateTips here. The other buttons push their own pages or claim coins.
 */
#include "Scenes/Grounds/FootballClass/FootballClassLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Grounds/FootballClass/ClassClub.h"
#include "Scenes/Grounds/FootballClass/FootBallClassDayTaskPop.h"
#include "Scenes/Grounds/FootballClass/FootBallClassRankLayer.h"
#include "Scenes/Grounds/FootballClass/FootBallKnowledge.h"
#include "Scenes/Grounds/FootballClass/FootballClassDanLayer.h"
#include "Util/Helpers/ClockText.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kClassRule = 87, kMinute = 60;

const Door classDoor{"FootballClassLayer", [](int) { return make<FootballClassLayer>(); }};

// The flag is on if homework, lessons or coins are waiting; coins are waiting once less than 1
// second is left.
void showAwardFlag(int countDown) {
  TipUtil& tips = *TipUtil::getInstance();
  tips.setFootBallClassAward(tips.getFootBallClassTip() != 0 || countDown < 1 || tips.getFormationStatus() != 0);
}

}  // namespace

bool FootballClassLayer::init() {
  add(make<Sprite>("guide_bg.jpg"), size().middle(), -2);
  addBackBar(*this);
  root_ = addLayout("FootBallClassLayer.json", {width() / 2, top() + 68}, {0.5f, 1});
  addButton("btn_zsdj", &FootballClassLayer::danLevels);
  knowledgeTip_ = addButton("btn_zqzs", &FootballClassLayer::knowledge, Vec{110, 68});
  homeworkTip_ = addButton("btn_mrzy", &FootballClassLayer::homework, Vec{110, 55});
  addButton("btn_phb", &FootballClassLayer::ranking);
  coinTip_ = addButton("btn_jbbz", &FootballClassLayer::handleJinBi, Vec{110, 43});
  add(CommonRulePop::button(kClassRule), Vec{560, barButtonY()}, 2);
  return true;
}

// Without a dot the result is null, so a caller that keeps the pointer must pass a place for it.
TipItem* FootballClassLayer::addButton(const char* name, void (FootballClassLayer::*tap)(), std::optional<Vec> dot) {
  Widget* button = root_->get(name);
  button->onTap(this, tap);
  return dot ? button->addNode(make<TipItem>(3), dot->x, dot->y, 2, 100) : nullptr;
}

void FootballClassLayer::onEnter() {
  SubLayer::onEnter();
  observe("FootballClasTip", &FootballClassLayer::updateTips);
  entry_.ask(this, &FootballClassLayer::enterCb, &FootballClassModel::getMainInfo);
}

void FootballClassLayer::enterCb(FootballClassModel& model) {
  // Taken on entry alone; the reload by the clock goes straight to timeUpdateCb and leaves it as
  // it is.
  finishStatus_ = model.getFinishStatus();
  timeUpdateCb(model);
}

void FootballClassLayer::timeUpdateCb(FootballClassModel& model) {
  info_ = model.mainInfo;
  countDown_ = info_.getCoinCountDown();
  TipUtil::getInstance()->setFootBallClassTip(model.getFootBallClassTip());
  TipUtil::getInstance()->setFormationStatus(model.getFootBallClassChapterTip());
  updatInfo();
}

void FootballClassLayer::updatInfo() {
  showClassClub(*root_, info_);
  Widget* supply = root_->get("btn_jbbz");
  auto* coins = supply->get<TextView>("lab_coin");
  coins->setText(info_.getSupplyCoin());
  // The picture stands 20 to the left of the text: a text at x 200 that is 30 wide puts it at 150.
  // The text must be set first, as its width counts.
  supply->get("img_coin")->setX(coins->position().x - coins->width() - 20);
  updateTimeLab();
  restartClock();
  updateTips();
}

// Unscheduling first keeps a single clock, however often updatInfo runs. With no time left, none
// is started.
void FootballClassLayer::restartClock() {
  unschedule(&FootballClassLayer::updateTime);
  if (countDown_ > 0) schedule(&FootballClassLayer::updateTime, kMinute);
}

void FootballClassLayer::updateTimeLab() {
  root_->get("btn_jbbz")
      ->get<TextView>("lab_time")
      ->setText(countDown_ <= 0 ? texts::footballClass("lingqu_format")
                                : waitText({texts::footballClass, "time_format"}, countDown_));
}

// countDown_ runs down by itself, and the clock looks at it once a minute. With 90 seconds left it
// finds 30, then 0, and asks for fresh values. The clock goes on until an answer reaches
// restartClock, so without one the request is repeated a minute later.
void FootballClassLayer::updateTime() {
  updateTimeLab();
  if (countDown_ > 0) return;
  refresh_.ask(this, &FootballClassLayer::timeUpdateCb, &FootballClassModel::getMainInfo);
}

// Needs TipUtil and countDown_ to be up to date. The dots for lessons and homework want a status
// of exactly 1, while the award flag accepts a value other than 0.
void FootballClassLayer::updateTips() {
  showAwardFlag(countDown_);
  const TipUtil& tips = *TipUtil::getInstance();
  knowledgeTip_->setShown(tips.getFormationStatus() == 1);
  homeworkTip_->setShown(tips.getFootBallClassTip() == 1);
  coinTip_->setShown(countDown_ <= 0);
}

void FootballClassLayer::danLevels() {
  if (finishStatus_ == 1)
    CommonTip::show(texts::newhelp("del_finish_tip"));
  else
    LayerController::getInstance()->pushSubLayer(make<FootballClassDanLayer>());
}

void FootballClassLayer::knowledge() { LayerController::getInstance()->pushSubLayer(make<FootBallKnowledge>()); }

void FootballClassLayer::homework() { Pop::show<FootBallClassDayTaskPop>(); }

void FootballClassLayer::ranking() { LayerController::getInstance()->pushSubLayer(make<FootBallClassRankLayer>()); }

void FootballClassLayer::handleJinBi() {
  if (countDown_ > 0) return void(CommonTip::show(texts::footballClass("coin_cant_lingqu")));
  entry_.ask(this, &FootballClassLayer::lingquCoinCb, &FootballClassModel::getLingquCoin);
}

// Books the coins locally instead of loading mainInfo again: with 100 coins and 20 granted, info_
// holds 120 and the button shows 20. The new countdown must be set before updatInfo, which starts
// the clock from it.
void FootballClassLayer::lingquCoinCb(FootballClassModel& model) {
  info_.setFootballCoin(info_.getFootballCoin() + model.getGetCoin());
  info_.setSupplyCoin(model.getGetCoin());
  countDown_ = model.getRemianTime();
  TipUtil::getInstance()->setFootBallClassTip(model.getFootBallClassTip());
  updatInfo();
  CommonTip::show(texts::footballClass("lingqu_succeed"));
}
