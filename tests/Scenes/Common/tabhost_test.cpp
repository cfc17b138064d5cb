/*
 * Drives a host of three tabs by taps and drags and checks which page ends up on stage. ThreeTabs
 * supplies the tabs, can refuse to leave one, and records each tag it enters. The third tab opens
 * at level 50, so the level is set before the host is made.
 */
#include "Scenes/Common/Pages/TabHost.h"

#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

struct NamedPage : Layer {
  explicit NamedPage(const char* name) { setName(name); }
};

struct ThreeTabs : TabHost {
  bool init() override {
    setTabs({{10, "zr", pageOf<NamedPage>("first")},
             {20, "md", pageOf<NamedPage>("second")},
             {30, "zs", pageOf<NamedPage>("third"), 50}},
            {.swipes = true});
    return true;
  }
  bool mayLeave(int) override { return !holds; }
  void entered(int tag) override { visits.push_back(tag); }
  bool holds = false;
  std::vector<int> visits;
};

using TabHostTest = GameTest;

TEST_F(TabHostTest, PagesAreMadeOnceAndOnlyTheShownOneIsOnStage) {
  ThreeTabs* tabs = show(make<ThreeTabs>());
  Node* first = tabs->pageIfMade(10);
  EXPECT_FALSE(tabs->pageIfMade(20));
  tabs->holds = true;
  tap("md");
  EXPECT_EQ(tabs->currentTab(), 10);
  tabs->holds = false;
  tap("md");
  EXPECT_FALSE(first->isOnStage());
  EXPECT_FALSE(canTap("md"));
  tap("zr");
  EXPECT_EQ(node("first"), first);
  // The first 10 comes from showing the host, and the refused tap at "md" adds nothing.
  EXPECT_EQ(tabs->visits, (std::vector{10, 20, 10}));
}

TEST_F(TabHostTest, ASlantedSwipeTurnsThroughTheTabsThatTheLevelOpens) {
  // From tab 10 a drag to the right goes backwards round the circle: to 30 at level 50, but to 20
  // at level 49, where 30 is closed. The steep {30, 40} and the short {9, 8} stay on 10.
  const struct {
    int level;
    Vec delta;
    int tab;
  } cases[] = {{50, {30, 8}, 30}, {49, {30, 8}, 20},  {50, {-30, -8}, 20},
               {50, {90, 0}, 10}, {50, {30, 40}, 10}, {50, {9, 8}, 10}};
  for (const auto& [level, delta, tab] : cases) {
    user().teamInfo.setLevel(level);
    ThreeTabs* tabs = show(make<ThreeTabs>());
    dragAt({320, 500}, delta);
    step(0.3f);
    EXPECT_EQ(tabs->currentTab(), tab) << delta.x << ", " << delta.y;
    EXPECT_EQ(tabs->page(tab)->position().x, 0);
    EXPECT_EQ(has("first"), tab == 10);
  }
}

TEST_F(TabHostTest, AFingerOnAButtonTapsItOrTurnsThePage) {
  struct Presses : Object {
    int count = 0;
    void add() { ++count; }
  } presses;
  const struct {
    Vec delta;
    int tab, presses;
  } cases[] = {{{12, 8}, 10, 1}, {{30, 8}, 20, 0}, {{18, 17}, 10, 1}, {{40, 2}, 10, 1}};
  // A drag either turns the page or presses the button, so {30, 8} must leave the count at 0.
  for (const auto& [delta, tab, count] : cases) {
    presses.count = 0;
    ThreeTabs* tabs = show(make<ThreeTabs>());
    auto* button = tabs->page(10)->add(make<ControlButton>(), 320, 500);
    button->setSize(200, 200);
    button->onTap(&presses, &Presses::add);
    dragAt({320, 500}, delta);
    step(0.5f);
    EXPECT_EQ(tabs->currentTab(), tab) << delta.x << ", " << delta.y;
    EXPECT_EQ(presses.count, count) << delta.x << ", " << delta.y;
  }
}

TEST_F(TabHostTest, ANewlyOpenedTabLeavesTheChosenOneOpen) {
  user().teamInfo.setLevel(49);
  // The references keep the host and its parent alive while the host is off the stage.
  const Ref<ThreeTabs> tabs(show(make<ThreeTabs>()));
  tap("md");
  const Ref<Node> scene(tabs->parent());
  tabs->remove();
  user().teamInfo.setLevel(50);
  scene->add(tabs);
  EXPECT_TRUE(tabs->hasTab(30));
  EXPECT_EQ(tabs->currentTab(), 20);
  EXPECT_TRUE(has("second"));
}

}  // namespace
