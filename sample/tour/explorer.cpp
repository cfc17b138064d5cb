#include "sample/tour/explorer.h"

#include <algorithm>
#include <numeric>
#include <random>

namespace sample {
namespace {

constexpr int kClubsAtMost = 3;  // number of clubs with which a task is tried, the first one included

size_t depthOf(const Route& route) { return static_cast<size_t>(std::ranges::count(route, false, &Step::isInPop)); }

bool isSame(const Step& a, const Step& b) { return a.isSame(b); }

std::string nameOf(const Step& step) { return step.id + " " + step.after; }

// Returns a text that differs if a screen has other buttons, so that it counts as something new.
std::string outlineOf(const View& view) {
  std::set<std::string> buttons;
  for (const Thing& thing : view.things)
    if (!thing.isScrolled &&
        thing.like.find_first_of("abcdefghijklmnopqrstuvwxyz", thing.like.find(' ')) != std::string::npos)
      buttons.insert(thing.like);
  return std::accumulate(buttons.begin(), buttons.end(), view.screen);
}

}  // namespace

Explorer::Explorer(Game& game, Album& album, std::function<std::string()> enter)
    : rover_(game, album, std::move(enter)) {
  rover_.onLook = [this] { note(); };
}

void Explorer::search(unsigned order, std::function<bool()> hasFound) {
  order_ = order;
  hasFound_ = std::move(hasFound);
}

std::string Explorer::run(const std::string& home, int taps) {
  rover_.begin(home, taps);
  while (rover_.canGoOn() && !hasFound_()) {
    if (Task* task = nextTask()) {
      carryOut(*task);
    } else if (mayStartAnew_ && takeUpMissed()) {
      rover_.startAnew();
    } else {
      rover_.goHome();
      break;
    }
  }
  return rover_.fault();
}

// Returns the key of the present page. For pops and pickers it includes the control that has opened them, since the
// effect of their buttons depends on it.
std::string Explorer::place() const {
  const std::string page = std::to_string(rover_.page());
  if (rover_.trail().empty() || !(rover_.view().isPop || isPicking())) return page;
  return page + " " + rover_.trail().back().screen + " " + rover_.trail().back().like;
}

std::vector<Thing> Explorer::things() const {
  std::vector<Thing> things = rover_.view().things;
  if (order_ == 0) return things;
  std::ranges::shuffle(things, std::mt19937(order_));
  std::ranges::stable_sort(things, {}, &Thing::kind);
  return things;
}

void Explorer::note() {
  if (!rover_.isOnAWayFromHome()) return;  // a notice after the login has opened this screen, and will not appear again
  noteWay();
  const std::string here = place(), &screen = rover_.view().screen;
  Route route = rover_.trail();
  route.push_back(rover_.stepTo({}));
  Route asFound = route;
  shorten(route);
  for (const Thing& thing : things()) {
    if (thing.kind == Thing::Kind::Scroll || !thing.node || avoided_.contains(thing.node->name())) continue;
    const bool isWayOut = thing.kind >= Thing::Kind::Cover;
    const bool isOfScreen = thing.kind >= Thing::Kind::Wait || (!isPicking() && tabs_.contains(screen + thing.like));
    const std::string at = thing.isOnBar ? "bar" : isOfScreen ? screen : here;
    route.back() = rover_.stepTo(thing);
    route.back().isOnEveryPage = isOfScreen || thing.isOnBar;
    asFound.back() = route.back();
    Task*& task = placed_[at][nameOf(route.back())];
    if (!task)
      task = &tasks_.emplace_back(Task{at, route, asFound, &kin_[at + " " + thing.like + route.back().after],
                                       &kin_["all " + screen + thing.like], isWayOut});
    else if (task->state == Task::Missed)
      task->route = task->asFound = asFound;
    else if (task->state == Task::Open && asFound.size() < task->asFound.size())
      task->route = route, task->asFound = asFound;
  }
}

void Explorer::noteWay() {
  if (rover_.view().isPop || isPicking()) return;
  const auto [way, isFirst] = ways_.try_emplace(rover_.page(), rover_.trail());
  if (isFirst || way->second.size() <= rover_.trail().size()) return;
  way->second = rover_.trail();
  for (Task& task : tasks_)
    if (task.misses == 0) shorten(task.route);
}

void Explorer::shorten(Route& route) const {
  for (size_t step = route.size(); step-- > 0;) {
    const auto way = ways_.find(route[step].page);
    if (way == ways_.end() || way->second.size() >= step || pickers_.contains(route[step].screen)) continue;
    route.erase(route.begin(), route.begin() + static_cast<long>(step));
    route.insert(route.begin(), way->second.begin(), way->second.end());
    step = way->second.size();
  }
}

// ---- choosing the next task

bool Explorer::isDull(const Task& task) {
  constexpr int kHabit = 4;  // the thing has opened the same pop this often, or has led from a pop to the same screen
  if (task.cousins->ledTo.size() == 1 && task.cousins->repeats >= kHabit) return true;
  return task.kin->repeats >= 2 * std::max<int>(1, static_cast<int>(task.kin->ledTo.size()));
}

Explorer::Task* Explorer::taskHere() {
  const std::map<std::string, Task*>& tasks = placed_[place()];
  std::vector<Thing> things = this->things();
  if (isPicking())  // rows come first, since the player chooses one before he confirms
    std::stable_partition(things.begin(), things.end(), [](const Thing& thing) { return thing.isScrolled; });
  for (const Thing& thing : things) {
    const auto found = tasks.find(nameOf(rover_.stepTo(thing)));
    if (found == tasks.end()) continue;
    Task& task = *found->second;
    const bool isDue = task.state == Task::Open || (task.state == Task::Missed && task.tries == 0);
    if (isDue && !isDull(task)) return &task;
  }
  return nullptr;
}

// Returns the next thing to try, or null. Screens near the home screen come first, so that routes stay short. Pops are
// tried at once, since many appear only once.
Explorer::Task* Explorer::nextTask() {
  if (rover_.view().isPop || isPicking() || depthOf(rover_.trail()) < reach_)
    if (Task* task = taskHere()) return task;
  for (bool isAnyOpen = true; isAnyOpen; ++reach_) {
    isAnyOpen = false;
    Task* best = nullptr;
    std::tuple<bool, bool, size_t, bool> bestRank;
    for (Task& task : tasks_) {
      if (task.state != Task::Open) continue;
      if (isDull(task)) {
        task.state = Task::Done;
        continue;
      }
      isAnyOpen = true;
      if (depthOf(task.route) > reach_) continue;
      const auto [left, unused] = std::ranges::mismatch(rover_.trail(), task.route, isSame);
      const bool isOnPage = task.route.back().page == rover_.page() && !task.route.back().isOnEveryPage;
      const std::tuple rank{isOnPage, task.route.back().screen == rover_.view().screen && !task.isWayOut,
                            static_cast<size_t>(left - rover_.trail().begin()), !task.isWayOut};
      if (!best || rank > bestRank) best = &task, bestRank = rank;
    }
    if (best) return best;
  }
  return nullptr;
}

bool Explorer::takeUpMissed() {
  bool any = false;
  for (Task& task : tasks_)
    if (task.state == Task::Missed && task.misses < kClubsAtMost && !task.isWayOut && !isDull(task))
      task.state = Task::Open, any = true;
  return any;
}

// ---- carrying it out

// Marks a task as failed. If even its page could not be reached, this also holds for all tasks behind the same steps.
void Explorer::miss(Task& missed) {
  const Route way(missed.route.begin(), missed.route.end() - 1);
  const bool isBarred = !way.empty() && rover_.view().screen != missed.route.back().screen;
  for (Task& task : tasks_) {
    const bool isBehind =
        task.route.size() > way.size() && std::equal(way.begin(), way.end(), task.route.begin(), isSame);
    if (&task == &missed || (task.state == Task::Open && isBarred && isBehind))
      task.state = Task::Missed, ++task.misses, task.route = task.asFound;
  }
}

void Explorer::carryOut(Task& task) {
  const Step step = task.route.back();
  const Thing* thing = rover_.view().thing(step.id);
  const bool isHere = task.place == place() && thing && rover_.stepTo(*thing).isSame(step);
  if (!isHere && !rover_.goTo(Route(task.route))) return miss(task);
  const View before = rover_.view();
  const size_t depth = rover_.trail().size();
  thing = before.thing(step.id);
  ++task.tries;
  task.state = Task::Done;
  if (!rover_.tap(step.id)) return miss(task);

  const bool stayed = rover_.view().top.get() == before.top.get();
  if (stayed && rover_.page() == step.page) task.state = Task::Idle;
  if (stayed && rover_.page() != step.page && thing && thing->isScrolled && thing->node)
    tabs_.insert(step.screen + step.like);
  // Each tab of a screen is worth a try, and so is one that does not open but shows why.
  Kin& kin = *task.kin;
  if (!kin.ledTo.insert(stayed ? std::to_string(rover_.page()) : outlineOf(rover_.view())).second &&
      !(stayed && tabs_.contains(step.screen + step.like) && isToasting()))
    ++kin.repeats;

  task.cousins->ledTo.insert(stayed ? "" : rover_.view().screen);
  if (!stayed && (before.isPop ? !rover_.view().isPop && rover_.trail().size() + 1 != depth : rover_.view().isPop))
    ++task.cousins->repeats;
  if (!stayed) task.opened = rover_.view().screen;
  const bool cameBack = rover_.trail().size() + 1 == depth && depth > 1;
  if (cameBack && !task.isWayOut && !before.isPop && step.id != "wait") takeChoice(before.screen);
}

// Called after the player has chosen something in a picker. Buttons that had no effect before are tried again.
void Explorer::takeChoice(const std::string& picker) {
  constexpr int kTriesAtMost = 4;
  for (auto& [id, task] : placed_[place()])
    if ((task->state == Task::Idle || task->state == Task::Missed) && task->tries < kTriesAtMost)
      task->state = Task::Open, *task->kin = {};
  if (!pickers_.insert(picker).second) return;
  for (Task& task : tasks_)  // earlier taps opened this picker, but were not followed by a choice
    if (task.opened == picker && !task.isWayOut && task.route.size() > 1) task.state = Task::Open, *task.kin = {};
}

}  // namespace sample
