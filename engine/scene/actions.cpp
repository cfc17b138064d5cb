/*
 * Advances the actions of nodes frame by frame. A node with running actions points to one runner,
 * which the list of runners owns; Node::run() adds an entry to it, and actions::step() advances
 * the entries of nodes that are on stage. An action may start or stop others or remove its node
 * meanwhile, so stopping only clears entries and releases the runner, and both lists shrink after
 * their loops.
 */
#include "engine/scene/actions.h"

#include <memory>

#include "engine/scene/stage.h"

// The actions of one node.
class ActionRunner {
 public:
  struct Entry {
    Ref<Action> action;  // null: finished
    int tag;
    long long born;  // number of the frame that started the action; step() skips it in that frame
  };
  Node* node = nullptr;  // null: all actions have finished
  std::vector<Entry> entries;
  static inline Action* stepping = nullptr;

  static Action* start(Node& node, const Ref<Action>& action, int tag);

  void step(float seconds) {
    const long long frame = stage::frameNumber();
    const size_t count = entries.size();
    for (size_t i = 0; i < count && node; ++i) {
      // Holds the action while it runs, since it may stop itself and so clear its entry. The
      // entries are reached by index because a new action may make the vector move.
      const Ref<Action> action = entries[i].action;
      if (!action || entries[i].born == frame) continue;
      Action* const outer = std::exchange(stepping, action.get());
      const float left = action->step(seconds);
      stepping = outer;
      // The entry is already empty if the action was stopped during its own step.
      if (left >= 0 && entries[i].action == action) end(entries[i]);
    }
    std::erase_if(entries, [](const Entry& entry) { return !entry.action; });
    if (entries.empty()) letGo();
  }
  // Only marks the entries as finished. step() erases them when it ends, since it may be going through them now.
  template <class F>
  void stop(F which) {
    bool any = false;
    for (Entry& entry : entries) {
      if (entry.action && which(entry)) end(entry);
      any |= bool(entry.action);
    }
    if (!any) letGo();
  }
  // The node gets a new runner for its next action, while this one stays in the list until
  // actions::step() erases it.
  void letGo() {
    if (node) node->runner_ = nullptr;
    node = nullptr;
  }

 private:
  static void end(Entry& entry) {
    entry.action->running_ = false;
    entry.action = {};
  }
};

namespace {

// Never destroyed, so nodes that are destroyed while the program exits can still use their
// runners.
std::vector<std::unique_ptr<ActionRunner>>& runners = *new std::vector<std::unique_ptr<ActionRunner>>;

}  // namespace

Action* ActionRunner::start(Node& node, const Ref<Action>& action, int tag) {
  // An action holds the state of one run, so one that is still running is copied; the caller gets
  // the copy.
  const Ref<Action> own = action->running_ ? action->copy() : action;
  own->running_ = true;
  own->start(node);
  if (!node.runner_) {
    runners.push_back(std::make_unique<ActionRunner>());
    node.runner_ = runners.back().get();
    node.runner_->node = &node;
  }
  node.runner_->entries.push_back({own, tag, stage::frameNumber()});
  return own.get();
}

bool Action::isStopped() { return ActionRunner::stepping && !ActionRunner::stepping->running_; }

float Action::step(float seconds) {
  constexpr float kNear = 0.0001f;  // seconds; allows for the rounding errors of many small frames
  elapsed_ += seconds;
  // With 0.3 seconds in total and 0.25 elapsed, a step of 0.1 finishes the action and leaves 0.05.
  // An action of 0 seconds finishes here at once, so the division below never sees 0.
  if (elapsed_ + kNear >= seconds_) {
    update(1);
    return std::max(0.0f, elapsed_ - seconds_);
  }
  update(elapsed_ / seconds_);
  return -1;
}

Action* Node::run(const Ref<Action>& action, int tag) {
  if (!action) return nullptr;
  return ActionRunner::start(*this, action, tag);
}

void Node::stopActions() {
  if (runner_) runner_->stop([](auto&) { return true; });
}
void Node::stopAction(int tag) {
  if (runner_) runner_->stop([&](auto& entry) { return entry.tag == tag; });
}
Action* Node::action(int tag) const {
  if (runner_)
    for (const auto& entry : runner_->entries)
      if (entry.action && entry.tag == tag) return entry.action.get();
  return nullptr;
}

namespace actions {

void step(float seconds) {
  const size_t count = runners.size();
  for (size_t i = 0; i < count; ++i) {
    ActionRunner& runner = *runners[i];
    // Actions of a node that is off the stage wait without losing their progress.
    if (!runner.node || !runner.node->isOnStage()) continue;
    // An action may remove the node, which must outlive the step.
    const Ref<Node> held(runner.node);
    runner.step(seconds);
  }
  std::erase_if(runners, [](const auto& runner) { return !runner->node; });
}

int count() {
  int running = 0;
  for (const auto& runner : runners)
    if (runner->node)
      for (const auto& entry : runner->entries) running += bool(entry.action);
  return running;
}

}  // namespace actions
