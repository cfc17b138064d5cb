/*
 * Keeps the stadium's coins in step with the server: the gathering time it reports becomes a
 * starting moment, and the bubble is derived from that moment whenever it is drawn. takeGrounds
 * sets the start, a tick renews the bubble, and goldCb restarts the gathering after a collection.
 * The rates come from yield_, which levelChanged refills for the current level. The lesson at the
 * end drives the same panel, pop and upgrade as a player would.
 */
#include "Scenes/Grounds/Stadium/StadiumSite.h"

#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Grounds/Stadium/GroundsBadge.h"
#include "Scenes/Grounds/Stadium/GroundsBar.h"
#include "Scenes/Grounds/Stadium/StadiumSceneModify.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr float kCoinTick = 30;
constexpr int kBubbleAfter = 3600;
// The later codes count on from the first, so they are 2104 and 2105.
enum GroundsLessonCode { kPointedAtStadium = 2103, kPointedAtPanel, kPointedAtPop };

}  // namespace

bool StadiumSite::init() {
  Site::init();
  bubble_->onTap(this, &StadiumSite::collect);
  return true;
}

void StadiumSite::onEnter() {
  Site::onEnter();
  observe("StadiumSceneModify", &StadiumSite::onLesson);
  scheduleUntilExit(kCoinTick, &StadiumSite::updateOuyuanTimer);
  showBubble();
}

void StadiumSite::takeGrounds(const StadiumModel& grounds) {
  take(grounds.state);
  // No coins gather during an upgrade, so the start is left alone and showBubble only hides the
  // bubble.
  if (isUpgrading())
    showBubble();
  else
    startGathering(grounds.state.time);
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kGrounds)) guide.checkHelpStep(lesson::kGrounds, 1, toWorld({}));
}

bool StadiumSite::isOpen() const { return user().teamInfo.getLevel() >= kGroundsTeamLevel; }

void StadiumSite::levelChanged() {
  // Emptied first, so that a lookup that fills nothing does not leave the figures of the former
  // level.
  yield_ = StadiumVo();
  StadiumData::getInstance()->getStadiumInfoById(user().teamInfo.getClub(), level(), yield_);
  clubChanged();
}

void StadiumSite::upgradeStarted() {
  showBubble();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kGrounds))
    guide.checkHelpStep(lesson::kGrounds, 6, grounds_.size().middle() + Vec{2, 2});
}

void StadiumSite::upgradeRefused(const BaseModel& model) { OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Grounds); }

// ---------------------------------------------------------------- coins

const char* StadiumSite::bubbleAfter(const StadiumVo& level, long long seconds) {
  if (seconds < kBubbleAfter) return nullptr;
  // Production is per minute. With 20 coins a minute and a maximum of 2400, 3600 seconds yield
  // 1200 and the first picture; 7200 seconds reach 2400 and the second.
  return seconds * level.getProduceCoin() / 60 < level.getMaxCoin() ? "sd_msg1.png" : "sd_msg2.png";
}

void StadiumSite::startGathering(long long secondsSoFar) {
  gatheringSince_ = SchedulerUtil::getInstance()->serverTime - secondsSoFar;
  // The reminder is due when the store is full: 2400 coins at 20 a minute take 7200 seconds, less
  // the time already gathered. The check prevents a division by zero.
  if (yield_.getProduceCoin() > 0)
    TipUtil::getInstance()->createTimeEvent("cointime",
                                            yield_.getMaxCoin() * 60LL / yield_.getProduceCoin() - secondsSoFar);
  // Restarting the timer gives a full interval before the next tick, which is what allows
  // collecting again. Off stage nothing is scheduled, since onEnter does it.
  unschedule(&StadiumSite::updateOuyuanTimer);
  if (isOnStage()) scheduleUntilExit(kCoinTick, &StadiumSite::updateOuyuanTimer);
  showBubble();
}

void StadiumSite::gatherAnew() {
  panel()->setCollects(false);
  startGathering(0);
}

void StadiumSite::showBubble() {
  const bool gathers = level() > 0 && !isUpgrading();
  bubble_->show(gathers ? bubbleAfter(yield_, SchedulerUtil::getInstance()->serverTime - gatheringSince_) : nullptr);
}

void StadiumSite::updateOuyuanTimer() {
  showBubble();
  panel()->setCollects(true);
}

bool StadiumSite::collects() {
  // Without a visible bubble no request is sent and the result is false.
  if (bubble_->isVisible()) collect();
  return bubble_->isVisible();
}

void StadiumSite::collect() { model_.ask(this, &StadiumSite::goldCb, &StadiumModel::getGold); }

void StadiumSite::goldCb(StadiumModel& model) {
  grounds_.bar().countMoney();
  grounds_.showGain(StadiumSceneModify::Gain::Coins, model.getCoin());
  gatherAnew();
}

// ---------------------------------------------------------------- the lesson

void StadiumSite::onLesson(int code) {
  // Each step opens what the next one points at: first the panel, then the pop, then the upgrade
  // itself.
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (code == kPointedAtStadium) {
    panel()->show(State::Offered, level());
    guide.checkSubHelpStep(lesson::kGrounds, 4, toWorld({}) - Vec{0, 90});
  } else if (code == kPointedAtPanel) {
    panel()->setVisible(false);
    openPop(isUpgrading() ? BuildingPop::Finish : BuildingPop::Build);
    guide.checkSubHelpStep(lesson::kGrounds, 5, {414, grounds_.height() / 2 - 156});
  } else if (code == kPointedAtPop && isUpgrading()) {
    upgradeStarted();  // the player has left the game after the upgrade had begun
  } else if (code == kPointedAtPop) {
    upgrade();
  }
}
