// Every registered screen while the requests that load its data fail.
#include <algorithm>
#include <cstdlib>
#include <map>
#include <optional>

#include "Scenes/Common/Pages/IconHub.h"
#include "Scenes/Common/Pages/TabHost.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Scenes/Home/HomeScreen/Refresher.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "Util/Team/ServerState.h"
#include "Util/Team/UserData.h"
#include "engine/ui/editbox.h"
#include "sample/tour/visit.h"
#include "tests/driver/deeds.h"
#include "tests/driver/night.h"
#include "tests/driver/screens.h"
#include "tests/driver/spots.h"
#include "tests/support/locked.h"

namespace {

using loops::Screens;
using Trouble = TestNet::Trouble;

// Whether a tap on the node leaves a page that waits for its data: its back button, the close button of a pop, other
// icons and tabs.
bool leadsAway(const Node& node) {
  if (node.name() == "back") return true;
  for (const Node* above = node.parent(); above; above = above->parent()) {
    const auto* tabs = as<TabHost>(above);
    if (tabs && tabs->tabButton(node.tag()) == &node) return true;
    if (as<IconHub>(above) && node.isBelow(above->find("icons"))) return true;
    if (as<Pop>(above)) return closes(node);
  }
  return as<Pop>(&node);  // the shade of the pop
}

// Returns the first visible layer that is not in "before", or null.
Node* newLayer(const std::vector<Weak<Node>>& before) {
  for (const Weak<Node>& layer : layersShown())
    if (std::ranges::count(before, layer) == 0) return layer.get();
  return nullptr;
}

// Returns the controls of the topmost pop, or of the whole screen if there is none.
std::vector<Node*> reachable() {
  std::vector<Node*> nodes = seen::tappable();
  if (const Pop* pop = popInFront(*stage::running()))
    std::erase_if(nodes, [&](const Node* node) { return !node->isBelow(pop); });
  return nodes;
}

// Returns the kind of the node that takes the touch at each spot.
std::vector<std::string> takersAt(const std::vector<TapSpot>& spots) {
  std::vector<std::string> takers;
  for (const TapSpot& spot : spots) {
    touches::press(spot.place);
    const std::vector<Node*> holders = seen::holders();
    takers.push_back(kindOf(holders.empty() ? nullptr : holders.front()));
    touches::cancel();
  }
  return takers;
}

// The screen of the test. It is opened over the home screen again for each tap, with its data or without.
struct BlockedPage {
  static constexpr std::string_view kNothing = "asks nothing", kSends = "sends";

  Screens& game;
  bool comesBack = false;             // open() also reloads the page, and only the requests of that reload fail
  bool waits = false;                 // the page shows the loading sign
  std::set<std::string> questions{};  // commands that load the page
  std::map<std::string, std::string> faults{};  // the controls with each fault

  void open(Trouble trouble) {
    game.net().trouble("", Trouble::None);
    if (!deeds(game).empty()) {
      TestNet::answers().reset();
      game.playAs(Screens::GetParam()->account());
    }
    startClock();
    user().setAffiche(true);  // the player has read the news
    stage::run(GmHomeScene::scene());
    game.pass(1);
    const std::vector<Weak<Node>> before = layersShown();
    if (!comesBack) beginTrouble(trouble);
    sample::openOver(*stage::running(), *Screens::GetParam());
    game.step(0.1f);
    if (stage::depth() > 1) stage::running()->add(make<Refresher>());  // main tabs have a scene of their own here
    if (comesBack) {
      game.pass(1, 0.05f);                              // large maps are built row by row
      Node* const pop = popInFront(*stage::running());  // in front of the page that has opened it
      Node* const page = pop ? pop : newLayer(before);
      beginTrouble(trouble);
      if (page) Screens::comeBack(*page);
      game.step(0.1f);
    }
    waits = isTouchLocked();
    game.net().release();
    game.step(0.1f);
    game.pass(0.4f);
    for (const TestNet::Request& request : game.net().sent()) questions.insert(request.name);
  }

  void beginTrouble(Trouble trouble) {
    distrustServerState();  // as after a night: the data that the page has kept is outdated
    game.net().forget();
    game.net().trouble("", trouble);
    game.net().hold();
  }

  // Returns what a tap there does; "": it only sends the page's requests again.
  std::string effectOf(const TapSpot& spot) {
    const std::vector<Weak<Node>> layers = layersShown();
    const size_t first = game.net().sent().size();
    game.tapAt(spot.place);
    const bool types = keyboard::openFor();
    if (types) keyboard::dismiss();
    game.step(0.1f);
    std::string sent;
    bool asks = false;
    for (const TestNet::Request& request : game.sentSince(first))
      if (questions.contains(request.name))
        asks = true;
      else
        sent += " " + request.name;
    if (!sent.empty()) return std::string(kSends) + sent;
    if (types) return "opens the keyboard";
    if (hasLeft(layers)) return "leads away";
    if (const Node* opened = newLayer(layers)) return "opens " + seen::className(*opened);
    return asks ? "" : std::string(kNothing);
  }

  // Returns whether a tap there sends an order on the loaded page.
  bool orders(const TapSpot& spot) {
    open(Trouble::None);
    const size_t done = deeds(game).size();
    const std::vector<Weak<Node>> layers = layersShown();
    game.tapAt(spot.place);
    game.step(0.1f);
    return deeds(game).size() != done && !hasLeft(layers);  // otherwise the next page has sent it
  }

  // Taps on each spot while the data is missing. Returns one that is blocked, if there is any. The other controls may
  // then work, but must not send orders.
  std::optional<TapSpot> expectBlocked(const std::vector<TapSpot>& spots) {
    std::optional<TapSpot> blocked;
    std::vector<std::pair<std::string, std::string>> others;
    for (const TapSpot& spot : spots) {
      const std::string effect = effectOf(spot);
      if (effect.empty() && !blocked) blocked = spot;
      if (effect.empty() || effect == kNothing) continue;
      if (effect.starts_with(kSends) && orders(spot))
        addFault(spot.kind, effect + ", an order");
      else
        others.emplace_back(spot.kind, effect);
      open(Trouble::NoConnection);
    }
    if (!blocked)
      for (const auto& [control, effect] : others) addFault(control, effect);
    return blocked;
  }

  // Returns whether the page is left by a tap on "way", or by the back key if that is null.
  bool leaves(const TapSpot* way, Trouble trouble) {
    open(trouble);
    const std::vector<Weak<Node>> layers = layersShown();
    const size_t first = game.net().sent().size();
    if (way)
      game.tapAt(way->place);
    else
      game.back();
    const bool asks = std::ranges::any_of(game.sentSince(first),
                                          [&](const auto& request) { return questions.contains(request.name); });
    game.pass(0.5f, 0.1f);
    // Another tab may need the same data, so its button may also send the page's request.
    const bool mayAsk = trouble != Trouble::None && way && way->kind.find("'back'") == std::string::npos;
    return hasLeft(layers) || (mayAsk && asks);
  }

  void expectWayOut(const TapSpot* way) {
    if (!leaves(way, Trouble::NoConnection) && leaves(way, Trouble::None))
      addFault(way ? way->kind : "the back key", "leads nowhere");
  }

  // The network is back. Soon after a tap on the blocked spot, or some seconds later without a tap (null), the touches
  // on the usual spots must reach the same nodes as on a loaded page ("takers").
  void expectUnblocked(const TapSpot* blocked, const std::vector<TapSpot>& usual,
                       const std::vector<std::string>& takers) {
    open(Trouble::NoConnection);
    game.net().trouble("", Trouble::None);
    if (blocked) game.tapAt(blocked->place);
    game.pass(blocked ? 1 : 10);
    const std::vector<std::string> now = takersAt(usual);
    const size_t i = std::ranges::mismatch(now, takers).in1 - now.begin();
    if (i < now.size())
      addFault(usual[i].kind, "can't be used after " + (blocked ? "a tap on " + blocked->kind : "10 s") +
                                  ": its taps go to " + now[i]);
  }

  void addFault(const std::string& control, const std::string& what) {
    faults[what] += (faults[what].empty() ? "" : ", ") + control;
  }

  void reportFaults() {
    for (const auto& [what, controls] : std::exchange(faults, {}))
      ADD_FAILURE() << (comesBack ? "back" : "new") << ", without the data of " << testing::PrintToString(questions)
                    << ": " << controls << " " << what;
  }
};

// While the data of a page is missing because its requests failed, a tap on the page only sends them again. The player
// can still leave the page at once. When the network is back, one tap or some seconds unblock the page.
TEST_P(Screens, BlockInputUntilTheirDataIsLoaded) {
  // Exceptions: tabs that need the page's response, a button that only requests a profile, costs that the server counts
  // itself, and a scene of a match.
  const std::set<std::string> otherwise{"nation selection", "campaign lineup list", "youth changes", "match sweep"};
  if (isPreparedByTaps() || otherwise.contains(GetParam()->name())) return;
  const bool all = std::getenv("ALL_LATE_ANSWERS");
  BlockedPage page{*this};
  for (const bool comesBack : {false, true}) {
    page.comesBack = comesBack;
    page.open(Trouble::None);
    if (!page.waits) continue;
    const std::vector<TapSpot> usual = spotsOf(reachable(), all);
    const std::vector<std::string> takers = takersAt(usual);

    page.open(Trouble::NoConnection);
    // Unfinished work continues, and the data is loaded afterwards.
    if (!page.waits || isBegun(*stage::running(), {})) continue;
    std::vector<Node*> within, out;
    for (Node* node : reachable())
      if (!leadsAway(*node))
        within.push_back(node);
      else if (!as<ScrollView>(node))
        out.push_back(node);
    std::vector<TapSpot> spots = spotsOf(within, all);
    const std::vector<TapSpot> ways = spotsOf(out, all);
    if (!popInFront(*stage::running())) spots.push_back({"its middle", stage::window().middle()});

    const std::optional<TapSpot> blocked = page.expectBlocked(spots);
    for (const TapSpot& way : ways) page.expectWayOut(&way);
    page.expectWayOut(nullptr);
    if (blocked) page.expectUnblocked(&*blocked, usual, takers);
    page.expectUnblocked(nullptr, usual, takers);
    page.reportFaults();
  }
}

}  // namespace
