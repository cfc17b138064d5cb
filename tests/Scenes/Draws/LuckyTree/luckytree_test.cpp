/*
 * Drives the tree screen as a player would and compares three views of the result: the labels on
 * the screen, the request that was sent, and the state that the test server keeps in club. Bag
 * entry 1149 is what the points label shows and what draws are paid with; request 2088 draws and
 * 2089 claims a reward. The tests that use the screen call openHome() before open(). Two tests
 * need no screen: one asks the server directly, the other calls luckyTreePercent with made-up
 * rewards.
 */
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Scenes/Draws/LuckyTree/LuckyTreeProgress.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class LuckyTree : public HomeTest {
 protected:
  void open(int souls = 200) {
    // The balance is set before the screen opens, so the points label starts from it.
    onServer(formatted("club.bag[1149] = %d", souls));
    openScreen("LuckyTreeLayer");
    step(1);
  }
};

TEST_F(LuckyTree, ThePlayerShakesTheTreeOnceAndTenTimesAndTakesAReward) {
  openHome();
  open();
  EXPECT_EQ(text("points"), "200");
  const long long coins = user().teamInfo.getCoin();
  tap("luckyTree_one");
  step(0.3f);
  EXPECT_FALSE(canTap("luckyTree_one")) << "while the tree shakes";
  step(2);
  EXPECT_EQ(sent("2088", "drawType"), "1");
  EXPECT_EQ(onServer("club.bag[992]").asInt() > 0, true);
  press("ok");
  // One draw takes 10 points and the ten draws below take 90: 200 - 10 - 90 = 100.
  EXPECT_EQ(text("points"), "190");
  pressAndWait("luckyTree_ten", 3);
  EXPECT_EQ(sent("2088", "drawType"), "2");
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 50000 + 5000) << "the coins are booked once, when the response arrives";
  press("ok");
  EXPECT_EQ(text("points"), "100");
  EXPECT_TRUE(shows("新的幸运树已经开放"));
  press("luckyTree_one");
  EXPECT_TRUE(shows("这棵树的奖励已经摇完"));

  pressAndWait("reward 2", 2);
  EXPECT_EQ(sent("2089", "awardId"), "2");
  press("ok");
  // The status stays at 1 while reward 1 still waits to be claimed, and drops to 0 after that
  // claim.
  EXPECT_EQ(TipUtil::getInstance()->getLuckyTreeStatus(), 1);
  pressAndWait("reward 1", 2);
  press("ok");
  EXPECT_EQ(TipUtil::getInstance()->getLuckyTreeStatus(), 0);
  press("reward 4");
  EXPECT_TRUE(shows("奖励内容"));
  expectSameAfterNewLogin(*this);
}

TEST_F(LuckyTree, ADrawThatThePlayerLeavesCountsAndIsShownAtTheNextVisit) {
  openHome();
  open();
  auto* hub = as<IconHub>(LayerController::getInstance()->getCurSubLayer());
  tap("luckyTree_one");
  // Half a second is too short for the shake to end, so the page is left in the middle of a draw.
  step(0.5f);
  hub->jumpToTag(1000);
  step(1);
  EXPECT_FALSE(has("ok"));
  EXPECT_TRUE(canTap("claim 2")) << "no touch is locked";
  hub->jumpToTag(1036);
  step(1);
  press("ok");
  EXPECT_TRUE(canTap("luckyTree_one"));
  expectSameAfterNewLogin(*this);
}

TEST_F(LuckyTree, EachRefusedDrawShowsItsReason) {
  // The first case is one point below the price of 10. The other two have plenty, so the refusal
  // must come from the tree itself. page is the number of presses on "next tree".
  const struct {
    int page, souls;
    const char* shown;
  } cases[] = {{0, 9, "传奇点不足"}, {1, 999, "累计摇动6次后开放"}, {2, 999, "VIP6才能摇"}};
  onServer("club.vip = 0");
  openHome();
  for (const auto& [page, souls, shown] : cases) {
    open(souls);
    for (int i = 0; i < page; ++i) pressAndWait("next tree", 1);
    press("luckyTree_one");
    EXPECT_TRUE(shows(shown)) << shown;
    LayerController::getInstance()->popSubLayer();
    step(0.5f);
    if (has("cancel")) press("cancel");
  }
  open(999);
  SchedulerUtil::getInstance()->serverTime += 6 * 86400;
  step(1);
  press("luckyTree_one");
  EXPECT_TRUE(shows("活动已"));
  // This covers all four refusals: each is decided before a request goes out.
  EXPECT_EQ(net().count("2088"), 0);
}

TEST_F(LuckyTree, SingleDrawsReachAllTreesAndRewards) {
  onServer("club.bag[1149] = 9999");
  for (const auto& [tree, prizes] : {std::pair(1, 6), {2, 8}, {3, 10}})
    for (int n = 0; n < prizes; ++n)
      EXPECT_FALSE(onServer(formatted("ask(2088, {treeId = %d, drawType = 1}).propList[1]", tree)).isNull());
  for (int reward = 1; reward <= 4; ++reward) onServer(formatted("ask(2089, {awardId = %d})", reward));
}

TEST_F(LuckyTree, TheRewardBarFillsEvenlyBetweenTheRewards) {
  // Each reward takes an equal share of the bar. With 25 draws the steps to 10 and 20 are full and
  // the one to 30 is half full: 2.5 / 4 = 62.5. Draws beyond the last reward stay at 100, and two
  // rewards that both need 10 give 50.
  const struct {
    std::vector<std::pair<int, int>> rewards;  // state of each reward, and number of draws that it needs
    int draws;
    float percent;
  } cases[] = {{{{2, 10}, {0, 20}, {1, 30}, {1, 40}}, 25, 62.5f},
               {{}, 5, 0},
               {{{2, 10}, {2, 20}}, 99, 100},
               {{{0, 10}, {1, 10}}, 10, 50},
               {{{1, 10}}, 90, 100}};
  for (const auto& [rewards, draws, percent] : cases) {
    Dictionary<LuckyTreePrizeVo> all;
    for (const auto& [state, need] : rewards) {
      LuckyTreePrizeVo& reward = all.need(all.count());
      reward.setPrizeStatus(state);
      reward.setZsNum(need);
    }
    EXPECT_FLOAT_EQ(luckyTreePercent(all, draws), percent);
  }
}

TEST_F(LuckyTree, NoTreeCanBeShakenWhileTheTreesMove) {
  openHome();
  open();
  tap("next tree");
  // The trees are still moving after 0.05 seconds; the two seconds below would be enough for a
  // draw to be sent.
  step(0.05f);
  tap("luckyTree_one");
  step(2);
  EXPECT_EQ(net().count("2088"), 0);
}

}  // namespace
