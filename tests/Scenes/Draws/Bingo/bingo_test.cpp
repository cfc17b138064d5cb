/*
 * Checks the bingo screen from the ticket count over the rolls to the claimed prizes. A roll
 * spends tickets and marks fields; a completed line then offers a claim button, which is looked up
 * by its line number because the rolled fields are not fixed. The numbering of the lines is tested
 * separately, since the game and the server must agree on it for a claim to reach the right prize.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Draws/Bingo/LuxuryBingoModle.h"
#include "Scenes/Activities/Activity/ActivityLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct Bingo : GameTest {
  void enter(const std::string& prepare) {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("LuxuryBingoLayer");
    step(1);
  }
};

TEST(BingoLines, EachLineCoversTheSameFieldsAsOnTheServer) {
  using Lattices = std::array<int, 5>;
  EXPECT_EQ(bingo::latticesOf(2), (Lattices{6, 7, 8, 9, 10}));
  EXPECT_EQ(bingo::latticesOf(6), (Lattices{1, 7, 13, 19, 25}));
  EXPECT_EQ(bingo::latticesOf(7), (Lattices{5, 10, 15, 20, 25}));
  EXPECT_EQ(bingo::latticesOf(11), (Lattices{1, 6, 11, 16, 21}));
  EXPECT_EQ(bingo::latticesOf(12), (Lattices{5, 9, 13, 17, 21}));
}

TEST_F(Bingo, ARollWhoseResponseHasNoTicketsKeepsTheirNumber) {
  enter("club.bag[1168] = 31");
  // The empty object has no ticket count; reading that as zero would show 0 instead of 31.
  answerWith(2270, "{}");
  press("btn1");
  EXPECT_EQ(text("ticket1"), "1/31");
}

TEST_F(Bingo, TicketsFillLinesAndEachPrizeIsClaimedOnce) {
  enter("club.bag[1168] = 31");
  press("btn1");
  EXPECT_EQ(sent("2270", "type"), "1");
  EXPECT_EQ(text("ticket1"), "1/30");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  tapAt({320, 500});  // ends the animation
  step(0.2f);
  // Two rolls of ten take the 30 remaining tickets down to 10. The long step lets each animation
  // run out before the next press.
  for (int i = 0; i < 2; ++i) {
    press("btn2");
    ASSERT_TRUE(waitFor("ok"));
    press("ok");
    step(15);
  }
  EXPECT_EQ(text("ticket2"), "10/10");
  EXPECT_EQ(TipUtil::getInstance()->getLuxuryBingoStatus(), 1);
  const int claims = 3;
  // The limit of 3 counts attempts, not prizes: one refused claim and two granted ones. After the
  // refusal, --line cancels the loop's increment so that the same line is claimed again.
  for (int line = 1, done = 0; line <= 12 && done < claims; ++line) {
    const std::string name = formatted("claim line %d", line);
    if (!has(name)) continue;
    net().trouble("2271", done == 0 ? TestNet::Trouble::Refused : TestNet::Trouble::None);
    press(name);
    if (done++ == 0) {
      EXPECT_TRUE(has(name)) << "a refused claim stays offered";
      --line;
      continue;
    }
    EXPECT_EQ(sent("2271", "space"), std::to_string(line));
    EXPECT_FALSE(has(name));
    ASSERT_TRUE(waitFor("ok"));
    press("ok");
  }
  press("claim sum 1");
  EXPECT_EQ(sent("2271", "type"), "2");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  expectSameAfterNewLogin(*this);
}

TEST_F(Bingo, TheLightAroundAPrizeLeavesItsNeighboursFree) {
  enter("for field = 1, 25 do club.bingo.marked[field] = true end");
  const Node* button = node("claim line 1");
  const Node* light = nullptr;
  // Keeps the last sprite beside the button, so a new sprite added after the light would be
  // measured instead of it.
  for (const Ref<Node>& child : button->parent()->children())
    if (as<Sprite>(child.get())) light = child.get();
  ASSERT_TRUE(light);
  EXPECT_LT(seen::area(*light).width, seen::area(*button).width + 20);
}

TEST_F(Bingo, ARollWithTooFewTicketsIsNotSent) {
  // One ticket short of the ten that this button needs.
  enter("club.bag[1168] = 9");
  press("btn2");
  EXPECT_EQ(net().count("2270"), 0);
  EXPECT_TRUE(shows(texts::activity("not_enought_pro")));
}

TEST_F(Bingo, AnAnimationThatWasLeftBlocksNoTouches) {
  enter("club.bag[1168] = 31");
  press("btn2");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  back();
  step(0.5f);
  showHome();
  EXPECT_FALSE(tappable().empty());
}

}  // namespace
