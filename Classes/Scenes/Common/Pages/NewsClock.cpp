/*
 * Checks each second whether one of the given minutes, plus the delay, was reached since the last
 * check; several missed times lead to one callback.
 */
#include "Scenes/Common/Pages/NewsClock.h"

#include "Net/BaseModel.h"
#include "Util/Clock/Moments.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/base/clock.h"

NewsClock::NewsClock(const Call<>& callback, const NewsHours& hours)
    : callback_(callback), hours_(hours), delay_(randomNumber(kSpread)) {}

void NewsClock::onEnter() {
  Node::onEnter();
  if (checkedUntil_ == 0) checkedUntil_ = serverNow();
  scheduleUntilExit(1, &NewsClock::tick);
}

void NewsClock::tick() {
  // The maximum keeps the mark from moving back, so no time counts twice.
  const long long since = std::exchange(checkedUntil_, std::max(checkedUntil_, serverNow()));
  bool isDue = false;
  for (int minute = hours_.first; minute <= hours_.last; minute += hours_.step)
    isDue |= Util::timesReached(minute * 60 + delay_, since) > 0;
  const SilentRequests silent(true);
  if (isDue) callback_();
}
