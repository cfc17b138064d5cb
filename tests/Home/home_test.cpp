#include "sample/common/screen.h"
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

}  // namespace
