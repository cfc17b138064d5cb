// The first days of a new server, from the home screen.
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Activities/Activity/ActivityLayer.h"
#include "Scenes/Offers/NewServer/NewServerRechargeLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/reentry.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class NewServer : public HomeTest {
 protected:
  // Reaches the panel through its hub, which picks the icon by tag, so the hub's own handling of
  // the icon is tested too.
  void open(int tag, const char* hub = "ActivityLayer") {
    openScreen(hub, tag);
    step(0.5f);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

// The # is Lua's length operator, so this counts the entries of the list without loading a screen.
TEST_F(NewServer, EachDayOfTheWeekHasOffersOfItsOwn) { EXPECT_EQ(onServer("#ask(1475).list"), 7); }

TEST_F(NewServer, ThePlayerIsRewardedForHisRankAndSpendsHisPointsInTheShop) {
  openHome();
  // Compared at the end: neither the claim for the rank nor the purchase with points may touch the
  // coins.
  const long long coins = user().teamInfo.getCoin();
  pressAndWait("ActivityLayer", 1);
  as<IconHub>(LayerController::getInstance()->getCurSubLayer())->jumpToTag(1009);
  step(0.5f);
  EXPECT_TRUE(shows("活动剩余：4天13时"));
  scrollTo("claim 7", "ranks");
  pressAndWait("claim 7", 3);
  EXPECT_EQ(sent("1478", "id"), "7");
  press("ok");
  scrollTo("claim 7", "ranks");
  EXPECT_FALSE(node<Widget>("claim 7")->isTouchable());

  as<IconHub>(LayerController::getInstance()->getCurSubLayer())->jumpToTag(1007);
  step(0.5f);
  EXPECT_EQ(node<PageView>("stars")->count(), 4);
  // The first four pages are there at once and turning a page adds the fifth.
  press("page on");
  step(1);
  EXPECT_EQ(node<PageView>("stars")->count(), 5) << "the others come page by page";
  press("star 10030402");
  step(0.5f);
  // Returning from the star's screen must find the loaded pages again: 1481 stays at one request,
  // and the star from before is still on the panel.
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  EXPECT_EQ(net().count("1481"), 1) << "the pages are still there";
  EXPECT_TRUE(has("star 10030402"));
  press("star store");
  step(1);
  EXPECT_EQ(text("balance"), "巨星积分：260");
  // Costs 80 points. The label and the server must both go from 260 to 180.
  press("buy 112002");
  EXPECT_EQ(text("balance"), "巨星积分：180");
  EXPECT_EQ(onServer("club.starPoints").asInt(), 180);
  EXPECT_EQ(user().teamInfo.getCoin(), coins);
  expectSameAfterNewLogin(*this);
}

TEST_F(NewServer, AClubIsOnlyRewardedForItsRankOnceTheRankingIsOpenToIt) {
  // Kept as text and evaluated anew by each onServer() call. Lua counts from 1, so this is the
  // seventh award.
  const std::string status = "ask(1477, {}).awardList[7].awardStatus";
  playAs(Account::Newcomer);
  EXPECT_EQ(onServer(status).asInt(), 1) << "locked";
  onServer("club.level = 10");
  EXPECT_EQ(onServer(status).asInt(), 2) << "can be claimed";
}

TEST_F(NewServer, AGiftIsPaidForOnceAndMayNeedAVipLevel) {
  // Set before the login, so that the client starts with VIP 3.
  onServer("club.vip = 3");
  openHome();
  open(1008);
  EXPECT_EQ(text("day"), "第3天");
  // The third day is the current one, so there is no way forward from it; two steps back reach day
  // 1, where the other arrow is locked.
  EXPECT_FALSE(node<ControlButton>("ns_down")->isEnabled());
  press("ns_up");
  press("ns_up");
  EXPECT_EQ(text("day"), "第1天");
  EXPECT_FALSE(node<ControlButton>("ns_up")->isEnabled());
  const long long before = diamonds();
  tap("buy 101");
  step(2);
  EXPECT_EQ(diamonds(), before - 30);
  EXPECT_EQ(diamonds(), onServer("club.diamond").asInt());
  press("ok");
  EXPECT_FALSE(node<Widget>("buy 101")->isTouchable());
  press("ns_down");
  press("ns_down");
  // Brings the gift into view. VIP 3 is not enough for it, so ok leads to the recharge page and
  // the diamonds stay at the 30 already spent.
  drag("gifts", {-330, 0});
  press("buy 303");
  EXPECT_TRUE(shows("VIP等级不足"));
  press("ok");
  EXPECT_EQ(posted("bottommenu"), 1);
  EXPECT_EQ(diamonds(), before - 30);
  expectSameAfterNewLogin(*this);
}

TEST_F(NewServer, TheChosenDayOfGiftsIsKeptUntilItsIconIsChosenAgain) {
  openHome();
  open(1008);
  const std::string today = text("day");
  press("ns_up");
  const std::string chosen = text("day");
  EXPECT_NE(chosen, today);
  // Entering the scene again must keep the chosen day. Going to another icon and back, as the loop
  // below does, must return to today.
  stage::enterAgain();
  step(1);
  EXPECT_EQ(text("day"), chosen);
  auto* hub = as<IconHub>(LayerController::getInstance()->getCurSubLayer());
  for (const int tag : {1009, 1008}) {
    hub->jumpToTag(tag);
    step(1);
  }
  EXPECT_EQ(text("day"), today);
}

TEST_F(NewServer, ClaimingTheFreeGiftByEitherRequestRemovesItsRedDot) {
  for (const bool byItself : {false, true}) {
    // Marks rewards 2 and 3 as taken and leaves the first open. Overwriting the whole table also
    // makes the free gift available again for the second round.
    onServer("club.newServer.rewards = {[2] = true, [3] = true}");
    TipUtil::getInstance()->setNewSeverAward(1);
    auto* panel = show(make<NewServerRechargeLayer>(5230));
    step(0.5f);
    EXPECT_TRUE(node<Widget>("free gift")->hasActions());
    const long long coins = user().teamInfo.getCoin();
    byItself ? panel->requestFreeAward() : tap("free gift");
    step(2);
    // The flag is compared as 0 or 1. The count is not reset between the rounds, so the round
    // without 2240 has to come first.
    EXPECT_EQ(net().count("2240"), byItself);
    EXPECT_EQ(user().teamInfo.getCoin(), coins + 20000);
    EXPECT_EQ(TipUtil::getInstance()->getNewSeverAward(), 0);
    press("ok");
    EXPECT_FALSE(node<Widget>("free gift")->isTouchable());
    EXPECT_FALSE(node<Widget>("free gift")->hasActions());
  }
}

TEST_F(NewServer, TheRechargeRewardsShowARedDotOnlyWhileOneCanBeClaimed) {
  constexpr int kRecharge = 1006;
  // The rows build on one another on the same server: the last one keeps the three taken rewards
  // of the row before and adds a payment of 300, which makes a further reward ready.
  const struct {
    const char* club;
    bool dot;
  } cases[] = {{"club.newServer.rewards = {}", true},
               {"club.newServer.rewards = {true}", true},
               {"club.newServer.rewards = {true, true, true}", false},
               {"did('paid', 300)", true}};
  for (const auto& [club, dot] : cases) {
    onServer(club);
    openHome();
    open(kRecharge);
    EXPECT_EQ(std::ranges::find(ActivityLayer::icons(), kRecharge, &HubEntry::tag)->hasDot(), dot) << club;
  }
}

TEST_F(NewServer, EachRechargeRewardCanBeReachedAtEveryWindowHeight) {
  std::string tiers;
  // Builds eight tiers with ranks 100 to 800; the comma is put before every tier but the first, so
  // that the JSON stays valid.
  for (int id = 1; id <= 8; ++id)
    tiers += formatted(R"(%s{"id":%d,"rank":%d,"awardStatus":2})", id > 1 ? "," : "", id, 100 * id);
  for (const int height : {960, 1386}) {
    stage::open(640, height);
    // The layout and the layers still belong to the window before, so both are renewed before the
    // home screen opens at this height.
    LayoutHelp::getInstance()->initLayout();
    LayerController::getInstance()->purgeSelf();
    answerWith(1479, R"({"time":99,"awardList":[)" + tiers + "]}");
    answerWith(1480, "{}");
    openHome();
    open(1006);
    for (const int id : {4, 5, 8}) {
      const std::string button = formatted("claim %d", id);
      // Tier 4 must be in reach without scrolling at both heights; 5 and 8 lie further down.
      if (id > 4) scrollTo(button, "tiers");
      press(button);
      EXPECT_EQ(sent("1480", "id"), std::to_string(id)) << height;
      EXPECT_FALSE(node<Widget>(button)->isTouchable()) << "and the list stays where it is";
    }
  }
}

TEST_F(NewServer, ABagThatOverfillsTheClubNeedsAConfirmation) {
  openHome();
  TipUtil::getInstance()->setLevelPackage(3);
  open(1076);
  // Code 308 on the check makes the panel ask first. The answer serves both presses: cancel must
  // send no 1488, and only ok claims the bag, which takes the count of packages from 3 to 2.
  net().answer("1043", R"({"code":308,"msg":""})");
  scrollTo("claim 7", "bags");
  press("claim 7");
  press("cancel");
  EXPECT_EQ(net().count("1488"), 0);
  press("claim 7");
  const long long coins = user().teamInfo.getCoin();
  press("ok");
  EXPECT_EQ(sent("1488", "levelId"), "7");
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 35000);
  EXPECT_TRUE(shows("礼包已领取"));
  EXPECT_EQ(TipUtil::getInstance()->getLevelPackage(), 2);
  EXPECT_FALSE(node<Widget>("claim 7")->isTouchable());
  expectSameAfterNewLogin(*this);
}

TEST_F(NewServer, TheOpeningGiftAndTheRedPacketAreEachBookedOnce) {
  openHome();
  open(1006, "EveryDayLayer");
  const long long coins = user().teamInfo.getCoin();
  press("ljlq");
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 100000);
  EXPECT_TRUE(shows("鸿运当头") && shows("恭喜获得"));
  press("ok");
  press("ljlq");
  EXPECT_TRUE(shows("今天的礼包已经领取"));
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 100000);

  const long long before = diamonds();
  open(1010);
  EXPECT_TRUE(shows("第六天"));
  EXPECT_FALSE(shows("第七天")) << "there is room for four";
  tap("lingquhongbao");
  step(0.5f);
  // The 100 diamonds are booked before the reward window is confirmed. Leaving the panel and
  // pressing ok afterwards must not add them a second time.
  EXPECT_EQ(diamonds(), before + 100);
  EXPECT_FALSE(node<Widget>("lingquhongbao")->isBright());
  LayerController::getInstance()->popSubLayer();
  step(4);
  press("ok");
  EXPECT_EQ(diamonds(), before + 100);
  expectSameAfterNewLogin(*this);
}

TEST_F(NewServer, ThePanelShowsWhenTheRedPacketOpensEvenAfterAnEarlierVisit) {
  answerWith("1563", R"({"activityStatus":2,"awardStatus":0})");
  auto* stage = show(make<Layer>());
  const Ref<Layer> panel = makeScreen("NewServerDiamondLayer", 5245);
  stage->add(panel);
  step(0.5f);
  EXPECT_FALSE(node<Widget>("lingquhongbao")->isTouchable());
  // The Ref keeps the panel alive while it is off the stage. The same object then has to take up
  // the new answer, with its opening time, instead of staying locked from the first visit.
  panel->remove();
  answerWith("1563", R"({"activityStatus":1,"awardStatus":0,"awardNewTime":"明天开始"})");
  stage->add(panel);
  step(0.5f);
  press("lingquhongbao");
  EXPECT_TRUE(shows("明天开始"));
  EXPECT_EQ(net().count("1564"), 0);
}

TEST_F(NewServer, TheBagsAreLoadedAgainAfterTheClubReachedANewLevel) {
  openHome();
  open(1076);
  openScreen("NewServerStarStoreLayer");
  step(0.5f);
  // The level rises while the shop covers the bags, so their panel must notice on its return that
  // its list is out of date and send the second 1042.
  user().teamInfo.setLevel(user().teamInfo.getLevel() + 1);
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  EXPECT_EQ(net().count("1042"), 2);
}

}  // namespace
