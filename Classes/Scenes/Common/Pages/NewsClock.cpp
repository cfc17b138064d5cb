#include "Scenes/Common/Pages/NewsClock.h"

#include <algorithm>

#include "Net/BaseModel.h"
#include "Util/Clock/Moments.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "engine/base/clock.h"

namespace {

int secondOfDay(const NewsClock::Moment& at) { return (at.hour * 60 + at.minute) * 60 + at.second; }

}  // namespace

NewsClock::Moments NewsClock::series(int minutes, Moment first, Moment last) {
  Moments moments;
  for (int at = secondOfDay(first); at <= secondOfDay(last); at += std::max(minutes, 1) * 60)
    moments.push_back({at / 3600, at / 60 % 60, at % 60});
  return moments;
}

NewsClock::Moment NewsClock::at(std::string_view time) {
  const std::vector<std::string> parts = Util::split(time.substr(time.rfind(' ') + 1), ":");
  const auto part = [&](size_t index) { return index < parts.size() ? toInt(parts[index]) : 0; };
  return {part(0), part(1), part(2)};
}

NewsClock::NewsClock(const Call<>& ask) : NewsClock(ask, series(15, {0}, {23, 45})) {}

NewsClock::NewsClock(const Call<>& ask, const Moments& moments) : ask_(ask), late_(randomNumber(kSpread)) {
  setMoments(moments);
}

void NewsClock::setMoments(const Moments& moments) {
  moments_.clear();
  for (const Moment& moment : moments) moments_.push_back(secondOfDay(moment) + late_);
}

void NewsClock::onEnter() {
  Node::onEnter();
  if (seen_ == 0) seen_ = serverNow();
  every(1, &NewsClock::tick);
}

void NewsClock::tick() {
  const long long since = std::exchange(seen_, std::max(seen_, serverNow()));
  if (std::ranges::none_of(moments_, [&](int at) { return Util::timesReached(at, since) > 0; })) return;
  const Silently silently(true);
  ask_();
}
