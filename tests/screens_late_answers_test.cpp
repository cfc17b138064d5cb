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

// The requests that load a page's data failed when it was opened, and the network is back when the player taps. The
// late responses arrive before he confirms his order, during the order, or after it. Or he chooses something, they
// arrive, and he orders. Nothing may be ordered that the same taps do not order on a loaded page that shows the same
// choice. Afterwards the player can go on.
TEST_P(Screens, OrderOnlyWhatTheyShowWhenTheirDataLoadsLate) {
  using Trouble = TestNet::Trouble;
  using Orders = std::set<std::string>;
  enum When { Never, BeforeYes, DuringOrder, Soon, Later, Last };
  constexpr const char* kWhens[] = {
      "", "before yes", "during the order", "at once after it", "a second after it", "two seconds after it"};
  constexpr float kWaits[] = {0, 0, 0, 0, 1, 2};
  const bool all = std::getenv("ALL_LATE_ANSWERS");
  if (GetParam()->name() == "friends to find") return;  // shows other clubs each time
  std::set<std::string> questions, changing;  // those that load the page, and commands that have changed the club
  std::string ownPop;                         // opens with the page's response
  const char *prepared = "", *meanwhile = "";
  for (const auto& story : kStories)
    if (story.screen == GetParam()->name()) prepared = story.club, meanwhile = story.meanwhile;
  bool isFresh = !*prepared;
  const auto openAnew = [&](bool comesBack, Trouble trouble) {
    if (!std::exchange(isFresh, true)) {
      setTime("2026-03-04 10:00:00");
      TestNet::answers().reset();
      playAs(GetParam()->account(), prepared);
    }
    seedRandom(1);
    startClock();
    const size_t first = net().sent().size();
    if (!comesBack) net().trouble("", trouble);
    openRefreshed();
    pass(1, 0.05f);  // large maps are built row by row
    if (comesBack) {
      net().trouble("", trouble);
      distrustServerState();  // as after a night: the data that a page has kept is outdated
      comeBack(*stage::running());
    }
    step(0.1f);  // prices must be drawn before their buttons react
    pass(1.2f);
    net().trouble("", Trouble::None);
    for (size_t i = first; i < net().sent().size(); ++i) questions.insert(net().sent()[i].name);
  };
  const auto isThere = [&](const TapSpot& control) {
    return std::ranges::any_of(tappable(), [&](const Node* node) {
      return kindOf(node) == control.kind && seen::area(*node).contains(control.place);
    });
  };
  const auto ordersSince = [&](size_t first) {
    if (first == net().sent().size()) return Orders();
    for (const std::string& name : deeds(*this)) changing.insert(name);
    Orders orders;
    for (size_t i = first; i < net().sent().size(); ++i) {
      TestNet::Request request = net().sent()[i];
      for (const char* own : {"uid", "token", "reqTime"}) request.data.removeMember(own);
      if (!changing.contains(request.name) || questions.contains(request.name)) continue;
      orders.insert(request.name + " " + compactJson(request.data));
      isFresh = false;
    }
    return orders;
  };
  const auto tapThere = [&](Vec place) {
    tapAndType(place);
    pass(0.2f, 0.1f);
  };
  const auto answersCome = [&] {
    if (*meanwhile) onServer(meanwhile), isFresh = false;
    QuestionRetry::askAtOnce();
    pass(0.4f, 0.1f);
    step();
  };
  // Taps there and confirms the questions that follow: with "yes", or else with a choice and then "yes". Returns the
  // orders that were sent.
  const auto tapAndAgree = [&](Vec place, When when, const Orders& expected = {}) {
    const size_t first = net().sent().size();
    const auto setSlow = [&](int frames) {
      for (const std::string& order : expected) net().setSlow(order.substr(0, order.find(' ')), frames);
    };
    if (when == DuringOrder) setSlow(30);
    const Pop* const pop = popInFront(*stage::running());
    const auto next = [&](bool chooses) -> Node* {
      const Pop* const question = popInFront(*stage::running());
      return question && question != pop && seen::className(*question) != ownPop ? answerTo(*question, chooses)
                                                                                 : nullptr;
    };
    tapThere(place);
    for (const bool chooses : {false, true, false}) {
      if (!ordersSince(first).empty()) break;
      pass(0.8f, 0.1f);
      if (when == BeforeYes && !chooses) answersCome();
      if (const Node* answer = next(chooses)) tapThere(seen::area(*answer).middle());
    }
    if (when >= DuringOrder) pass(kWaits[when], 0.1f), answersCome();
    setSlow(0);
    pass(when == Never ? 13 : 10);  // what the page sends automatically after an order counts as usual
    return ordersSince(first);
  };

  // The node that takes all touches and is closed neither by a tap nor by the back key.
  const auto lockedBy = [&] {
    const Weak<const Node> only(onlyTaker());
    const std::string kind = kindOf(only.get());
    if (!only) return kind;
    tapAt({320, 200});
    back();
    pass(5);
    for (int tries = 0; tries < 2000 && as<ResourcesDownloadLayer>(only.get()); ++tries) {
      usleep(1000);  // its thread needs real time
      step();
    }
    return only && onlyTaker() == only.get() ? kind : "";
  };

  openAnew(false, Trouble::None);
  if (const Pop* pop = popInFront(*stage::running())) ownPop = seen::className(*pop);
  openAnew(false, Trouble::NoConnection);
  if (!QuestionRetry::isAny()) return;
  for (const bool comesBack : {true, false}) {
    const std::string entered = comesBack ? "back, " : "new, ";
    const auto tell = [&](const std::string& what) {
      if (std::getenv("LATE_LOG")) std::fprintf(stderr, "@%s%s\n", entered.c_str(), what.c_str());
    };
    struct Tried {
      TapSpot control;
      Orders orders;
    };
    std::vector<Tried> ordering;
    std::vector<TapSpot> others;
    openAnew(comesBack, Trouble::NoConnection);
    for (const TapSpot& control : spotsOf(tappable(), all)) {
      openAnew(comesBack, Trouble::None);
      const Orders usual = isThere(control) ? tapAndAgree(control.place, Never) : Orders();
      tell(control.kind + " orders " + testing::PrintToString(usual));
      if (usual.empty())
        others.push_back(control);
      else
        ordering.push_back({control, usual});
      for (const When when : {BeforeYes, DuringOrder, Soon, Later, Last}) {
        if (usual.empty() && when != Soon) continue;
        const std::string action = control.kind + ", answers " + kWhens[when];
        tell(action);
        openAnew(comesBack, Trouble::NoConnection);
        const Orders wrong = without(tapAndAgree(control.place, when, usual), usual);
        if (!wrong.empty())
          ADD_FAILURE() << entered << action << ": orders " << testing::PrintToString(wrong) << " in place of "
                        << testing::PrintToString(usual);
        const std::string lock = lockedBy();
        if (lock.empty()) continue;
        openAnew(comesBack, Trouble::None);
        tapAndAgree(control.place, Never);
        if (lockedBy().empty()) ADD_FAILURE() << entered << action << ": locks, by " << lock;
      }
    }

    // The effect of a tap on a loaded page. Chooses: the tap changes what is shown, but sends no request.
    enum Effect { None, Chooses, More };
    const auto effectOf = [&](Vec place) {
      const Pop* const pop = popInFront(*stage::running());
      const std::vector<Weak<Node>> layers = layersShown();
      const Sights before = sight();
      const size_t sentBefore = net().sent().size();
      tapThere(place);
      pass(0.3f, 0.1f);
      if (popInFront(*stage::running()) != pop || hasLeft(layers)) return More;
      return sight() != before ? Chooses : net().sent().size() == sentBefore ? None : More;
    };
    std::vector<TapSpot> choices, idle;
    for (const TapSpot& control : others) {
      openAnew(comesBack, Trouble::None);
      if (!isThere(control)) continue;
      const Effect effect = effectOf(control.place);
      if (effect != More) (effect == Chooses ? choices : idle).push_back(control);
    }
    if (choices.empty()) continue;

    openAnew(comesBack, Trouble::None);
    pass(0.5f, 0.1f);
    const auto sightsSoon = [&] {
      Sights seen = sight();
      pass(1.1f, 0.25f);
      seen.merge(sight());
      return seen;
    };
    const Sights untouched = sightsSoon();
    const auto changes = [&] {  // what the choice has changed on the page
      const Sights now = sightsSoon();
      Sights all = without(now, untouched);
      for (const std::string& gone : without(untouched, now)) all.insert("no " + gone);
      return all;
    };
    for (const TapSpot& choice : choices) {
      std::vector<Tried> orders = ordering;
      bool isChosen = false;
      for (const TapSpot& control : idle) {  // some controls only react after a choice
        if (!std::exchange(isChosen, true)) {
          openAnew(comesBack, Trouble::None);
          effectOf(choice.place);
        }
        if (effectOf(control.place) == None) continue;
        orders.push_back({control, {}});
        isChosen = false;
      }
      for (const auto& [control, alone] : orders) {
        tell(choice.kind + ", then " + control.kind);
        openAnew(comesBack, Trouble::None);
        effectOf(choice.place);
        const Sights chosen = changes();
        const Orders usual = tapAndAgree(control.place, Never);
        tell("usually " + testing::PrintToString(usual));
        if (usual == alone) continue;  // the choice does not concern this order

        openAnew(comesBack, Trouble::NoConnection);
        effectOf(choice.place);
        answersCome();
        const Sights missing = without(chosen, changes());
        const Orders late = tapAndAgree(control.place, Never);
        openAnew(comesBack, Trouble::None);
        // This comes last, since more commands are now known to change the club.
        const Orders unchosen = tapAndAgree(control.place, Never);
        // The orders that fit what the page shows: with the choice, without it, or both if it shows a part of it.
        Orders shown;
        if (missing != chosen || chosen.empty()) shown.insert(usual.begin(), usual.end());
        if (!missing.empty() || chosen.empty()) shown.insert(unchosen.begin(), unchosen.end());
        tell("late " + testing::PrintToString(late) + " of " + testing::PrintToString(shown));
        if (!without(late, shown).empty())
          ADD_FAILURE() << entered << choice.kind << ", the responses arrive, then " << control.kind << ": orders "
                        << testing::PrintToString(late) << " in place of " << testing::PrintToString(shown);
      }
    }
  }
}

}  // namespace
