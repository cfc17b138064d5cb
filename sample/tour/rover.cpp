#include "sample/tour/rover.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Scenes/Common/Tutorial/NewbieHelperTouch.h"
#include "engine/base/text.h"
#include "engine/scene/stage.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"
#include "sample/tour/player.h"

namespace sample {
namespace {

constexpr const char* kLogin = "LoginScene";
constexpr float kTurning = 1.5f;  // seconds until a turned page has come to rest
constexpr int kLongestList = 8;   // number of drags

// Returns an id for a page, so that reveal() can search for it as for a thing.
std::string pageMark(int page) { return formatted("#%d", page); }

bool isShown(const std::string& screen) {
  const Node* top = topScreen();
  return top && seen::className(*top) == screen;
}

}  // namespace

bool settle(Game& game) {
  constexpr float kSlice = 0.1f, kCalm = 0.3f, kLongest = 4, kLocked = 15;
  std::string before;
  float calm = 0;
  for (float waited = 0; waited < kLocked; waited += kSlice) {
    game.step(kSlice);
    if (isCovered()) {
      calm = 0;
      continue;
    }
    std::string now = shownContent();
    calm = now == before ? calm + kSlice : 0;
    before = std::move(now);
    if (calm >= kCalm || waited > kLongest) return true;
  }
  return false;
}

Rover::Rover(Game& game, Album& album, std::function<std::string()> enter)
    : game_(game), album_(album), enter_(std::move(enter)), finger_([&game](float seconds) { game.step(seconds); }) {}

void Rover::begin(const std::string& home, int taps) {
  home_ = home;
  taps_ = taps;
  arrive("");
  onLook();
  scrollThrough();
}

void Rover::restart() {
  game_.start();
  fault_ = enter_();
  backTo(0);
}

void Rover::startAnew() {
  game_.forgetClubs();
  restart();
  if (!fault_.empty()) return;
  arrive("");
  onLook();
}

void Rover::arrive(const std::string& how) {
  bool free = stage::hasEnded() || settle(game_);
  if (stage::hasEnded() || (home_ != kLogin && isShown(kLogin))) {
    restart();
    if (!fault_.empty()) return;
    free = settle(game_);
  }
  if (as<GuideOverlay>(topScreen())) {  // a new level has started a lesson
    Player pupil(game_, album_);
    pupil.followGuide();
    if (fault_ = pupil.fault(); !fault_.empty()) return;
    free = settle(game_);
  }
  view_ = look();
  album_.noteWarnings(how.empty() ? view_.screen : view_.screen + " (" + how + ")");
  if (!free) return void(fault_ = formatted("%s takes no touches any more (%s)", view_.screen, how));
  if (album_.isNew(view_)) {
    for (int i = 0; i < 10 && (i < 4 || isToasting()); ++i) game_.step(0.25f);  // waits until everything has moved in
    view_ = look();
  }
  page_ = album_.meet(view_, how);
}

// ---- one tap

Step Rover::stepTo(const Thing& thing) const {
  const auto came = cameAfter_.find(thing.id);
  return {view_.screen, page_, thing.id, thing.like, view_.isPop, came == cameAfter_.end() ? "" : came->second};
}

void Rover::waitForAnother() {
  constexpr int kPatience = 15;  // seconds
  for (int seconds = 0; seconds < kPatience && topScreen() == view_.top.get(); ++seconds) game_.step(1);
}

bool Rover::touch(const std::string& id) {
  const Thing* thing = view_.thing(id);
  if (!thing || !thing->node) return false;
  if (id.starts_with('@')) return openScreen(id.substr(1));
  if (thing->kind == Thing::Kind::Cover) {
    finger_.tapAt({4, stage::window().height / 2});
    return true;
  }
  if (thing->kind == Thing::Kind::Wait) {
    waitForAnother();
    return true;
  }
  if (as<TableCell>(thing->node.get())) {  // taps left of the middle, since the right half of a row may contain buttons
    if (!finger_.reach(*thing->node.get()).empty()) return false;
    finger_.tapAt(thing->place - Vec{thing->node.get()->width() / 10, 0});
    return true;
  }
  if (!finger_.tap(*thing->node.get()).empty()) return false;
  if (keyboard::openFor()) {
    if (keyboard::openFor()->text().empty()) keyboard::type("5");
    keyboard::confirm();
  }
  return true;
}

bool Rover::tap(const std::string& id) {
  if (!fault_.empty() || !view_.thing(id)) return false;
  --taps_;
  const View before = view_;
  const Thing& thing = *before.thing(id);
  const Step step = stepTo(thing);
  bool done = touch(id);
  if (!done && thing.isScrolled)  // a bar may cover the edge of the list
    for (const Thing& scroller : before.things)
      for (const float amount : {0.4f, -0.8f})
        if (!done && scroller.kind == Thing::Kind::Scroll && drag(scroller, amount)) done = touch(id);
  if (!done) game_.step(0.5f), done = touch(id);  // the thing may still be moving in
  arrive(before.screen + ": " + id);
  if (!fault_.empty()) return false;
  learn(before, step, thing.kind);
  onLook();
  scrollThrough();
  return done;
}

void Rover::backTo(size_t length) {
  trail_.resize(length);
  beneath_.resize(length);
}

void Rover::learnSwitch(const View& before, const Step& step, Thing::Kind kind) {
  // A bubble is a small menu that a tap opens on the same page. Its things are only found again after the same tap.
  constexpr size_t kLargestBubble = 4;  // if more things are new or have moved, the tap has opened another tab or list
  if (kind == Thing::Kind::Wait) return;
  const auto note = [&](const std::string& what, bool came) {
    std::vector<std::string>& taps = switches_[{step.screen, what}];
    if (what != step.id && std::ranges::count(taps, step.id) == 0)
      taps.insert(came && kind == Thing::Kind::Tap ? taps.begin() : taps.end(), step.id);
  };
  std::vector<std::string> bubble;
  for (const Thing& thing : view_.things) {
    const Thing* was = before.thing(thing.id);
    if (!was) note(thing.id, true), cameAfter_.erase(thing.id);
    if (thing.like != step.like && (!was || was->place != thing.place)) bubble.push_back(thing.id);
  }
  for (const Thing& thing : before.things)
    if (!view_.thing(thing.id) && !thing.isScrolled) note(thing.id, false);
  if (page_ != step.page) note(pageMark(page_), true);
  if (bubble.size() <= kLargestBubble && step.after.empty() && kind == Thing::Kind::Tap)
    for (const std::string& id : bubble) cameAfter_[id] = step.id;
}

void Rover::learn(const View& before, const Step& step, Thing::Kind kind) {
  if (before.top.get() == view_.top.get()) return learnSwitch(before, step, kind);
  cameAfter_.clear();
  // A screen that was left for another scene is created anew when the player returns, so its class is compared. A pop
  // has to be the same object.
  size_t back = trail_.size();
  for (size_t i = 0; i < trail_.size(); ++i)
    if (beneath_[i] ? beneath_[i].get() == view_.top.get() : !trail_[i].isInPop && trail_[i].screen == view_.screen)
      back = i;
  if (view_.screen == home_) back = 0;
  if (back < trail_.size()) {
    exits_.insert({step.screen, step.id});
    backTo(back);
  } else if (view_.screen != home_) {
    trail_.push_back(step);
    beneath_.push_back(before.top);
  }
}

// ---- lists that are longer than their window

bool Rover::drag(const Thing& scroller, float amount) {
  const Node* node = scroller.node.get();
  if (!node || !canScroll(*node, amount)) return false;
  const Rect area = seen::area(*node);
  const Vec path = scrollsAcross(*node) ? Vec{-amount * area.width * 0.6f, 0} : Vec{0, amount * area.height * 0.6f};
  const Vec before = scrollPlace(*node);
  bool moved = false;
  // A thing in the list may take the drag, so it is tried at other places, too.
  for (const float aside : {0.0f, 0.3f, -0.3f}) {
    const Vec shift = path.x != 0 ? Vec{0, area.height * aside} : Vec{area.width * aside, 0};
    finger_.dragAt(area.middle() + shift - path * 0.5f, path, 0.1f);
    if (as<PageView>(scroller.node.get())) game_.step(kTurning);
    moved = scroller.node && scrollPlace(*scroller.node.get()) != before;
    if (moved || !scroller.node) break;
  }
  view_ = look();
  return moved;
}

void Rover::scrollThrough() {
  if (!fault_.empty() || !scrolled_.emplace(page_, trail_.empty() ? "" : trail_.back().screen).second) return;
  const View first = view_;
  for (const Thing& thing : first.things)
    for (const float amount : {1.0f, -1.0f})
      for (int i = 0; i < kLongestList && thing.kind == Thing::Kind::Scroll; ++i) {
        if (!drag(thing, amount) || view_.top.get() != first.top.get()) break;
        onLook();
      }
}

bool Rover::scrollTo(const std::string& id) {
  for (const Thing& thing : View(view_).things)
    for (const float amount : {1.0f, -1.0f})
      for (int i = 0; i < kLongestList && thing.kind == Thing::Kind::Scroll; ++i)
        if (view_.thing(id) || !drag(thing, amount)) break;
  return view_.thing(id);
}

// ---- finding things again

bool Rover::shows(const std::string& what) const { return what == pageMark(page_) || view_.thing(what); }

// Makes a thing or page visible without leaving the screen. "depth" is the number of nested tabs that may be tapped for
// it.
bool Rover::reveal(const std::string& what, int depth) {
  constexpr size_t kSwitchesTried = 2;
  if (shows(what) || (what[0] != '#' && scrollTo(what))) return true;
  const Weak<Node> top = view_.top;
  const Key key{view_.screen, what};
  std::vector<std::string> taps = switches_[key];
  taps.resize(std::min(taps.size(), depth > 0 ? kSwitchesTried : 0));
  for (const std::string& id : taps) {
    const bool tapped = reveal(id, depth - 1) && tap(id);
    if (view_.top.get() != top.get()) {
      if (tapped) std::erase(switches_[key], id);  // it leads away now
      return false;
    }
    if (tapped && reveal(what, 0)) return true;
  }
  return false;
}

bool Rover::bringUp(const Step& step, bool onItsPage) {
  constexpr int kTabsDeep = 2;
  if (step.after.empty()) {
    if (onItsPage && !(step.isOnEveryPage && reveal(step.id, 0))) reveal(pageMark(step.page), kTabsDeep);
  } else if (const Thing* thing = view_.thing(step.id); !thing || stepTo(*thing).after != step.after) {
    if (!reveal(step.after, kTabsDeep) || !tap(step.after)) return false;
    cameAfter_[step.id] = step.after;  // also needed if the thing has appeared outside the window
  }
  return view_.screen == step.screen && reveal(step.id, kTabsDeep);
}

// Taps the thing of a step. If it was a row of a list that is gone, another row will do.
bool Rover::take(const Step& step) {
  if (view_.thing(step.id)) return tap(step.id);
  const auto alike = std::ranges::find(view_.things, step.like, &Thing::like);
  return view_.screen == step.screen && alike != view_.things.end() && alike->isScrolled && tap(std::string(alike->id));
}

// Returns how many steps of the route have already been made.
size_t Rover::stepsMade(const Route& route) const {
  size_t same = 0;
  while (same < trail_.size() && same + 1 < route.size() && trail_[same].isSame(route[same])) ++same;
  return same;
}

bool Rover::goTo(const Route& route) {
  constexpr int kLongestWayBack = 200;
  leftBy_.clear();
  // The route fails if taps have changed the present screen. The second turn then opens the screen again.
  size_t keep = route.size();
  for (int turn = 0; turn < 2 && canGoOn(); ++turn) {
    const bool isThere = turn == 0 && view_.screen == route.back().screen && !view_.isPop &&
                         (page_ == route.back().page || route.back().isOnEveryPage);
    size_t next = route.size() - 1;
    if (!isThere) {
      for (int steps = 0; trail_.size() > std::min(keep, stepsMade(route)) && canGoOn(); ++steps) {
        if (steps > kLongestWayBack) fault_ = formatted("%s: no way leads from here to %s", view_.screen, home_);
        leave();
      }
      next = trail_.size();
    }
    const size_t first = next;
    for (int detours = 0; canGoOn();) {
      // Some screens of the route may be skipped this time, and others, such as a notice, may come between.
      const auto here = std::find_if(route.begin() + static_cast<long>(next), route.end(),
                                     [&](const Step& step) { return step.screen == view_.screen; });
      if (here == route.end()) {
        if (++detours > 6 || (trail_.size() <= next && (next > 0 || view_.screen == home_))) break;
        leave();
        continue;
      }
      next = static_cast<size_t>(here - route.begin());
      const bool isLast = next + 1 == route.size();
      const bool found = bringUp(*here, isLast || !view_.thing(here->id));
      if (isLast && found) return true;
      if (isLast || !take(*here)) break;
      ++next;
    }
    if (next > first || trail_.empty()) break;
    keep = trail_.size() - 1;
  }
  return false;
}

// ---- leaving

void Rover::goHome() {
  taps_ = 1000;
  goTo({{home_, page_, pageMark(-1), "", false}});
}

// Leaves the screen. It first tries things that have left this screen before, then those that look like a way back,
// then all others.
void Rover::leave() {
  constexpr int kAnswersAtMost = 5;  // a way back may open a question, whose buttons are tried in turn
  const auto rank = [&](const Thing& thing) {
    const bool isKnown = exits_.contains({view_.screen, thing.id}), isWayBack = thing.kind == Thing::Kind::WayBack;
    const bool isCover = thing.kind == Thing::Kind::Cover;
    const int used = leftBy_[{trail_.size(), page_, thing.id}] / (isWayBack && !view_.isPop ? kAnswersAtMost : 1);
    return std::tuple{used, !(isKnown && isWayBack), !isWayBack, !isKnown, !isCover, !thing.isOnBar};
  };
  const Thing* best = nullptr;
  for (const Thing& thing : view_.things)
    if (thing.kind != Thing::Kind::Scroll && (!best || rank(thing) < rank(*best))) best = &thing;
  if (!best || std::get<0>(rank(*best)) > 2) return leaveByKey();
  ++leftBy_[{trail_.size(), page_, best->id}];
  tap(std::string(best->id));
}

void Rover::leaveByKey() {
  const View before = view_;
  const Step step{before.screen, page_, "back key", "back key", before.isPop};
  --taps_;
  finger_.back();
  waitForAnother();
  arrive(before.screen + ": back key");
  if (!fault_.empty()) return;
  if (view_.top.get() == before.top.get())
    return void(fault_ = formatted("%s: no way leads back from here", step.screen));
  learn(before, step, Thing::Kind::WayBack);
  onLook();
}

}  // namespace sample
