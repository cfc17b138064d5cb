/*
 * Keeps the server time at which the draw becomes free and compares it with the clock every
 * second, so a late or missed update causes no drift.
 */
#include "Scenes/Shops/Recruit/RecruitTimer.h"

#include <algorithm>
#include <climits>

#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/ClockText.h"
#include "engine/base/text.h"

RecruitTimer::RecruitTimer(Node& price, Node& free)
    : price_(price), free_(free), mask_(add(make<Sprite>("cs_time_mask.png"))), time_(add(make<Label>("", 20.0f))) {
  free_.setName("free");
  mask_->setScale(1.5f, 1);
  time_->setAnchor(0.5f, 0.5f);
  updateTime();
}

void RecruitTimer::onEnter() {
  Node::onEnter();
  scheduleUntilExit(1, &RecruitTimer::updateTime);
}

void RecruitTimer::setLeftTime(long long seconds) {
  // A wait of 90 seconds at server time 1000 ends at 1090; at 1060, 30 are left. Negative waits
  // count as 0.
  endTime_ = SchedulerUtil::getInstance()->serverTime + std::clamp<long long>(seconds, 0, INT_MAX);
  updateTime();
}

long long RecruitTimer::leftTime() const { return std::max(0LL, endTime_ - SchedulerUtil::getInstance()->serverTime); }

void RecruitTimer::updateTime() {
  const long long left = leftTime();
  for (Node* part : std::initializer_list<Node*>{time_, mask_, &price_}) part->setVisible(left > 0);
  // The time left is also 0 while the end is unknown, so the first check keeps "free" hidden until
  // then.
  free_.setVisible(endTime_ > 0 && left == 0);
  time_->setText(clockText(left));
}
