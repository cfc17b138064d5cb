/*
 * Keeps a contention screen up to date with two timers: a countdown that ticks each second and a
 * poll that waits 15 seconds. showState derives the end of the stage from the server time, and
 * updateTimer polls early once that end has passed. A poll's response is shown by the derived
 * class, then startPolling arms the next wait. The poll timer stops while a poll is under way, so
 * the interval counts from the response, not from the sending.
 */
#include "Scenes/Clans/Contention/ContentionPage.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Clans/Contention/SocietyStadiumRulesPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr float kPollSeconds = 15;
constexpr int kContentionDays = 3;

}  // namespace

Widget* ContentionPage::addBelowTop(std::string_view layout, float depth) {
  Widget* added = addLayout(layout, {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() - depth});
  added->setZ(1);
  return added;
}

Widget* ContentionPage::addHeader() {
  header_ = addBelowTop("contentionHead.json", 90);
  header_->get("rules")->onTap(this, &ContentionPage::guizeBtnTouchEvent);
  return header_;
}

void ContentionPage::guizeBtnTouchEvent() { SocietyStadiumRulesPop::show(); }

void ContentionPage::onExit() {
  // After a return the polls stay stopped until a response calls startPolling again.
  unschedule(&ContentionPage::getPollingInfo);
  SubLayer::onExit();
}

void ContentionPage::showState(const ContentionStateVo& state) {
  state_ = state;
  // The end is stored instead of a running counter, so late or missed ticks don't shift the
  // countdown.
  finishTime_ = SchedulerUtil::getInstance()->serverTime + state.getRemainTime();
  const int day = state.getDayStatus();
  // A day outside 1 to 3 has no stage text, so the label is emptied.
  header_->get<TextView>("stage")->setText(
      day >= 1 && day <= kContentionDays ? texts::society(formatted("zhenduostagetext%d", day)) : "");
  updateTimeLabel(state.getRemainTime());
  if (state.getRemainTime() > 0) startTimer();  // otherwise the next regular poll brings the new state
}

std::string ContentionPage::attacksLeft(const ContentionStateVo& state) {
  return state.getFreeCount() < 1 ? texts::society("zhenduojingong2", state.getDiamondCount())
                                  : texts::society("zhenduojingong1", state.getFreeCount());
}

void ContentionPage::updateTimeLabel(long long seconds) {
  // The tick that finds the end passed has a negative rest, which is shown as zero.
  const int left = static_cast<int>(std::max(seconds, 0LL));
  // Stages after the last window share its text.
  const int window = std::min<int>(stage(), ContentionStateVo::kLastWindow);
  // Hours, minutes and seconds are passed separately: 3725 seconds become 1, 2 and 5.
  header_->get<TextView>("countdown")
      ->setText(window == ContentionStateVo::kNoStage
                    ? ""
                    : texts::society(formatted("zhenduotime%d", window), left / 3600, left % 3600 / 60, left % 60));
}

void ContentionPage::startTimer() { schedule(&ContentionPage::updateTimer, 1); }

void ContentionPage::updateTimer() {
  const long long left = finishTime_ - SchedulerUtil::getInstance()->serverTime;
  updateTimeLabel(left);
  // A rest of exactly 0 waits one more tick. The timer then stops itself, so one end leads to one
  // poll.
  if (left >= 0) return;
  unschedule(&ContentionPage::updateTimer);
  getPollingInfo();
}

void ContentionPage::startPolling() {
  // The dropped poll may have been for the end of the countdown; the timer then sends it again.
  if (isPolling()) startTimer();
  polling_.drop();
  unschedule(&ContentionPage::getPollingInfo);
  schedule(&ContentionPage::getPollingInfo, kPollSeconds);
}

void ContentionPage::getPollingInfo() {
  if (isPolling()) return;
  unschedule(&ContentionPage::getPollingInfo);
  sendPoll();
}

void ContentionPage::onGetPollingInfoCb(SocietyStadiumModel& model) {
  // Polling goes on after a failure too, so a single bad response doesn't freeze the screen.
  if (!CommonTip::showFailure(model)) showPolled(model);
  startPolling();
}
