// Part of TipUtil: its countdowns.
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kMinute = 60;  // seconds between two checks

// Zero or less means that the countdown has run out; the value keeps falling afterwards.
long long remainingOf(const TimeEvent& event) { return event.getLeftTime() + event.getCreateTime() - serverNow(); }

}  // namespace

void TipUtil::createTimeEvent(const std::string& name, long long seconds) {
  TimeEvent& event = timeEventDic.need(name);
  event = TimeEvent();
  event.setName(name);
  event.setLeftTime(seconds);
  event.setCreateTime(serverNow());
  dotsChanged();
}

void TipUtil::removeTimeEvent(const std::string& name) {
  timeEventDic.remove(name);
  dotsChanged();
}

// False for an unknown name, with remaining left unchanged, and also when the event's last get
// time is the current second. True does not mean that the time is up.
bool TipUtil::getLeftTime(const std::string& name, long long& remaining) const {
  const TimeEvent* event = timeEventDic.at(name);
  if (!event) return false;
  remaining = remainingOf(*event);
  return event->getLastGetTime() != serverNow();
}

bool TipUtil::getLeftTime(const std::string& name) const {
  long long remaining = 0;
  return getLeftTime(name, remaining) && remaining <= 0;
}

// Numbers start at 1: "coachtime" with count 2 removes coachtime1 and coachtime2.
void TipUtil::removeFamily(const std::string& name, int count) {
  for (int i = 1; i <= count; ++i) removeTimeEvent(name + std::to_string(i));
}

bool TipUtil::hasRunOut(const std::string& name, int count) const {
  for (int i = 1; i <= count; ++i)
    if (getLeftTime(name + std::to_string(i))) return true;
  return false;
}

int TipUtil::getStadiumStatus() const {
  return getLeftTime("filedtime") || getLeftTime("cointime") || getCoachStatus() || getRoomStatus() ||
         getInfyCardTip() == 1 || getTaCardStatus() || getTaNewCardTip() == 1;
}

void TipUtil::checkTimeEvent() {
  for (auto [name, event] : timeEventDic) {
    const long long remaining = remainingOf(event);
    // Reacts only from 0 down to -59, so checks a minute apart hit each countdown once: 40 passes,
    // -20 updates the dots, -80 is ignored.
    if (remaining > 0 || remaining <= -kMinute) continue;
    // One call updates the dots for all countdowns, so the rest need no look.
    return dotsChanged();
  }
}
