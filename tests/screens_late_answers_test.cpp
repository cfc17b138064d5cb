// Every registered screen, when the requests that load its data fail once and are answered late.
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>

#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "Scenes/Start/Update/ResourcesDownloadLayer.h"
#include "Util/Team/ServerState.h"
#include "engine/base/clock.h"
#include "engine/base/json.h"
#include "tests/driver/deeds.h"
#include "tests/driver/night.h"
#include "tests/driver/screens.h"
#include "tests/driver/spots.h"

namespace {

using loops::Screens;
using Sights = std::set<std::string>;
using Orders = std::set<std::string>;  // commands with their parameters
using Trouble = TestNet::Trouble;

// The node that takes the touch wherever a finger comes down, or null if that depends on the position.
const Node* onlyTaker() {
  std::set<const Node*> takers;
  for (const float x : {0.1f, 0.5f, 0.9f})
    for (const float y : {0.04f, 0.2f, 0.4f, 0.6f, 0.8f, 0.96f}) {
      touches::press({x * stage::window().width, y * stage::window().height});
      std::vector<Node*> holders = seen::holders();
      std::erase_if(holders, [](const Node* node) { return as<TouchEffectLayer>(node); });  // passes the touches on
      takers.insert(holders.empty() ? nullptr : holders.front());
      touches::cancel();
      if (takers.size() > 1) return nullptr;
    }
  return *takers.begin();
}

// Clubs in which more can be done on that screen than at the start, and what happens on the server before its late
// response.
constexpr struct {
  std::string_view screen;
  const char *club, *meanwhile;
} kStories[] = {
    {"anchor room", "", "club.anchors.status = 2"},
    {"business adventures", "club.business.adventures[1] = nil", "club.business.adventures[2] = nil"},
    {"campaign map", "club.maps.first.here = 7 club.maps.first.route = {7}", ""},
    {"campaign second map", "club.campaign.stage = 2 club.maps.second.here = 113 club.maps.second.route = {113}", ""},
    {"magazine", "club.magazine.cover = find(club.cards, {position = 10}).playerId", "club.magazine.out = true"}};

// The screen of the test. It is opened again for each series of taps, with its data or without.
struct LatePage {
  // When the late responses arrive. Never: the page was opened with its data.
  enum When { Never, BeforeYes, DuringOrder, Soon, Later, Last };
  // The effect of a tap. Chooses: the tap changes what the page shows, but sends no request.
  enum Effect { None, Chooses, More };

  Screens& game;
  bool comesBack = false;  // open() also reloads the page, and only the requests of that reload fail
  std::string ownPop;      // class of the pop that opens with the page's response
  const char *prepared = "", *meanwhile = "";  // from kStories
  bool isFresh = true;                         // the club is as open() needs it
  std::set<std::string> questions, changing;   // commands that load the page, and those that have changed the club

  explicit LatePage(Screens& test) : game(test) {
    for (const auto& story : kStories)
      if (story.screen == Screens::GetParam()->name()) prepared = story.club, meanwhile = story.meanwhile;
    isFresh = !*prepared;
  }

  void open(Trouble trouble) {
    if (!std::exchange(isFresh, true)) game.beginAnew(prepared);
    seedRandom(1);
    startClock();
    const size_t first = game.net().sent().size();
    if (!comesBack) game.net().trouble("", trouble);
    game.openRefreshed();
    game.pass(1, 0.05f);  // large maps are built row by row
    if (comesBack) {
      game.net().trouble("", trouble);
      distrustServerState();  // as after a night: the data that a page has kept is outdated
      Screens::comeBack(*stage::running());
    }
    game.step(0.1f);  // prices must be drawn before their buttons react
    game.pass(1.2f);
    game.net().trouble("", Trouble::None);
    for (const TestNet::Request& request : game.sentSince(first)) questions.insert(request.name);
  }

  void loadLateData() {
    if (*meanwhile) game.onServer(meanwhile), isFresh = false;
    QuestionRetry::askAtOnce();
    game.pass(0.4f, 0.1f);
    game.step();
  }

  void tap(Vec place) {
    game.tapAndType(place);
    game.pass(0.2f, 0.1f);
  }

  // Returns the requests that have changed the club, from number "first" on, without those that load the page.
  Orders ordersSince(size_t first) {
    if (first == game.net().sent().size()) return {};
    for (const std::string& name : deeds(game)) changing.insert(name);
    Orders orders;
    for (TestNet::Request& request : game.sentSince(first)) {
      for (const char* own : {"uid", "token", "reqTime"}) request.data.removeMember(own);
      if (!changing.contains(request.name) || questions.contains(request.name)) continue;
      orders.insert(request.name + " " + compactJson(request.data));
      isFresh = false;
    }
    return orders;
  }

  // Taps on the control and confirms the questions that follow: with "yes", or else with a choice and then "yes".
  // Returns the orders that were sent. For DuringOrder, "expected" has the orders whose responses are slow.
  Orders order(const TapSpot& control, When when = Never, const Orders& expected = {}) {
    constexpr float kWaits[] = {0, 0, 0, 0, 1, 2};  // seconds from the order to the late responses
    const size_t first = game.net().sent().size();
    const auto setSlow = [&](int frames) {
      for (const std::string& name : expected) game.net().setSlow(name.substr(0, name.find(' ')), frames);
    };
    if (when == DuringOrder) setSlow(30);
    const Pop* const pop = popInFront(*stage::running());
    tap(control.place);
    for (const bool chooses : {false, true, false}) {
      if (!ordersSince(first).empty()) break;
      game.pass(0.8f, 0.1f);
      if (when == BeforeYes && !chooses) loadLateData();
      const Pop* const question = popInFront(*stage::running());
      if (!question || question == pop || seen::className(*question) == ownPop) continue;
      if (const Node* answer = game.answerTo(*question, chooses)) tap(seen::area(*answer).middle());
    }
    if (when >= DuringOrder) game.pass(kWaits[when], 0.1f), loadLateData();
    setSlow(0);
    game.pass(when == Never ? 13 : 10);  // what the page sends automatically after an order counts as usual
    return ordersSince(first);
  }

  // Returns the node that takes all touches and is closed neither by a tap nor by the back key, or "".
  std::string lockedBy() {
    const Weak<const Node> only(onlyTaker());
    const std::string kind = kindOf(only.get());
    if (!only) return kind;
    game.tapAt({320, 200});
    game.back();
    game.pass(5);
    for (int tries = 0; tries < 2000 && as<ResourcesDownloadLayer>(only.get()); ++tries) {
      usleep(1000);  // its thread needs real time
      game.step();
    }
    return only && onlyTaker() == only.get() ? kind : "";
  }

  Orders usualOrders(const TapSpot& control) {
    open(Trouble::None);
    const Orders usual = isThere(control) ? order(control) : Orders();
    log(control.kind + " orders " + testing::PrintToString(usual));
    return usual;
  }

  // Taps on the control while the page's data is missing. The data then loads at different moments. Each time only the
  // usual orders may be sent, and the player must be able to go on.
  void orderTooEarly(const TapSpot& control, const Orders& usual) {
    constexpr const char* kWhens[] = {
        "", "before yes", "during the order", "at once after it", "a second after it", "two seconds after it"};
    for (const When when : {BeforeYes, DuringOrder, Soon, Later, Last}) {
      if (usual.empty() && when != Soon) continue;
      const std::string action = control.kind + ", answers " + kWhens[when];
      log(action);
      open(Trouble::NoConnection);
      const Orders wrong = Screens::without(order(control, when, usual), usual);
      if (!wrong.empty())
        ADD_FAILURE() << entered() << action << ": orders " << testing::PrintToString(wrong) << " in place of "
                      << testing::PrintToString(usual);
      const std::string lock = lockedBy();
      if (lock.empty()) continue;
      open(Trouble::None);
      order(control);
      if (lockedBy().empty()) ADD_FAILURE() << entered() << action << ": locks, by " << lock;
    }
  }

  Effect effectOf(const TapSpot& control) {
    const Pop* const pop = popInFront(*stage::running());
    const std::vector<Weak<Node>> layers = layersShown();
    const Sights before = Screens::sight();
    const size_t sentBefore = game.net().sent().size();
    tap(control.place);
    game.pass(0.3f, 0.1f);
    if (popInFront(*stage::running()) != pop || hasLeft(layers)) return More;
    return Screens::sight() != before ? Chooses : game.net().sent().size() == sentBefore ? None : More;
  }

  void openAndChoose(const TapSpot& choice, Trouble trouble = Trouble::None) {
    open(trouble);
    effectOf(choice);
  }

  // Returns those of the idle controls that react after this choice.
  std::vector<TapSpot> wokenBy(const TapSpot& choice, const std::vector<TapSpot>& idle) {
    std::vector<TapSpot> woken;
    bool isChosen = false;
    for (const TapSpot& control : idle) {
      if (!std::exchange(isChosen, true)) openAndChoose(choice);
      if (effectOf(control) == None) continue;
      woken.push_back(control);
      isChosen = false;
    }
    return woken;
  }

  Sights sightsSoon() {
    Sights seen = Screens::sight();
    game.pass(1.1f, 0.25f);
    seen.merge(Screens::sight());
    return seen;
  }

  // Returns what a choice has changed on the page.
  Sights changesSince(const Sights& untouched) {
    const Sights now = sightsSoon();
    Sights all = Screens::without(now, untouched);
    for (const std::string& gone : Screens::without(untouched, now)) all.insert("no " + gone);
    return all;
  }

  // Chooses something while the page's data is missing, loads the data, and then taps on the control. The orders must
  // fit the choice that the page shows by then. "alone" has the control's orders on a page without any choice.
  void chooseTooEarly(const TapSpot& choice, const TapSpot& control, const Orders& alone, const Sights& untouched) {
    log(choice.kind + ", then " + control.kind);
    openAndChoose(choice);
    const Sights chosen = changesSince(untouched);
    const Orders usual = order(control);
    log("usually " + testing::PrintToString(usual));
    if (usual == alone) return;  // the choice does not concern this order

    openAndChoose(choice, Trouble::NoConnection);
    loadLateData();
    const Sights missing = Screens::without(chosen, changesSince(untouched));
    const Orders late = order(control);
    open(Trouble::None);
    // This comes last, since more commands are now known to change the club.
    const Orders unchosen = order(control);
    // The orders that fit what the page shows: with the choice, without it, or both if it shows a part of it.
    Orders shown;
    if (missing != chosen || chosen.empty()) shown.insert(usual.begin(), usual.end());
    if (!missing.empty() || chosen.empty()) shown.insert(unchosen.begin(), unchosen.end());
    log("late " + testing::PrintToString(late) + " of " + testing::PrintToString(shown));
    if (!Screens::without(late, shown).empty())
      ADD_FAILURE() << entered() << choice.kind << ", the responses arrive, then " << control.kind << ": orders "
                    << testing::PrintToString(late) << " in place of " << testing::PrintToString(shown);
  }

  std::string entered() const { return comesBack ? "back, " : "new, "; }
  // With LATE_LOG=1 shows each try and its orders.
  void log(const std::string& what) const {
    if (std::getenv("LATE_LOG")) std::fprintf(stderr, "@%s%s\n", entered().c_str(), what.c_str());
  }
};

// The requests that load a page's data failed when it was opened, and the network is back when the player taps. The
// late responses arrive before he confirms his order, during the order, or after it. Or he chooses something, they
// arrive, and he orders. Nothing may be ordered that the same taps do not order on a loaded page that shows the same
// choice. Afterwards the player can go on.
TEST_P(Screens, OrderOnlyWhatTheyShowWhenTheirDataLoadsLate) {
  if (GetParam()->name() == "friends to find") return;  // shows other clubs each time
  LatePage page(*this);
  page.open(Trouble::None);
  if (const Pop* pop = popInFront(*stage::running())) page.ownPop = seen::className(*pop);
  page.open(Trouble::NoConnection);
  if (!QuestionRetry::isAny()) return;
  for (const bool comesBack : {true, false}) {
    page.comesBack = comesBack;
    page.open(Trouble::NoConnection);
    std::vector<std::pair<TapSpot, Orders>> ordering;
    std::vector<TapSpot> others, choices, idle;
    for (const TapSpot& control : spotsOf(tappable(), std::getenv("ALL_LATE_ANSWERS"))) {
      const Orders usual = page.usualOrders(control);
      if (usual.empty())
        others.push_back(control);
      else
        ordering.emplace_back(control, usual);
      page.orderTooEarly(control, usual);
    }
    for (const TapSpot& control : others) {
      page.open(Trouble::None);
      const LatePage::Effect effect = isThere(control) ? page.effectOf(control) : LatePage::More;
      if (effect == LatePage::Chooses) choices.push_back(control);
      if (effect == LatePage::None) idle.push_back(control);
    }
    if (choices.empty()) continue;

    page.open(Trouble::None);
    pass(0.5f, 0.1f);
    const Sights untouched = page.sightsSoon();
    for (const TapSpot& choice : choices) {
      const std::vector<TapSpot> woken = page.wokenBy(choice, idle);
      for (const auto& [control, alone] : ordering) page.chooseTooEarly(choice, control, alone, untouched);
      for (const TapSpot& control : woken) page.chooseTooEarly(choice, control, {}, untouched);
    }
  }
}

}  // namespace
