// Every registered screen, when its own questions fail once and are answered late.
#include <algorithm>

#include "Scenes/Common/Pages/IconHub.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "engine/scene/reentry.h"
#include "tests/driver/deeds.h"
#include "tests/driver/night.h"
#include "tests/driver/screens.h"

namespace {

using loops::Screens;
using Sights = std::set<std::string>;

// He taps what changes the page alone, before the answers come: what he has chosen stands, as if they had been in time.
TEST_P(Screens, KeepWhatIsChosenWhenTheirAnswersAreLate) {
  using Trouble = TestNet::Trouble;
  struct Way {
    Trouble trouble;
    bool comesBack;  // the questions fail only then
  };
  constexpr Way kWays[] = {{Trouble::Refused, false},
                           {Trouble::NoConnection, false},
                           {Trouble::Refused, true},
                           {Trouble::NoConnection, true}};
  // The privileges begin with the next level's, the tour's picture is any of three, and the assistant's orders begin
  // anew when he comes back.
  const std::set<std::string> restless{"vip tab",    "world tour begins", "assistant career", "assistant trainer",
                                       "delegation", "advertising clerk", "fans clerk"};
  if (restless.contains(GetParam()->name())) return;
  const auto openAnew = [&](const Way& way) {
    TestNet::answers().reset();
    playAs(GetParam()->account());
    startClock();
    if (!way.comesBack) net().trouble("", way.trouble);
    openRefreshed();
    pass(1);
    if (way.comesBack) {
      net().trouble("", way.trouble);
      std::vector<Ref<HubPage>> pages;
      for (Node* node : seen::all())
        if (auto* page = as<HubPage>(node)) pages.emplace_back(page);
      for (const Ref<HubPage>& page : pages) page->opened();  // by its icon
      stage::enterAgain();
      pass(1);
    }
    net().trouble("", Trouble::None);
  };
  const auto inBoth = [](const Sights& one, const Sights& other) { return without(one, without(one, other)); };
  const auto sightWithAnswers = [&] {
    constexpr float kAskedAgain = 10;  // seconds after a refusal
    Untold::passTime(kAskedAgain);
    return sightAfter(2);
  };
  struct Choice {
    std::string control;
    Vec place;
    Sights chosen;
  };

  // What a tap changes, and stays, while the answers are in time.
  const Way inTime{Trouble::None, false};
  openAnew(inTime);
  const std::vector<size_t> places = someOf(tappable());
  Sights untouched;
  for (const float seconds : {0.0f, 1.0f, 1.5f}) untouched.merge(sightAfter(seconds));
  std::vector<Choice> choices;
  for (const size_t place : places) {
    openAnew(inTime);
    const std::vector<Node*> controls = tappable();
    if (place >= controls.size()) continue;
    Choice choice{seen::describe(*controls[place]), seen::area(*controls[place]).middle(), {}};
    const Pop* const pop = popInFront(*stage::running());
    const size_t done = deeds(*this).size();
    tapAt(choice.place);
    const Sights now = sightAfter(2);
    choice.chosen = without(inBoth(now, sightWithAnswers()), untouched);
    const bool isOrder = deeds(*this).size() != done;
    if (!isOrder && !choice.chosen.empty() && popInFront(*stage::running()) == pop) choices.push_back(choice);
  }

  for (const Way& way : kWays)
    for (const Choice& choice : choices) {
      openAnew(way);
      const std::vector<Node*> controls = tappable();
      const auto control = std::ranges::find_if(controls, [&](const Node* node) {
        return seen::describe(*node) == choice.control && seen::area(*node).contains(choice.place);
      });
      if (control == controls.end()) continue;
      const Sights before = sight();
      tapAt(choice.place);
      const Sights chosen = inBoth(choice.chosen, without(sightAfter(2), before));
      const Sights undone = without(chosen, sightWithAnswers());
      EXPECT_TRUE(undone.empty()) << choice.control << ", " << (way.comesBack ? "back" : "new") << " and "
                                  << (way.trouble == Trouble::Refused ? "refused" : "unsent")
                                  << ", is undone: " << testing::PrintToString(undone);
    }
}

}  // namespace
