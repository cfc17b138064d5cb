// Actions that are made of others. When one of them ends within a frame, the next gets the rest of the frame's time.
#include "engine/scene/actions.h"

namespace act {
namespace {

// Base of these actions. Easing calls update() with shares of the total time; update() converts them into steps for the
// parts.
struct Combined : Action {
  explicit Combined(float seconds) : Action(seconds) {}
  void start(Node& node) override {
    Action::start(node);
    done = 0;
  }
  void update(float part) override {
    constexpr float kRest = 0.01f;  // seconds; allows for rounding errors
    const float now = part * seconds_;
    if (part >= 1)
      step(std::max(0.0f, now - done) + kRest);
    else if (now > done)
      step(now - done);
    done = std::max(done, now);
  }
  float done = 0;
};

std::vector<Any> copies(const std::vector<Any>& actions) {
  std::vector<Any> all;
  for (const Any& action : actions) all.push_back(action->copy());
  return all;
}

struct Sequence : Combined {
  explicit Sequence(std::vector<Any> all) : Combined(0), steps(std::move(all)) {
    for (const Any& step : steps) seconds_ += step->seconds();
  }
  void start(Node& node) override {
    Combined::start(node);
    at = 0;
    if (!steps.empty()) steps[0]->start(node);
  }
  // A step may stop the whole sequence. Actions without duration that follow it directly still run.
  float step(float seconds) override {
    while (at < steps.size()) {
      if (isStopped() && steps[at]->seconds() > 0) return -1;
      seconds = steps[at]->step(seconds);
      if (seconds < 0) return -1;
      if (++at < steps.size()) steps[at]->start(target());
    }
    return seconds;
  }
  Any copy() const override { return make<Sequence>(copies(steps)); }
  Any reverse() const override {
    std::vector<Any> all;
    for (size_t i = steps.size(); i-- > 0;) all.push_back(steps[i]->reverse());
    return make<Sequence>(std::move(all));
  }
  std::vector<Any> steps;
  size_t at = 0;
};

struct Together : Combined {
  explicit Together(std::vector<Any> all) : Combined(0), actions(std::move(all)), left(actions.size()) {
    for (const Any& action : actions) seconds_ = std::max(seconds_, action->seconds());
  }
  void start(Node& node) override {
    Combined::start(node);
    for (const Any& action : actions) action->start(node);
    left.assign(actions.size(), -1);
  }
  float step(float seconds) override {
    float least = seconds;
    for (size_t i = 0; i < actions.size(); ++i) {
      left[i] = left[i] < 0 ? actions[i]->step(seconds) : left[i] + seconds;
      least = std::min(least, left[i]);
    }
    return least;
  }
  Any copy() const override { return make<Together>(copies(actions)); }
  Any reverse() const override {
    std::vector<Any> all;
    for (const Any& action : actions) all.push_back(action->reverse());
    return make<Together>(std::move(all));
  }
  std::vector<Any> actions;
  std::vector<float> left;  // seconds since each action finished; below 0 while it runs
};

struct Repeat : Combined {
  static constexpr int kForEver = -1;
  Repeat(Any action, int times)
      : Combined(times == kForEver ? 1e9f : action->seconds() * times), action(std::move(action)), times(times) {}
  void start(Node& node) override {
    Combined::start(node);
    round = 0;
    action->start(node);
  }
  float step(float seconds) override {
    constexpr float kShortest = 0.001f;  // seconds; an endless repetition plays a shorter action once a frame
    while (times == kForEver || round < times) {
      seconds = action->step(seconds);
      if (seconds < 0 || isStopped()) return -1;
      ++round;
      if (round == times) break;
      action->start(target());
      if (times == kForEver && (seconds <= 0 || action->seconds() < kShortest)) return -1;
    }
    return seconds;
  }
  Any copy() const override { return make<Repeat>(action->copy(), times); }
  Any reverse() const override { return make<Repeat>(action->reverse(), times); }
  Any action;
  int times, round = 0;
};

}  // namespace

Any sequence(std::vector<Any> steps) {
  std::erase(steps, Any());
  return make<Sequence>(std::move(steps));
}
Any together(std::vector<Any> actions) {
  std::erase(actions, Any());
  return make<Together>(std::move(actions));
}
Any repeat(Any action, int times) { return action ? Any(make<Repeat>(std::move(action), std::max(times, 0))) : action; }
Any forEver(Any action) { return action ? Any(make<Repeat>(std::move(action), Repeat::kForEver)) : action; }

}  // namespace act
