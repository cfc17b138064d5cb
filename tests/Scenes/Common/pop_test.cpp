/*
 * Checks how pops stack, close, call back and follow the screen beneath them. Most tests open
 * small questions whose single button carries the pop's name and closes it, so looking up or
 * tapping that name stands for the whole pop. The last tests use real pops to check where a
 * shortage of money leads.
 */
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Collections/Palace/GuideGloryAidPop.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "tests/driver/game_test.h"

namespace {

struct Question : Pop {
  Question(std::string name, float x) : button(std::move(name)), x(x) {}
  bool init() override {
    if (!setUp({})) return false;
    // The button is named after the question, so has() and tap() can tell several open questions
    // apart.
    addButton("quding001_1t.png", "quding001_2t.png", x, 60, {this, &Question::close})->setName(button);
    return true;
  }
  std::string button;
  float x;
};

TEST_F(GameTest, OnlyThePopOnTopReactsToTaps) {
  show(make<Layer>());
  // The three buttons have different x positions, so none covers another. What stops the lower
  // ones is the pop above them.
  Pop::show<Question>("below", 80.0f);
  Pop::show<Question>("middle", 200.0f);
  Pop::show<Question>("top", 320.0f);
  for (const char* beneath : {"below", "middle"}) EXPECT_FALSE(canTap(beneath)) << beneath;
  // Each tap closes the top pop and thereby frees the one below, so the order must run from the
  // newest to the oldest.
  for (const char* name : {"top", "middle", "below"}) tap(name);
  EXPECT_FALSE(has("below"));
}

TEST_F(GameTest, APopCallsBackItsOpenerWithTheValueItWasOpenedFor) {
  struct Asker : Layer {
    void take(const std::string& what) { taken += what; }
    std::string taken;
  };
  // A lambda turned into a plain function pointer cannot capture, so its counter is static. It is
  // set to 0 separately, because a static keeps its value when the test is repeated.
  static int plain;
  plain = 0;
  Layer* scene = show(make<Layer>());
  Asker *first = scene->add(make<Asker>()), *second = scene->add(make<Asker>());
  std::string about = "kit";
  CsCommonPop::show(
      "", "for sale?", {first, &Asker::take, about}, +[] { ++plain; });
  // The variable changes while the pop is open. The callback must still deliver "kit", the value
  // at the time of opening.
  about = "ball";
  press("ok");
  EXPECT_EQ(first->taken + "|" + second->taken, "kit|");

  CsCommonPop::show(
      "", "for sale?", {first, &Asker::take, about}, +[] { ++plain; });
  // The pop outlives its asker here. Its button must close it without calling either callback.
  first->remove();
  press("ok");
  EXPECT_FALSE(shows("for sale?")) << "the asker has gone";
  EXPECT_EQ(plain, 0);
  CsCommonPop::show(
      "", "for sale?", {second, &Asker::take, about}, +[] { ++plain; });
  press("cancel");
  EXPECT_EQ(plain, 1);
}

// Pops over the scene or a screen can be opened with a z order of their own.
TEST_F(GameTest, TheNewestPopLiesOverAllOthers) {
  Layer* screen = show(make<Layer>());
  const auto question = [](const char* name) { return make<Question>(name, 200.0f); };
  Pop::over(screen, question("high on the screen"), 200);
  // This pop has no z order of its own and still has to lie over the one opened with 200, because
  // it is newer.
  Pop::over(screen, question("on the screen"));
  EXPECT_TRUE(canTap("on the screen"));
  Pop::over(stage::running(), question("high on the scene"), 100);
  Pop::show<Question>("on the scene", 200.0f);
  EXPECT_TRUE(canTap("on the scene"));
  // Even a pop in a layer at z -1 comes out on top. The loop then closes all five from newest to
  // oldest, which proves the whole order and not just the top.
  Pop::over(screen->add(make<Layer>(), Vec{}, -1), question("last"), 1);
  for (const char* name : {"last", "on the scene", "high on the scene", "on the screen", "high on the screen"})
    tap(name);
  EXPECT_TRUE(tappable().empty());
}

TEST_F(GameTest, APopLeavesAndComesBackWithTheScreenBeneath) {
  showHome();
  Pop::show<Question>("sure", 200.0f);
  openScreen("StoreScoutPanel");
  step(1);
  EXPECT_FALSE(has("sure"));
  // Going back restores the pop together with its screen, so its button works again.
  LayerController::getInstance()->popSubLayer();
  step(1);
  press("sure");
  EXPECT_FALSE(has("sure"));

  Pop::show<Question>("sure", 200.0f);
  // Choosing a tab drops the pop for good, both when it is in view and, as below, when another
  // screen hides it.
  goToTab(tab::kHome);
  EXPECT_FALSE(has("sure"));

  Pop::show<Question>("sure", 200.0f);
  openScreen("StoreScoutPanel");
  step(1);
  goToTab(tab::kHome);
  step(1);
  EXPECT_FALSE(has("sure"));
  CommonPop::showBriefly("it goes by itself");
  // A brief message belongs to no screen, so it stays through the change and leaves when its time
  // is over.
  openScreen("StoreScoutPanel");
  EXPECT_TRUE(shows("it goes by itself"));
  step(1.5f);
  EXPECT_FALSE(shows("it goes by itself"));
}

// The layout of this pop is as large as the editor's canvas, but its board is only the visible part.
TEST_F(GameTest, ATapBesideTheBoardOfALayoutClosesThePop) {
  show(make<Layer>());
  auto* pop = Pop::show<GuideGloryAidPop>();
  step();
  // The box is given in the board's own coordinates and converted to the world, where taps are
  // made. Points 10 inside and 10 outside its lower edge then separate the two cases.
  const Rect board = pop->find("bg")->toWorld().box({0, 0, 580, 705});
  tapAt({board.middle().x, board.y + 10});
  EXPECT_TRUE(has("aidNum"));
  tapAt({board.middle().x, board.y - 10});
  EXPECT_FALSE(has("aidNum"));
}

TEST_F(GameTest, AShortageOfCoinsLeadsToTheSponsors) {
  for (int from = OutOfMoneyPop::Elsewhere; from <= OutOfMoneyPop::AnotherText; ++from) {
    if (from == OutOfMoneyPop::Daily) continue;  // there the open hub turns its page
    showHome();
    // The count goes on through the loop, so each round compares with its own start.
    const int requestsBefore = net().count("1079");
    OutOfMoneyPop::show(305, "", static_cast<OutOfMoneyPop::From>(from));
    step(0.3f);
    press("ok");
    EXPECT_EQ(net().count("1079"), requestsBefore + 1) << from;
  }
}

TEST_F(GameTest, AFailedPurchaseOffersMoneyOnlyWhenThatWasShort) {
  show(make<Layer>());
  BaseModel answer;
  // Code 200 is no failure, so nothing is shown and the result is false. Code 500 shows the
  // server's message alone, and 302 brings the pop with a button to get money.
  answer.setCode(200);
  EXPECT_FALSE(OutOfMoneyPop::showFailure(answer, OutOfMoneyPop::Training));
  answer.setMsg("sold out");
  answer.setCode(500);
  EXPECT_TRUE(OutOfMoneyPop::showFailure(answer, OutOfMoneyPop::Training));
  EXPECT_TRUE(shows("sold out"));
  EXPECT_FALSE(has("ok"));
  answer.setCode(302);
  EXPECT_TRUE(OutOfMoneyPop::showFailure(answer, OutOfMoneyPop::Training));
  EXPECT_TRUE(has("ok"));
}

}  // namespace
