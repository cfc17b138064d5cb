/*
 * Tests the treasure board, on which a figure moves by dice and collects prizes. A throw is booked
 * as soon as its response arrives, while the animation and the result follow later, so the tests
 * check the diamonds first and the figure afterwards. Others cover the button texts for free
 * throws and the change to the result view when the activity ends. The blessing is checked on the
 * server alone.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct Treasure : GameTest {
  void enter(const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("TreasureLayer");
    step(1);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
  // The figure and the squares are children of the same board, so their positions can be compared
  // directly.
  bool stands(int square) {
    const Node* board = node("role")->parent();
    return board->find<Widget>("role")->position() == board->child(square)->position();
  }
};

TEST_F(Treasure, TheFigureMovesByTheDiceAndWinsThePrizesOfItsSquares) {
  enter();
  EXPECT_EQ(TipUtil::getInstance()->getActivityHuntStatus(), 1);
  const long long before = diamonds();
  press("btn1");  // free; a six leads to a square with ten diamonds
  EXPECT_EQ(sent("1679", "count"), "1");
  EXPECT_EQ(diamonds(), before + 10);
  ASSERT_TRUE(waitFor("ok"));
  step(1);
  press("ok");
  // The figure started on square 1, and 1 + 6 = 7.
  EXPECT_TRUE(stands(7));
  EXPECT_EQ(TipUtil::getInstance()->getActivityHuntStatus(), 0);
  press("btn2");
  // The prizes of these throws are not fixed here, so the server's total is the measure. The price
  // must still outweigh them.
  EXPECT_EQ(diamonds(), onServer("club.diamond").asInt());
  EXPECT_LT(diamonds(), before);
  step(2.2f);
  tapAt({229, 158});  // a tap on the goods of a square ends the animation, too
  step(1);
  press("ok");
  EXPECT_TRUE(stands(onServer("club.treasure.square").asInt()));
  EXPECT_TRUE(canTap("btn1"));
  expectSameAfterNewLogin(*this);
}

TEST_F(Treasure, ABlessingDoublesTheNextPrize) {
  // Starting from a known square and throw count makes the ten prizes predictable.
  onServer("merge(club.treasure, {square = 18, thrown = 0})");
  EXPECT_EQ(
      compactJson(onServer("list(ask(1679, {count = 10}).awardList, function(one) return one.propList[1].num end)")),
      "[1,40000,5,20,20,2,1,10,30,50000]")
      << "the second is 20,000 coins, the others are as on the board";
  EXPECT_EQ(onServer("club.treasure.first + club.treasure.second"), 0);
}

TEST_F(Treasure, AThrowThatWasLeftIsBookedOnceAndShownLater) {
  enter("club.treasure.square = 8");
  const long long before = diamonds();
  // The response carries both a new total and a prize of 100 diamonds. The total decides: the
  // client ends at 40 more, not 140, and showing the result later must not add the prize again.
  answerWith(1679, R"({"diamond":)" + std::to_string(before + 40) +
                       R"(,"awardList":[{"number":2000000000,"propList":[{"type":3,"id":714,"num":100}]}]})");
  press("btn1");
  EXPECT_EQ(diamonds(), before + 40);
  Node* panel = node("btn1");
  while (!as<HubPage>(panel)) panel = panel->parent();
  // Holds the panel while it is detached, so that the same object with its pending result can
  // return to the hub.
  const Ref<Node> kept(panel);
  Node* hub = panel->parent();
  panel->remove();  // as at midnight, when the activity is over
  step(4);
  EXPECT_TRUE(canTap("activityicon 1041")) << "nothing covers the hub";
  hub->add(kept);
  step(1);
  press("ok");
  EXPECT_EQ(diamonds(), before + 40);
  EXPECT_TRUE(canTap("btn1"));
}

TEST_F(Treasure, FreeThrowsReplaceThePrices) {
  // The left button uses up single throws, the right one whole tens: 25 free throws show as 25 on
  // the left and 25 / 10 = 2 on the right. With fewer than ten, the right button keeps its price.
  const struct {
    int free;
    std::string one, ten;
  } cases[] = {{0, "60", "540"},
               {1, texts::treasure("free1"), "540"},
               {10, texts::treasure("free2", 10), texts::treasure("free1")},
               {25, texts::treasure("free2", 25), texts::treasure("free2", 2)}};
  for (const auto& [free, one, ten] : cases) {
    enter("club.treasure.free = " + std::to_string(free));
    EXPECT_EQ(text("btn1"), one);
    EXPECT_EQ(text("btn2"), ten);
  }
}

TEST_F(Treasure, OnlyTheResultIsShownAfterTheEnd) {
  enter("club.treasure.over = true");
  EXPECT_TRUE(has("tip"));
  EXPECT_FALSE(has("btn1") || has("countBoard"));
  press("store");
  EXPECT_TRUE(has("buy 116001"));
}

TEST_F(Treasure, TheResultAppearsWhenTheTimeForThrowsEnds) {
  enter();
  // The screen is left and opened again so that it loads the prepared answer with three seconds to
  // go.
  back();
  answerWith(1678, R"({"activityStatus":1,"remainingTime":3})");
  openScreen("TreasureLayer");
  step(1);
  EXPECT_TRUE(has("btn1"));
  // Set only after the screen has loaded, or it would open with the result at once. Moving the
  // server time by 3 then uses up the countdown, and the panel has to fetch the new status by
  // itself.
  answerWith(1678, R"({"activityStatus":2,"remainingTime":99})");
  SchedulerUtil::getInstance()->serverTime += 3;
  step(5);
  EXPECT_FALSE(has("btn1"));
}

}  // namespace
