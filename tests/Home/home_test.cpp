/*
 * Opens the home screen anew for each test and checks what it shows, what it costs to keep open
 * and where its buttons lead. Time passes only through step, so a test steps after a tap before it
 * looks for the new page.
 */
#include "Control/LayerController.h"
#include "Util/LayoutHelp.h"
#include "sample/world/screen.h"
#include "tests/driver/game_test.h"

namespace {

class Home : public GameTest {
 protected:
  void SetUp() override {
    for (const Screen* screen : Screen::all())
      if (screen->name() == "home") stage::run(screen->open());
    step(1);
  }
};

TEST_F(Home, TheCentreButtonBringsTheOtherPage) {
  EXPECT_TRUE(has("CardLayer"));
  tap("more");
  step(1);
  EXPECT_TRUE(has("PackageLayer"));
  EXPECT_FALSE(has("CardLayer"));
}

TEST_F(Home, IsDrawnWithFewCalls) { EXPECT_LE(draw().drawCalls, 60); }

TEST_F(Home, StaysAsItIsWhileThePlayerIsAway) {
  step(60);
  // Counted after a minute, so what opening the screen creates does not pass for growth.
  const int nodes = Node::alive(), timers = timers::count();
  for (int minute = 0; minute < 5; ++minute) {
    step(60);
    notifications::post("tips");
  }
  EXPECT_LE(Node::alive(), nodes + 10) << "a notice or a toast may be on its way";
  EXPECT_LE(timers::count(), timers + 2);
}

TEST_F(Home, FitsLowWindowsToo) {
  stage::open(640, 960);
  LayoutHelp::getInstance()->initLayout();
  LayerController::getInstance()->purgeSelf();
  // Layout and layers belong to the old window size. Both are reset before the screen is opened
  // again.
  SetUp();
  picture("home-low.png");
  for (const char* entry : {"sign", "vip", "merchant", "mail", "store", "chat", "help", "more"})
    EXPECT_TRUE(canTap(entry)) << entry;
}

TEST_F(Home, EveryTabLeadsBack) {
  for (const char* tab : {"career001", "match001", "lineup001", "zhaomu_icon"}) {
    tap(tab);
    step(1);
    EXPECT_FALSE(has("more")) << tab;
    tap("back");
    step(1);
    EXPECT_TRUE(has("more")) << tab;
  }
}

}  // namespace
