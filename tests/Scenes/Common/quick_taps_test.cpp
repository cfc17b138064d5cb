// A player who buys or collects with a tap each 0.4 seconds loses none of the taps.
#include "engine/scene/taps.h"
#include "sample/world/screen.h"
#include "tests/driver/game_test.h"

namespace {

// Walks up from the parent until a node clips its content, as a scrolling list does. The node's
// own clipping does not count, and without such an ancestor the walk ends at null, which gives
// false.
bool isInList(const Node& node) {
  const Node* above = node.parent();
  while (above && !above->clips()) above = above->parent();
  return above;
}

TEST_F(GameTest, QuickTapsAreNotIgnoredInAnyShopOrList) {
  constexpr float kFrame = 1 / 60.0f, kPace = 0.4f;
  constexpr const char* kWords[] = {"shop", "store", "market", "list", "tasks", "friends"};
  int screens = 0;
  for (const Screen* screen : Screen::all()) {
    const auto isNamed = [&](const char* word) { return screen->name().find(word) != std::string::npos; };
    if (screen->account() == Account::Newcomer || std::ranges::none_of(kWords, isNamed)) continue;
    playAs(screen->account());
    stage::run(screen->open());
    step(1.5f);
    // Places are kept as points, not nodes, so the taps can go on if one of them rebuilds the
    // list.
    std::vector<Vec> places;
    for (const Node* node : tappable())
      if (isInList(*node) && !node->clips()) places.push_back(seen::area(*node).middle());
    if (places.size() < 3) continue;
    ++screens;
    // Covers changes between places as well as repeated taps on one.
    for (const size_t place : {0, 1, 2, 0, 0, 0}) {
      touches::press(places[place]);
      EXPECT_TRUE(taps::isHeard()) << screen->name() << ", place " << place;
      step(kFrame);
      touches::lift(places[place]);
      // The press lasted one frame, so the rest of the 0.4 seconds brings the next press exactly
      // on pace.
      step(kPace - kFrame);
    }
  }
  // Guards against a test that passes because hardly any screen was found.
  EXPECT_GE(screens, 50);
  takeWarnings();  // about missing money and items
}

}  // namespace
