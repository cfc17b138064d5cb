// Every registered screen while the requests that load its data fail.
#include <algorithm>
#include <cstdlib>
#include <map>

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

// While the data of a page is missing because its requests failed, a tap on the page only sends them again. The player
// can still leave the page at once. When the network is back, one tap or some seconds unblock the page.
TEST_P(Screens, BlockInputUntilTheirDataIsLoaded) {
  using Trouble = TestNet::Trouble;
  if (isPreparedByTaps()) return;
  const bool all = std::getenv("ALL_LATE_ANSWERS");
  const std::string kNothing = "asks nothing", kSends = "sends";
  std::set<std::string> questions;
  bool waits = false;  // the page shows the loading sign
  const auto enter = [&](bool comesBack, Trouble trouble) {
    net().trouble("", Trouble::None);
    if (!deeds(*this).empty()) {
      TestNet::answers().reset();
      playAs(GetParam()->account());
    }
    startClock();
    user().setAffiche(true);  // the player has read the news
    stage::run(GmHomeScene::scene());
    pass(1);
    const std::vector<Weak<Node>> before = layersShown();
    const auto begin = [&] {
      distrustServerState();  // as after a night: the data that the page has kept is outdated
      net().forget();
      net().trouble("", trouble);
      net().hold();
    };
    if (!comesBack) begin();
    sample::openOver(*stage::running(), *GetParam());
    step(0.1f);
    if (stage::depth() > 1) stage::running()->add(make<Refresher>());  // main tabs have a scene of their own here
    if (comesBack) {
      pass(1, 0.05f);  // large maps are built row by row
      const std::vector<Weak<Node>> now = layersShown();
      const auto page =
          std::ranges::find_if(now, [&](const Weak<Node>& layer) { return std::ranges::count(before, layer) == 0; });
      Pop* const pop = popInFront(*stage::running());  // in front of the page that has opened it
      begin();
      if (pop)
        comeBack(*pop);
      else if (page != now.end())
        comeBack(*page->get());
      step(0.1f);
    }
    waits = isTouchLocked();
    net().release();
    step(0.1f);
    pass(0.4f);
    for (const TestNet::Request& request : net().sent()) questions.insert(request.name);
  };
  // Returns what a tap there does; "": it only sends the requests again.
  const auto effectOf = [&](const TapSpot& spot) -> std::string {
    const std::vector<Weak<Node>> layers = layersShown();
    const size_t first = net().sent().size();
    tapAt(spot.place);
    const bool types = keyboard::openFor();
    if (types) keyboard::dismiss();
    step(0.1f);
    std::string sent;
    bool asks = false;
    for (size_t i = first; i < net().sent().size(); ++i) {
      const std::string& name = net().sent()[i].name;
      if (questions.contains(name))
        asks = true;
      else
        sent += " " + name;
    }
    const std::vector<Weak<Node>> now = layersShown();
    const auto opened =
        std::ranges::find_if(now, [&](const Weak<Node>& layer) { return std::ranges::count(layers, layer) == 0; });
    if (!sent.empty()) return kSends + sent;
    if (types) return "opens the keyboard";
    if (hasLeft(layers)) return "leads away";
    if (opened != now.end()) return "opens " + seen::className(*opened->get());
    return asks ? "" : kNothing;
  };
  // The controls of the topmost pop, or of the whole screen if there is none.
  const auto reached = [&] {
    std::vector<Node*> nodes = tappable();
    if (const Pop* pop = popInFront(*stage::running()))
      std::erase_if(nodes, [&](const Node* node) { return !node->isBelow(pop); });
    return nodes;
  };
  // The node that takes the touch at each spot.
  const auto takersAt = [&](const std::vector<TapSpot>& spots) {
    std::vector<std::string> takers;
    for (const TapSpot& spot : spots) {
      touches::press(spot.place);
      const std::vector<Node*> holders = seen::holders();
      takers.push_back(kindOf(holders.empty() ? nullptr : holders.front()));
      touches::cancel();
    }
    return takers;
  };

  // Exceptions: tabs that need the page's response, a button that only requests a profile, costs that the server counts
  // itself, and a scene of a match.
  const std::set<std::string> otherwise{"nation selection", "campaign lineup list", "youth changes", "match sweep"};
  if (otherwise.contains(GetParam()->name())) return;
  for (const bool comesBack : {false, true}) {
    enter(comesBack, Trouble::None);
    if (!waits) continue;
    const std::vector<TapSpot> usual = spotsOf(reached(), all);
    const std::vector<std::string> takers = takersAt(usual);
    std::map<std::string, std::string> faults;  // the controls with each fault
    const auto tell = [&](const std::string& who, const std::string& what) {
      if (!what.empty()) faults[what] += (faults[what].empty() ? "" : ", ") + who;
    };

    enter(comesBack, Trouble::NoConnection);
    // Unfinished work continues, and the data is loaded afterwards.
    if (!waits || isBegun(*stage::running(), {})) continue;
    std::vector<Node*> within = reached(), out;
    std::ranges::copy_if(within, std::back_inserter(out), [](const Node* node) { return leadsAway(*node); });
    std::erase_if(within, [](const Node* node) { return leadsAway(*node); });
    std::erase_if(out, [](const Node* node) { return as<ScrollView>(node); });
    std::vector<TapSpot> page = spotsOf(within, all);
    const std::vector<TapSpot> ways = spotsOf(out, all);
    if (!popInFront(*stage::running())) page.push_back({"its middle", stage::window().middle()});
    const auto orders = [&](const TapSpot& spot) {
      enter(comesBack, Trouble::None);
      const size_t done = deeds(*this).size();
      const std::vector<Weak<Node>> layers = layersShown();
      tapAt(spot.place);
      step(0.1f);
      return deeds(*this).size() != done && !hasLeft(layers);  // otherwise the next page has sent it
    };
    const TapSpot* closed = nullptr;  // A blocked spot. If there is one, other controls may work, but send no orders.
    std::vector<std::pair<std::string, std::string>> others;
    for (const TapSpot& spot : page) {
      const std::string effect = effectOf(spot);
      if (effect.empty() && !closed) closed = &spot;
      if (effect.starts_with(kSends) && orders(spot))
        tell(spot.kind, effect + ", an order");
      else if (!effect.empty() && effect != kNothing)
        others.emplace_back(spot.kind, effect);
      if (!effect.empty() && effect != kNothing) enter(comesBack, Trouble::NoConnection);
    }
    if (!closed)
      for (const auto& [who, what] : others) tell(who, what);
    // Whether the page is left by a tap on "way", or by the back key if that is null. Another tab may need the same
    // data, so its button may also send the page's request ("mayAsk").
    const auto leaves = [&](Trouble trouble, const TapSpot* way, bool mayAsk) {
      enter(comesBack, trouble);
      const std::vector<Weak<Node>> layers = layersShown();
      const size_t first = net().sent().size();
      if (way)
        tapAt(way->place);
      else
        back();
      const bool asks = std::any_of(net().sent().begin() + first, net().sent().end(),
                                    [&](const auto& request) { return questions.contains(request.name); });
      pass(0.5f, 0.1f);
      return hasLeft(layers) || (mayAsk && asks);
    };
    const auto expectToLeave = [&](const TapSpot* way, bool mayAsk) {
      if (!leaves(Trouble::NoConnection, way, mayAsk) && leaves(Trouble::None, way, false))
        tell(way ? way->kind : "the back key", "leads nowhere");
    };
    for (const TapSpot& way : ways) expectToLeave(&way, way.kind.find("'back'") == std::string::npos);
    expectToLeave(nullptr, false);

    for (const bool taps : {true, false}) {
      if (taps && !closed) continue;
      enter(comesBack, Trouble::NoConnection);
      net().trouble("", Trouble::None);
      if (taps) tapAt(closed->place);
      pass(taps ? 1 : 10);
      const std::vector<std::string> now = takersAt(usual);
      for (size_t i = 0; i < usual.size(); ++i)
        if (now[i] != takers[i]) {
          tell(usual[i].kind, std::string("can't be used after ") + (taps ? "a tap on " + closed->kind : "10 s") +
                                  ": its taps go to " + now[i]);
          break;
        }
    }
    for (const auto& [what, who] : faults)
      ADD_FAILURE() << (comesBack ? "back" : "new") << ", without the data of " << testing::PrintToString(questions)
                    << ": " << who << " " << what;
  }
}

}  // namespace
