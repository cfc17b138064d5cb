#include "sample/tour/explorer.h"

#include <algorithm>
#include <queue>

#include "engine/base/text.h"
#include "engine/scene/stage.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"

namespace sample {
namespace {

constexpr const char* kLogin = "LoginScene";
constexpr int kNowhere = -1;  // the page stayed
constexpr int kVaries = -2;   // a way back, for instance, leads to whatever lies beneath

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

Explorer::Explorer(Game& game, Album& album, std::function<std::string()> enter)
    : game_(game), album_(album), enter_(std::move(enter)), finger_([&game](float seconds) { game.step(seconds); }) {}

std::string Explorer::run(const std::string& home, int taps) {
  home_ = home;
  std::string fault = arrive("");
  int stepsBack = 0;
  while (fault.empty() && taps-- > 0) {
    std::string next = untriedHere();
    if (next.empty()) next = wayToUntried();
    if (next.empty() && view_.screen == home) return "";
    stepsBack = next.empty() ? stepsBack + 1 : 0;
    if (stepsBack > 30) return format("%s: no way leads from here to %s", view_.screen, home);
    if (next.empty()) next = wayBack(stepsBack > 10 ? stepsBack : 0);
    fault = next.empty() ? leaveByKey() : use(next);
  }
  return fault;
}

std::string Explorer::arrive(const std::string& how) {
  bool free = stage::hasEnded() || settle(game_);
  if (stage::hasEnded() || (home_ != kLogin && look().screen == kLogin)) {
    game_.start();
    if (std::string fault = enter_(); !fault.empty()) return fault;
    free = settle(game_);
  }
  view_ = look();
  album_.noteWarnings(how.empty() ? view_.screen : view_.screen + " (" + how + ")");
  if (!free) return format("%s takes no touches any more (%s)", view_.screen, how);
  if (album_.isNew(view_)) {
    for (int i = 0; i < 10 && (i < 4 || isToasting()); ++i) game_.step(0.25f);  // all that moves in has come
    view_ = look();
  }
  here_ = album_.meet(view_, how);
  const bool first = !pages_.contains(here_);
  Page& page = pages_[here_];
  page.screen = view_.screen;
  page.sought = 0;
  note(page);
  if (first) scrollThrough(page);
  return "";
}

void Explorer::note(Page& page) const {
  for (const Thing& thing : view_.things)
    if (thing.kind != Thing::Kind::Scroll && !page.ledTo.contains(thing.id) && !avoided_.contains(thing.node->name()))
      page.untried.insert(thing.id);
}

// ---- lists that are longer than their window

bool Explorer::drag(const Thing& scroller, float way) {
  const Node* node = scroller.node.get();
  if (!node) return false;
  const auto* view = as<ScrollView>(node);
  const auto* offset = as<OffsetScroll>(node);
  const bool across = view ? view->direction() == ScrollView::Direction::Horizontal : offset && offset->isHorizontal();
  const Rect area = seen::area(*node);
  const Vec path = across ? Vec{-way * area.width * 0.6f, 0} : Vec{0, way * area.height * 0.6f};
  finger_.dragAt(area.middle() - path * 0.5f, path, 0.2f);
  const std::set<std::string> before = std::exchange(view_, look()).content;
  return view_.content != before;
}

void Explorer::scrollThrough(Page& page) {
  for (const Thing& thing : View(view_).things)
    for (int i = 0; i < 3 && thing.kind == Thing::Kind::Scroll; ++i) {
      if (!drag(thing, 1) || view_.screen != page.screen) break;
      note(page);
    }
}

bool Explorer::bringIntoView(const std::string& id) {
  for (const float way : {-1.0f, 1.0f})
    for (const Thing& thing : View(view_).things)
      for (int i = 0; i < 4 && thing.kind == Thing::Kind::Scroll; ++i)
        if (view_.thing(id) || !drag(thing, way)) break;
  return view_.thing(id);
}

// ---- what to do next

bool Explorer::isDull(const Page& page, const Thing& thing) const {
  const auto known = page.alike.find(thing.like);
  if (known == page.alike.end() || thing.kind == Thing::Kind::WayBack) return false;
  const std::vector<std::string>& led = known->second;
  const size_t enough = led[0].empty() ? 4 : 2;
  return led.size() >= enough && std::count(led.begin(), led.end(), led[0]) == static_cast<int>(led.size());
}

std::string Explorer::untriedHere() {
  Page& page = pages_[here_];
  std::string last;  // ways out come after all that has to be scrolled for
  for (const Thing& thing : view_.things) {
    if (!page.untried.contains(thing.id)) continue;
    if (isDull(page, thing))
      page.untried.erase(thing.id);
    else if (thing.kind == Thing::Kind::Tap || thing.kind == Thing::Kind::Box)
      return thing.id;
    else if (last.empty())
      last = thing.id;
  }
  for (const std::string& id : std::set<std::string>(page.untried)) {
    if (view_.thing(id)) continue;
    if (bringIntoView(id) && !isDull(page, *view_.thing(id))) return id;
    page.untried.erase(id);
  }
  return last;
}

std::string Explorer::wayToUntried() {
  constexpr int kGivenUp = 25;                    // steps towards a page that does not come any more
  std::map<int, std::string> first{{here_, ""}};  // page -> the tap that the way to it begins with
  std::queue<int> next({here_});
  for (; !next.empty(); next.pop()) {
    const int at = next.front();
    Page& page = pages_[at];
    if (page.sought >= kGivenUp) page.untried.clear();
    if (at != here_ && !page.untried.empty()) {
      ++page.sought;
      return first[at];
    }
    for (const auto& [id, to] : page.ledTo)
      if (to >= 0 && !first.contains(to) && (at != here_ || view_.thing(id))) {
        first[to] = at == here_ ? id : first[at];
        next.push(to);
      }
  }
  return "";
}

std::string Explorer::wayBack(int turn) const {
  const Page& page = pages_.at(here_);
  std::vector<std::string> found;
  for (const Thing& thing : view_.things) {  // the last kinds are the ways out
    const auto led = page.ledTo.find(thing.id);
    if (led == page.ledTo.end()) continue;
    const bool leftBefore =
        led->second == kVaries || (led->second >= 0 && pages_.at(led->second).screen != page.screen);
    // A screen that was opened from one of its own kind seems to stay when it is left.
    const bool mayLeave = thing.kind == Thing::Kind::WayBack && page.usable.contains(thing.id);
    if (leftBefore || mayLeave) found.push_back(thing.id);
  }
  // The likeliest way may lead in a circle: later turns take the others.
  return found.empty() ? "" : found.rbegin()[(turn / 2) % std::ssize(found)];
}

// ---- doing it

std::string Explorer::use(const std::string& id) {
  const int from = here_;
  pages_[from].untried.erase(id);
  if (!view_.thing(id)) return "";
  const Thing thing = *view_.thing(id);
  const auto [known, first] = pages_[from].ledTo.try_emplace(id, kNowhere);
  const bool done = touch(thing);
  if (done) pages_[from].usable.insert(id);
  const std::string fault = done ? arrive(view_.screen + ": " + thing.id) : "";
  const int to = here_ == from ? kNowhere : here_;
  known->second = first || known->second == to ? to : kVaries;
  if (!done || !first) return fault;
  Page& page = pages_[from];
  // Tabs of one screen are worth a look each; buttons of a list that all open another screen are not.
  const std::string& screen = pages_[here_].screen;
  page.alike[thing.like].push_back(to == kNowhere ? "" : screen == page.screen ? std::to_string(to) : screen);
  return fault;
}

bool Explorer::touch(const Thing& thing) {
  Node* const node = thing.node.get();
  if (!node) return false;
  if (thing.kind == Thing::Kind::Cover) {
    finger_.tapAt({4, stage::window().height / 2});
    return true;
  }
  if (!finger_.tap(*node).empty()) return false;
  if (keyboard::openFor()) {
    if (keyboard::openFor()->text().empty()) keyboard::type("5");
    keyboard::confirm();
  }
  return true;
}

std::string Explorer::leaveByKey() {
  const std::string screen = view_.screen;
  finger_.back();
  for (int seconds = 0; seconds < 15 && look().screen == screen; ++seconds) game_.step(1);  // some go on by themselves
  if (std::string fault = arrive(screen + ": back key"); !fault.empty()) return fault;
  return view_.screen == screen ? format("%s: no way leads back from here", screen) : "";
}

}  // namespace sample
