// The small panels of the activity centre and the daily hub, each shown without its hub.
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Grounds/FormationStudy/BadgeGetAnim.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

// Shows a single panel in a bare layer, so that no hub loads lists or chooses pages in between.
// Tests that need special data must set the answers or the server before open(), since the panel
// loads while it is opened.
class SmallPanels : public GameTest {
 protected:
  // The activity id is handed to the door; panels that are not tied to an activity get 0.
  void open(const char* door, int activityId = 0) {
    panel_ = show(make<Layer>())->add(makeScreen(door, activityId));
    step(0.3f);
  }
  // Does not own the panel: the layer that is shown keeps it alive.
  Node* panel_ = nullptr;
};

TEST_F(SmallPanels, TheSeventhLoginRewardIsScrolledToAndItsPlayerJoinsAtOnce) {
  // With six days taken, the seventh card is the next to claim, and the panel has to scroll there
  // for the press to reach it.
  onServer("club.sevenDays.taken = 6");
  const size_t cards = user().playerDic.count();
  open("ActivityDengluLayer");
  // An answer without the list must end in a message and leave the reward claimable, as the second
  // press shows.
  answerWith("1100", "{}");
  press("claim 7");
  EXPECT_TRUE(shows("list error"));
  answerWith("1100", R"({"list":[{"t":0,"p":5},{"i":"77000000001","p":10030210,"n":1,"t":1,"l":9},
                                   {"i":"77000000002","p":3117,"n":1,"t":2,"l":1}]})");
  press("claim 7");
  // Must hold before the next lines look up the new card by the id from the response.
  ASSERT_EQ(user().playerDic.count(), cards + 1);
  EXPECT_EQ(user().playerDic.at(77000000001)->getLevel(), 1);
  EXPECT_EQ(user().equipmentDic.at(77000000002)->getLevel(), 1);
}

TEST_F(SmallPanels, AClaimedFestivalDayGivesItsGoods) {
  const long long before = user().teamInfo.getDiamond();
  open("ActivityFestivalLayer", 5267);
  // A later day stays locked while the first can be claimed.
  EXPECT_FALSE(node<Widget>("claim 6707")->isTouchable());
  press("claim 6701");
  EXPECT_EQ(user().teamInfo.getDiamond(), before + 50);
  EXPECT_EQ(net().count("1192"), 2);
  expectSameAfterNewLogin(*this);
}

TEST_F(SmallPanels, FreeStaminaBecomesAvailableWhileThePanelStaysOpen) {
  leapTo(*this, "2026-03-04 11:58:00");
  open("ActivityLingtiliLayer");
  EXPECT_FALSE(canTap("stamina 1"));
  // The panel is not opened again: it must notice by itself that noon has passed. A free claim
  // sends type 0, a paid one type 1.
  leapTo(*this, "2026-03-04 12:01:20");
  press("stamina 1");
  EXPECT_EQ(sent("1078", "type"), "0");
  expectSameAfterNewLogin(*this);
}

TEST_F(SmallPanels, MissedStaminaCostsDiamonds) {
  setTime("2026-03-04 18:30:00");
  const int diamonds = user().teamInfo.getDiamond();
  open("ActivityLingtiliLayer");
  press("stamina 1");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 20);
  expectSameAfterNewLogin(*this);
}

TEST_F(SmallPanels, MissedStaminaNeedsAConfirmationAndNeverExceeds999) {
  // The first meal was missed and costs 25 diamonds; the price in the question must come from this
  // answer.
  answerWith("1077", R"({"list":[{"id":4,"status":3,"diamond":25},{"id":5},{"id":6}],"threevo":{"id":7,"status":1}})");
  answerWith("1078", R"({"tili":1200})");
  TipUtil::getInstance()->setLingTiliCount(1);
  open("ActivityLingtiliLayer");
  press("stamina 1");
  EXPECT_TRUE(shows("花费 25 钻石"));
  // Cancelling must send nothing, which the count of 0 confirms.
  press("cancel");
  EXPECT_EQ(net().count("1078"), 0);
  press("stamina 1");
  press("ok");
  EXPECT_EQ(net().count("1078"), 1);
  EXPECT_EQ(net().last("1078")["type"].asString(), "1");
  // The answer says 1200, but the stamina is capped at 999. The number of free meals stays at 1,
  // because a paid one does not use it up.
  EXPECT_EQ(user().teamInfo.getTili(), 999);
  EXPECT_EQ(TipUtil::getInstance()->getLingTiliCount(), 1);
}

TEST_F(SmallPanels, ASponsorsResponseChangesOnlyTheBalancesInIt) {
  const long long before = user().teamInfo.getCoin();
  open("ActivityZanzhushangLayer");
  // A response without balances must leave them alone instead of setting them to 0.
  answerWith("1080", R"({"count":2})");
  press("buy");
  EXPECT_EQ(user().teamInfo.getCoin(), before);
  step(1);  // until the message has gone
  // The coins come as text and exceed 32 bits, so they must be read as a 64-bit number.
  answerWith("1080", R"({"count":2,"vip":12,"newCoin":"5000000000","newDiamond":3})");
  press("buy");
  EXPECT_EQ(user().teamInfo.getCoin(), 5000000000);
  EXPECT_EQ(text("hint"), "最高VIP等级，赞助次数最多");
}

TEST_F(SmallPanels, TheChestsAreLoadedAgainOnlyWhenARunningCountdownEnds) {
  // The countdown only runs while the scheduler does.
  SchedulerUtil::getInstance()->start();
  answerWith("1601", R"({"remainingTime":2,"awardList":[{},{},{},{},{},{},{},{"awardStatus":1}]})");
  open("ActivityActiveLayer");
  EXPECT_EQ(TipUtil::getInstance()->getWeekTaskStatus(), 0) << "an eighth chest has no place";
  // Replaced after the panel has loaded, so it answers the reload when the 2 seconds are over. Its
  // remaining time of 0 must not cause another reload: six seconds later the count is still 2, one
  // for the opening and one for the countdown.
  answerWith("1601", R"({"remainingTime":0})");
  step(6);
  EXPECT_EQ(net().count("1601"), 2);
  EXPECT_FALSE(has("chest1"));
}

TEST_F(SmallPanels, LeavingThePanelWhileAChestOpensUnblocksTheTouches) {
  open("ActivityActiveLayer", 5248);
  makeScreen("ActivityActiveLayer", 5248);  // a second panel of the same kind, which is destroyed at once
  press("chest2");
  pressAndWait("take", 0.3f);
  EXPECT_FALSE(canTap("chest3"));
  // Keeps the panel alive between remove() and add(); panel_ alone would be left dangling.
  const Ref<Node> panel(panel_);
  Node* hub = panel->parent();
  panel->remove();
  hub->add(panel);
  // Only about half a second has passed since the chest began to open, so the touches are free
  // because the panel left, not because the opening ended.
  step(0.2f);
  EXPECT_TRUE(canTap("chest3"));
}

TEST_F(SmallPanels, TheStarsOfTheWeekAreShownOnThePitchAndOnTheBench) {
  // Position 11 is the last on the pitch and 12 the first on the bench; a position without a
  // player must stay empty.
  answerWith("1349", R"({"formatId":1,"startTime":"a","endTime":"b","list":[{"playerId":10030210,"position":11},
                    {"playerId":10030101,"position":12}]})");
  open("ActivityWeekStarLayer");
  EXPECT_TRUE(shows("a 至 b"));
  const auto* lineup = node<LineupView>("lineup");
  EXPECT_TRUE(lineup->cardAt(11) && lineup->cardAt(12));
  EXPECT_FALSE(lineup->cardAt(1));
}

TEST_F(SmallPanels, TheCardOfAStarOfTheWeekOffersNoActions) {
  answerWith("1349", R"({"formatId":1,"list":[{"playerId":10030210,"position":11}]})");
  showHome();
  // Pushed as a sublayer over the home screen instead of open(), because the tapped card opens a
  // screen of its own.
  LayerController::getInstance()->pushSubLayer(makeScreen("ActivityWeekStarLayer"));
  step(1);
  tap(node<LineupView>("lineup")->cardAt(11));
  step(1);
  EXPECT_TRUE(has("cardPages"));
  EXPECT_FALSE(has("fetter"));
}

TEST_F(SmallPanels, ActivityCoinsCanBuySeveralItemsAtOnce) {
  const int coins = onServer("count(1562)").asInt();
  open("ActiveStoreLayer", 25);
  EXPECT_TRUE(shows("每人限购 0/1"));
  press("buy 125001");
  tap("btn_add");
  press("btn_duihuan");
  EXPECT_TRUE(shows("今日限购 2/5"));
  // Two items for 20 coins, so 10 each.
  EXPECT_TRUE(shows(formatted("活跃币：%d", coins - 20)));
}

TEST_F(SmallPanels, ANewBadgeCanBeClosedOnlyAfterItsAnimation) {
  show(make<Layer>());
  BadgeGetAnim::show(GoodsExVo(14, 1));
  // Comes during the animation and must be ignored. Afterwards a tap on the middle still leaves
  // the badge open, and only one beside it closes it.
  tapAt({320, 100});
  step(1.5f);
  EXPECT_TRUE(shows("帽子戏法"));
  tapAt(stage::window().middle());
  EXPECT_TRUE(has("blank"));
  tapAt({320, 100});
  EXPECT_FALSE(has("blank"));
}

}  // namespace
