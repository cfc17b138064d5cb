/*
 * Runs one building: its level, its upgrade and what a tap on it does. An upgrade goes from None
 * to Running when the server accepts it or reports one under way. When the time is up, tick()
 * calls sync(), which sets Finishing and asks for the new state; onSynced() then either restarts
 * the countdown or ends the works. Paying and cancelling end them directly through endWorks().
 * Requests go through the building's own model or question_, and isBusy() covers both, so that
 * upgrade, finish and cancel do not overlap.
 */
#include "Scenes/Grounds/Stadium/Site.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Grounds/Stadium/GroundsBar.h"
#include "Scenes/Grounds/Stadium/StadiumCancelPop.h"
#include "Scenes/Grounds/Stadium/StadiumSceneModify.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/taps.h"

// topLevel_ is computed from kind_, so kind_ must stay declared before it in the header.
Site::Site(StadiumSceneModify& grounds, Building building)
    : grounds_(grounds), kind_(kindOf(building)), topLevel_(kind_.topLevel()) {}

bool Site::init() {
  node_ = add(make<BuildingNode>(kind_));
  node_->picture().onTap(this, &Site::onBuilding);
  panel_ = make<BuildingPanel>(kind_, Call<BuildingPanel::Deed>(this, &Site::onPanel));
  return true;
}

void Site::onEnter() {
  Widget::onEnter();
  scheduleUntilExit(1, &Site::tick);
  // The request may have failed, so the next tick sends it again.
  if (works_ == Works::Finishing) works_ = Works::Running;
  if (isUpgrading()) showTime();
}

// ---------------------------------------------------------------- state

bool Site::isOpen() const { return grounds_.site(kind_.gate).level() >= kind_.gateLevel; }

// Works come first, so a building going from level 0 to 1 counts as upgrading and not as locked.
// At level 0 it is offered only once the server's state is known and the gate building is high
// enough.
Site::State Site::state() const {
  if (isUpgrading()) return works_ == Works::Running ? State::Upgrading : State::Finishing;
  if (level_ == 0) return known_ && isOpen() ? State::Offered : State::Locked;
  return level_ < topLevel_ ? State::Built : State::Top;
}

void Site::take(const BuildingState& state) {
  known_ = true;
  works_ = Works::None;
  // The level must be set before the countdown, which takes the full duration from level_ + 1.
  setLevel(state.level);
  if (state.status == kind_.upgradingStatus) startCountdown(state.time);
}

// Levels never fall. If a response has a lower one, it lacks the level.
void Site::setLevel(int level) {
  constexpr int kBeyondAnyTable = 999;
  if (level <= level_ || level > kBeyondAnyTable) return;
  level_ = level;
  // The team's data holds a copy of the level, reached through a member pointer in the building's
  // kind; both change here together.
  user().teamInfo.*kind_.teamLevel = level;
  if (pop_) pop_->setContent(level, BuildingPop::Upgrade);
  levelChanged();
}

void Site::endWorks(int level) {
  // Must come first, since redraw() and renewWorksEvent() below ask isUpgrading(). The pop's face
  // is set separately because setLevel() returns early if the level is unchanged, as after a
  // cancellation: level 0 then offers building again, level 3 upgrading.
  works_ = Works::None;
  if (pop_) pop_->setFace(level > 0 ? BuildingPop::Upgrade : BuildingPop::Build);
  setLevel(level);
  panel_->setVisible(false);
  upgradeEnded();
  grounds_.redraw();  // the new level may open other buildings
  grounds_.renewWorksEvent();
}

// ---------------------------------------------------------------- panel and pop

void Site::onBuilding() {
  if (collects()) return;
  if (works_ == Works::Finishing && !isBusy()) return sync();  // the request for the new state has failed
  if (panel_->isVisible()) return panel_->setVisible(false);
  // Asked only after the check for an open panel, so a building that refuses taps can still have
  // its panel closed.
  if (refusesTap()) return;
  grounds_.hidePanels();
  panel_->show(state(), level_);
  taps::purposeChanged(node_->picture());  // so that a hasty second tap does not hide the buttons again
}

void Site::onPanel(BuildingPanel::Deed deed) {
  panel_->setVisible(false);
  switch (deed) {
    case BuildingPanel::Build:
      return openPop(BuildingPop::Build);
    case BuildingPanel::View:
      return openPop(BuildingPop::Finish);
    case BuildingPanel::Upgrade:
      return openPop(BuildingPop::Upgrade);
    case BuildingPanel::Collect:
      return collect();
    case BuildingPanel::Enter:
      return enter();
    default:
      return StadiumCancelPop::show({this, &Site::cancel});
  }
}

void Site::openPop(BuildingPop::Face face) {
  if (pop_) return;
  pop_ = Pop::overScreen(&grounds_,
                         make<BuildingPop>(kind_, Call<>(this, &Site::upgrade), Call<>(this, &Site::askToFinish)));
  pop_->setContent(level_, face);
  // The new pop would otherwise show no current time until the next tick, up to a second later.
  if (isUpgrading()) showTime();
}

void Site::enter() {
  if (!mayEnter()) return;
  // Without a time limit the door opens at once; otherwise the server is asked first and
  // onEnterAllowed() opens it.
  if (!kind_.timeLimit) return grounds_.leaveFor(kind_.door);
  question_.ask(this, &Site::onEnterAllowed, &StadiumModel::getBuildingTimeLimited, kind_.timeLimit);
}

void Site::onEnterAllowed() {
  if (isOnStage()) grounds_.leaveFor(kind_.door);
}

// ---------------------------------------------------------------- upgrade, finish, cancel

void Site::upgrade() {
  // mayUpgrade() comes last, so a building's own check runs only when a request could really be
  // sent.
  if (!isBusy() && !isUpgrading() && mayUpgrade()) send(&BuildingModel::upgreade, &Site::onUpgraded);
}

void Site::upgradeRefused(const BaseModel& model) {
  OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Grounds);
}

void Site::onUpgraded(BuildingModel& model) {
  if (model.getCode() != code::kSuccess) return upgradeRefused(model);
  grounds_.bar().countMoney();
  // level_ stays as it is until the works end; at level 3 the duration is that of level 4. The
  // countdown starts before upgradeStarted(), so that isUpgrading() is already true there.
  startCountdown(kind_.level(level_ + 1).seconds());
  upgradeStarted();
}

void Site::askToFinish() {
  if (!pop_->getNeedUpgradeTip()) return finish();
  const std::string question = texts::stadium("quickupgradetip");
  if (kind_.asksOnSmallBoard)
    CommonPop::ask(question, {"quding001", {this, &Site::finish}});
  else
    CsCommonPop::show({}, question, {this, &Site::finish});
}

// The upgrade may end while the player is being asked.
void Site::finish() {
  if (!isBusy() && isUpgrading()) send(&BuildingModel::finish, &Site::onFinished);
}

void Site::onFinished(BuildingModel& model) {
  // The qualified call bypasses overrides: a building's own upgradeRefused() handles only a
  // refused start, not a refused finish or cancellation.
  if (model.getCode() != code::kSuccess) return Site::upgradeRefused(model);
  grounds_.bar().countMoney();
  endWorks(level_ + 1);
}

void Site::cancel() {
  if (!isBusy() && isUpgrading())
    question_.send(this, &Site::onCancelled, &StadiumModel::cancel, static_cast<int>(kind_.type));
}

void Site::onCancelled(StadiumModel& model) {
  if (model.getCode() != code::kSuccess) return Site::upgradeRefused(model);
  endWorks(level_);
}

// ---------------------------------------------------------------- countdown

void Site::startCountdown(long long seconds) {
  // works_ and endsAt_ must be set before renewWorksEvent(), which reads both through
  // isUpgrading() and secondsLeft(). The seconds passed in may be only the rest of the upgrade, so
  // the full duration is looked up: 120 of 600 seconds left gives the node both numbers.
  works_ = Works::Running;
  endsAt_ = SchedulerUtil::getInstance()->serverTime + seconds;
  wholeSeconds_ = kind_.level(level_ + 1).seconds();
  grounds_.renewWorksEvent();
  if (pop_) pop_->setFace(BuildingPop::Finish);
  redraw();
  showTime();
}

long long Site::secondsLeft() const { return std::max(0LL, endsAt_ - SchedulerUtil::getInstance()->serverTime); }

void Site::showTime() {
  node_->updateTime(secondsLeft(), wholeSeconds_);
  if (pop_) pop_->updateTime(secondsLeft());
}

void Site::tick() {
  if (works_ != Works::Running) return;
  showTime();
  // If another request is still waiting, the next tick tries again. Once sync() has set Finishing,
  // the check above keeps later ticks from asking each second.
  if (secondsLeft() == 0 && !isBusy()) sync();
}

void Site::sync() {
  works_ = Works::Finishing;
  panel_->setVisible(false);
  send(&BuildingModel::getInfo, &Site::onSynced);
}

void Site::onSynced(BuildingModel& model) {
  // Returning here leaves the works at Finishing; a tap on the building or the next onEnter()
  // leads to a new request.
  if (CommonTip::showFailure(model) || model.state.level < level_) return;
  readSync(model);
  // The server may still count the upgrade as running when the local countdown has reached zero;
  // the countdown then restarts with the server's remaining time.
  if (model.state.level == level_ && model.state.status == kind_.upgradingStatus)
    startCountdown(model.state.time);
  else
    endWorks(model.state.level);
}
