#include "engine/scene/timers.h"

#include <cmath>
#include <memory>
#include <unordered_map>
#include <vector>

#include "engine/scene/stage.h"

namespace timers {
namespace {

constexpr double kDue = 0.001;  // seconds; a timer that is this close to its time is called

struct Timer {
  Tick tick;
  const Object* target;
  float interval;
  int times;
  double wait, since = 0;
  long long born;  // number of the frame that scheduled the timer; that frame does not count for it
  bool paused, gone = false;
  Timer* next;  // next timer of the same target
};

struct State {
  std::vector<std::unique_ptr<Timer>> all;
  std::unordered_map<const Object*, Timer*> byTarget;
  bool anyGone = false;
  size_t probe = 0;
};
State& state = *new State;  // never deleted, since nodes may outlive static objects

Timer* firstOf(const Object* target) {
  const auto found = state.byTarget.find(target);
  return found == state.byTarget.end() ? nullptr : found->second;
}

Timer* find(const Tick& tick) {
  Timer* timer = firstOf(tick.target());
  while (timer && !(timer->tick == tick)) timer = timer->next;
  return timer;
}

void drop(Timer* timer) {
  timer->gone = state.anyGone = true;
  const auto found = state.byTarget.find(timer->target);
  Timer** link = &found->second;
  while (*link != timer) link = &(*link)->next;
  *link = timer->next;
  if (!found->second) state.byTarget.erase(found);
}

}  // namespace

void schedule(Tick tick, float interval, int times, float firstDelay, bool paused) {
  if (!tick || times == 0) return;
  Timer* timer = find(tick);
  if (!timer) {
    const Object* target = tick.target();
    Timer*& first = state.byTarget[target];
    state.all.push_back(std::make_unique<Timer>());
    timer = state.all.back().get();
    timer->tick = std::move(tick);
    timer->target = target;
    timer->next = first;
    first = timer;
  }
  timer->interval = interval;
  timer->times = times;
  timer->wait = firstDelay >= 0 ? firstDelay : interval;
  timer->since = 0;
  timer->born = stage::frameNumber();
  timer->paused = paused;
}

void unschedule(const Tick& tick) {
  if (Timer* timer = find(tick)) drop(timer);
}

void unscheduleAll(const Object* target) {
  const auto found = state.byTarget.find(target);
  if (found == state.byTarget.end()) return;
  for (Timer* timer = found->second; timer; timer = timer->next) timer->gone = true;
  state.anyGone = true;
  state.byTarget.erase(found);
}

void pause(const Object* target) {
  for (Timer* timer = firstOf(target); timer; timer = timer->next) timer->paused = true;
}
void resume(const Object* target) {
  for (Timer* timer = firstOf(target); timer; timer = timer->next) timer->paused = false;
}

void step(float seconds) {
  const long long frame = stage::frameNumber();
  const size_t count = state.all.size();
  for (size_t i = 0; i < count; ++i) {
    Timer& timer = *state.all[i];
    if (timer.gone || timer.paused || timer.born == frame) continue;
    timer.since += seconds;
    timer.wait -= seconds;
    if (timer.wait > kDue) continue;
    // Missed intervals are skipped; the remainder counts for the next call.
    timer.wait = timer.interval > 0 ? timer.interval + std::fmod(timer.wait, timer.interval) : 0;
    const float since = static_cast<float>(timer.since);
    timer.since = 0;
    if (!timer.tick || (timer.times > 0 && --timer.times == 0)) drop(&timer);
    timer.tick(since);
  }
  // Paused timers never become due, so each step also checks one timer for a destroyed target.
  if (++state.probe >= state.all.size()) state.probe = 0;
  if (!state.all.empty() && !state.all[state.probe]->gone && !state.all[state.probe]->tick)
    drop(state.all[state.probe].get());
  if (!state.anyGone) return;
  state.anyGone = false;
  std::erase_if(state.all, [](const auto& timer) { return timer->gone; });
}

int count() {
  int living = 0;
  for (const auto& timer : state.all) living += !timer->gone && timer->tick;
  return living;
}

}  // namespace timers
