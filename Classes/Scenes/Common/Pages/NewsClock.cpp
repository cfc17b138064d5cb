#include "Scenes/Common/Pages/NewsClock.h"

#include "Net/BaseModel.h"
#include "Util/Clock/Moments.h"
#include "Util/Clock/SchedulerUtil.h"

NewsClock::NewsClock(const Call<>& ask, const NewsHours& hours)
    : ask_(ask), hours_(hours), late_(randomNumber(kSpread)) {}

void NewsClock::onEnter() {
  Node::onEnter();
  if (seen_ == 0) seen_ = serverNow();
  scheduleUntilExit(1, &NewsClock::tick);
}

void NewsClock::tick() {
  const long long since = std::exchange(seen_, std::max(seen_, serverNow()));
  bool isDue = false;
  for (int minute = hours_.first; minute <= hours_.last; minute += hours_.step)
    isDue |= Util::timesReached(minute * 60 + late_, since) > 0;
  const SilentRequests silent(true);
  if (isDue) ask_();
}
