// The activity centre and the daily hub, from the home screen.
#include "Base/ConfigInfo.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Activities/Activity/ActivityLayer.h"
#include "Scenes/Common/Goods/GoodsSources.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Home/Daily/EveryDayLayer.h"
#include "Scenes/Home/HomeScreen/HomeTips.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

// Helpers for both hubs. They go by the icons' tags and read the widgets on the screen, not the
// list of pages, so a check sees what the player sees. A tag is unique only within its hub: 1001
// is one page in the activity centre and another in the daily hub.
class Hubs : public HomeTest {
 protected:
  // Drags the strip until the icon can be tapped, then presses it. The direction comes from
  // comparing tags, so it relies on the icons standing in ascending order: from 1000 to 1030 the
  // strip is pulled left by 250 each time. After 40 drags the loop gives up and the press is tried
  // anyway, so a missing icon cannot hang the test.
  void choose(int tag, Here here = Here::current()) {
    constexpr int kMostDrags = 40;
    for (int i = 0; i < kMostDrags && !canTap(iconName(tag)); ++i)
      drag("icons", {tag > current() ? -250.0f : 250.0f, 0}, here);
    pressAndWait(iconName(tag), 0.5f, here);
  }
  // Goes straight to the hub without its home button. With tag 0 the hub chooses the page itself.
  void open(const char* hub, int tag = 0) {
    openScreen(hub, tag);
    step(0.5f);
  }
  // Sets what the server answers from now on; a hub that is already open learns of it only when it
  // asks again. The entries are pasted between the brackets, so they must be JSON objects
  // separated by commas.
  void listActivities(const std::string& entries) {
    net().answer("1131", R"({"code":200,"data":{"anniversaryStatus":3,"activityList":[)" + entries + "]}}");
  }

  static std::string iconName(int tag) { return formatted("activityicon %d", tag); }
  // Works only while a hub is the top sublayer, because the cast needs an IconHub there.
  static int current() { return as<IconHub>(LayerController::getInstance()->getCurSubLayer())->currentTag(); }
  // Returns the tags from left to right, or with dotted only those whose red dot is visible. It
  // depends on the structure of a row: the first child of the row is the box with the tag, and the
  // first child of the box is the dot.
  std::vector<int> icons(bool dotted = false) {
    std::vector<int> tags;
    const auto* strip = node<ListView>("icons");
    for (int i = 0; i < strip->count(); ++i) {
      const Node& box = *strip->row(i)->children().front();
      if (!dotted || as<TipItem>(box.children().front().get())->getIsVisible()) tags.push_back(box.tag());
    }
    return tags;
  }
  // Also false when the icon is missing altogether, so a false result alone does not prove that
  // the icon is there.
  bool hasDot(int tag) { return std::ranges::count(icons(true), tag); }
  void expectBalancesOfTheServer() {
    EXPECT_EQ(user().teamInfo.getDiamond(), onServer("club.diamond").asInt());
    EXPECT_EQ(user().teamInfo.getCoin(), onServer("club.coin").asInt64());
  }
};

TEST_F(Hubs, ThePlayerClaimsExchangesAndRedeemsInTheActivityCentre) {
  openHome();
  const long long before = user().teamInfo.getDiamond();
  // The day's bundle has a red dot on its own icon, so the claim must both pay out and clear that
  // dot at once.
  pressAndWait("ActivityLayer", 1);
  EXPECT_EQ(current(), 1000);
  EXPECT_TRUE(hasDot(1000)) << "the day's bundle waits";
  pressAndWait("claim 2", 3);
  EXPECT_EQ(user().teamInfo.getDiamond(), before + 80);
  EXPECT_FALSE(node<Widget>("claim 2")->isTouchable());
  EXPECT_FALSE(hasDot(1000));

  // Here the dot is for an unseen page: opening it is enough to clear it, before anything is
  // claimed.
  EXPECT_TRUE(hasDot(1030));
  choose(1030);
  EXPECT_FALSE(hasDot(1030));
  press("claim 401");
  EXPECT_EQ(net().last("1139")["activityId"].asString(), "5204");

  choose(1066);
  press("exchange 1");
  // One tap raises the number from one to two, which is why a single exchange counts as 2 of 5
  // below.
  tap("btn_add");
  pressAndWait("btn_duihuan", 3);
  EXPECT_TRUE(shows("已兑换 2/5"));

  choose(1079);
  pressAndWait("redeem", 3);
  // An empty code is stopped on the phone and no request is sent.
  EXPECT_EQ(net().count("1060"), 0);
  type("code", "wrong");
  pressAndWait("redeem", 3);
  // A refused code stays in the box so that the player can correct it; an accepted one is cleared,
  // as checked below.
  EXPECT_EQ(node<EditBox>("code")->text(), "wrong");
  type("code", "GOAL2026");
  pressAndWait("redeem", 2);
  EXPECT_TRUE(shows("获得以下奖励"));
  EXPECT_EQ(node<EditBox>("code")->text(), "");
  // The bundle gave 80; the other 150 come from the steps after it.
  EXPECT_EQ(user().teamInfo.getDiamond(), before + 80 + 50 + 100);
  expectSameAfterNewLogin(*this);
}

TEST_F(Hubs, ThePlayerOpensAChestTakesStaminaAndIsSponsoredInTheDailyHub) {
  setTime("2026-03-04 18:30:00");
  openHome();
  pressAndWait("EveryDayLayer", 1);
  // The hub may open on another page, and the strip is only moved if it did.
  if (current() != 1000) choose(1000);
  EXPECT_TRUE(shows("完成生涯赛"));

  choose(1001);
  EXPECT_TRUE(hasDot(1001));
  press("chest2");
  // The wait is short so that the next check still falls within the opening of the chest, when the
  // other chests must not react. The step of 3 seconds then lets it finish.
  pressAndWait("take", 0.3f);
  EXPECT_EQ(net().last("1602")["id"].asString(), "482");
  EXPECT_FALSE(canTap("chest3")) << "while the chest opens";
  step(3);
  EXPECT_EQ(node<Widget>("chest2")->get<ImageView>("picture")->pictureName(), "active_box2_2t.png");
  EXPECT_FALSE(hasDot(1001));

  choose(1004);
  // Set to 1 by hand, so the free claim has to bring it down to 0.
  TipUtil::getInstance()->setLingTiliCount(1);
  EXPECT_FALSE(node<Widget>("stamina 3")->isTouchable());
  pressAndWait("stamina 2", 2);
  press("ok");
  EXPECT_EQ(user().teamInfo.getTili(), onServer("club.tili").asInt());
  EXPECT_EQ(TipUtil::getInstance()->getLingTiliCount(), 0);
  EXPECT_FALSE(node<Widget>("stamina 2")->isTouchable());

  // Six of nine are used up before the page loads, which leaves exactly the three purchases of the
  // loop, at 70, 80 and 90. After the third the button is disabled and the hint names the next VIP
  // level.
  onServer("club.dailyPanels.sponsored = 6");  // VIP 6 allows nine a day
  choose(1007);
  for (const char* price : {"70", "80", "90"}) {
    EXPECT_EQ(text("price"), price);
    pressAndWait("buy", 3);
  }
  EXPECT_TRUE(shows("达到VIP7"));
  EXPECT_FALSE(node<ControlButton>("buy")->isEnabled());
  expectBalancesOfTheServer();
}

TEST_F(Hubs, AfterMidnightTheIconsAreStillThereAndTheirRedDotsReturn) {
  setTime("2026-03-04 23:59:50");
  openHome();
  // The scheduler's clock is set to the server's before it starts; otherwise midnight would not
  // come ten seconds later for both.
  SchedulerUtil::getInstance()->serverTime = onServer("now()").asInt64();
  SchedulerUtil::getInstance()->start();
  open("ActivityLayer", 1030);
  const std::vector<int> before = icons();
  EXPECT_FALSE(hasDot(1030));
  // Crosses midnight, as only about ten seconds of the day were left. The icons and the chosen
  // page must survive the change of day, while the dot that was cleared by opening the page comes
  // back.
  step(15);
  EXPECT_EQ(net().count("1131"), 1);
  EXPECT_EQ(icons(), before);
  EXPECT_EQ(current(), 1030);
  EXPECT_TRUE(hasDot(1030));
}

TEST_F(Hubs, AnOutdatedListOfActivitiesIsLoadedAgainBeforeItsIconsAppear) {
  openHome();
  // Marks the list as outdated, so the hub has to ask for it before it shows any activity. With
  // the request refused only the fixed icon 1079 is left and no page is chosen, hence the tag 0.
  ActivityUtil::getInstance()->needRefresh = 1;
  // Seen in advance, so type 12 does not compete for the first red dot when the list arrives.
  ActivityUtil::getInstance()->setSeen(12);
  net().trouble("1131", TestNet::Trouble::Refused);
  open("ActivityLayer");
  EXPECT_EQ(icons(), std::vector{1079});
  EXPECT_EQ(current(), 0);

  net().trouble("1131", TestNet::Trouble::None);
  // The entries are out of order and type 4 comes twice. The icons must still be sorted by tag and
  // show 1030 once, and the later id, 5204, is the one its page asks for. Icon 1079 stays although
  // no entry brings it.
  listActivities(R"({"type":9},{"type":4,"id":7},{"type":0},{"type":7},{"type":12,"id":5212},{"type":4,"id":5204})");
  notifications::post("updateActivitylayer");
  step(0.5f);
  EXPECT_EQ(icons(), (std::vector{1003, 1030, 1070, 1079}));
  EXPECT_EQ(current(), 1030) << "the first with a red dot";
  EXPECT_EQ(net().last("1138")["activityId"].asString(), "5204");
  // The 3 is the anniversaryStatus that listActivities puts into each answer.
  EXPECT_EQ(user().getLoginOrActyStatus(), 3);

  // Type 4 is gone from this list, so the open page 1030 has to close and the hub moves to an icon
  // that is left.
  listActivities(R"({"type":9})");
  notifications::post("updateActivitylayer");
  step(0.5f);
  EXPECT_EQ(current(), 1070) << "its own activity has closed";
  EXPECT_FALSE(has("tiers"));
}

TEST_F(Hubs, FixedIconsDependOnTheVipLevelAndTheReview) {
  openHome();
  // Without activities, only the fixed icons can make a difference between the cases.
  ActivityUtil::getInstance()->activityDic.clear();
  ConfigInfo::getInstance()->setChannelId(4);
  const struct {
    const char* hub;
    int vip, review, tag;
    bool shown;
  } cases[] = {{"ActivityLayer", 0, 0, 1001, true},  {"ActivityLayer", 1, 0, 1001, false},
               {"ActivityLayer", 0, 1, 1079, false}, {"EveryDayLayer", 1, 0, 1000, true},
               {"EveryDayLayer", 1, 1, 1000, false}, {"EveryDayLayer", 1, 0, 1011, false}};
  // Level and review flag are set before the hub opens, because the check is on the icons it opens
  // with. Comparing the count with a bool also catches duplicates: a shown icon must occur exactly
  // once.
  for (const auto& [hub, vip, review, tag, shown] : cases) {
    user().teamInfo.setVip(vip);
    AuditUtil::getInstance()->setAuditFlag(review);
    open(hub);
    EXPECT_EQ(std::ranges::count(icons(), tag), shown) << hub << tag;
    // Removes the hub, so that the hubs of the cases do not pile up.
    LayerController::getInstance()->popSubLayer();
  }
}

TEST_F(Hubs, EachPageHasItsOwnTagAndADoor) {
  for (const auto& pages : {ActivityLayer::icons(), EveryDayLayer::icons()}) {
    // A new set for each hub, since the two hubs may use the same tag.
    std::set<int> tags;
    for (const HubEntry& page : pages) {
      EXPECT_TRUE(tags.insert(page.tag).second) << page.door << " has the tag of another page: " << page.tag;
      const Ref<Layer> opened = makeScreen(page.door);
      EXPECT_TRUE(as<ScreenPage>(opened.get())) << page.door << " opens no page";
    }
  }
}

TEST_F(Hubs, TheHomeButtonsShowARedDotForWaitingRewardsAndUnseenEvents) {
  constexpr int kDailyButton = 4, kActivitiesButton = 5, kLevelBags = 35, kFestival = 67, kScratch = 82;
  ActivityUtil& activities = *ActivityUtil::getInstance();
  *static_cast<TipFlags*>(TipUtil::getInstance()) = {};
  activities.activityDic.clear();
  // Rewards are waiting, but neither activity is in the dictionary yet, so the button must stay
  // without a dot.
  TipUtil::getInstance()->setLevelPackage(1);
  TipUtil::getInstance()->setScratchStatus(1);
  EXPECT_EQ(homeTips::ofButton(0, kActivitiesButton) + homeTips::ofButton(0, kDailyButton), 0) << "nothing is open";
  activities.activityDic.need(kLevelBags);
  EXPECT_EQ(homeTips::ofButton(0, kActivitiesButton), 1);
  TipUtil::getInstance()->setLevelPackage(0);
  activities.activityDic.need(kScratch);
  // Marked as seen, so the ticket is the only reason left for the dot.
  activities.setSeen(kScratch);
  EXPECT_EQ(homeTips::ofButton(0, kActivitiesButton), 1) << "a ticket is left";
  TipUtil::getInstance()->setScratchStatus(0);
  TipUtil::getInstance()->setDailyTaskGiftCount(1);
  EXPECT_EQ(homeTips::ofButton(0, kDailyButton), 1) << "the tasks are always there";
  // A new event without any reward: the dot is there until the event is seen.
  activities.activityDic.need(kFestival);
  EXPECT_EQ(homeTips::ofButton(0, kActivitiesButton), 1);
  activities.setSeen(kFestival);
  EXPECT_EQ(homeTips::ofButton(0, kActivitiesButton), 0);
}

TEST_F(Hubs, TheHomeButtonShowsARedDotForEachNewEventUntilItWasSeen) {
  // These types are skipped because the unseen mark alone does not decide their dot.
  constexpr int kActivitiesButton = 5, kOtherRules[] = {41, 74};
  ActivityUtil& activities = *ActivityUtil::getInstance();
  TipFlags& flags = *TipUtil::getInstance();
  for (const HubEntry& icon : ActivityLayer::icons()) {
    if (!icon.dotUntilSeen || std::ranges::count(kOtherRules, icon.type)) continue;
    activities.activityDic.clear();
    activities.activityDic.need(icon.type);
    // Clears the waiting rewards, so only the unseen event can light the button.
    flags = {};
    user().teamInfo.setLevel(icon.level - 1);
    // One level too low, the icon is not offered and must not cause a dot: an icon from level 30
    // is tried at 29. Icons from level 0 have no lower level to try.
    if (icon.level > 0) EXPECT_EQ(homeTips::ofButton(0, kActivitiesButton), 0) << icon.type << " has no icon yet";
    user().teamInfo.setLevel(100);
    EXPECT_GT(homeTips::ofButton(0, kActivitiesButton), 0) << icon.type;
    activities.setSeen(icon.type);
    flags = {};
    EXPECT_EQ(homeTips::ofButton(0, kActivitiesButton), 0) << icon.type;
  }
}

TEST_F(Hubs, TheSourcesOfGoodsOpenTheirPages) {
  openHome();
  goodsSources::jump("7-3", {});
  step(0.5f);
  EXPECT_EQ(current(), 1007);
  goodsSources::jump("7-1", {7, 3});
  step(0.5f);
  EXPECT_EQ(current(), 1000);
  // This source leads to a screen that is recognised by its text, so current() is not used here.
  goodsSources::jump("2", {7, 1});
  step(0.5f);
  EXPECT_TRUE(shows("第二天"));
}

TEST_F(Hubs, PagesDescribeTheirActivityAndOpenItsScreen) {
  // An empty command stands for a page that must send no request of its own.
  const struct {
    int tag;
    const char *command, *shown, *button;
  } cases[] = {{1070, "1177", "周末双倍欧元", "qianwang"},
               {1072, "1747", "剩余时间：", "qianwang"},
               {1073, "1254", "积分翻倍", "qianwang"},
               {1061, "1698", "持续30天", "qianwang"},
               {1075, "", "特权剩余12天", "buy 2"}};
  openHome();
  // The last case expects these 12 days in its text.
  user().teamInfo.setPrivilegeDay(12);
  for (const auto& [tag, command, shown, button] : cases) {
    SCOPED_TRACE(tag);
    open("ActivityLayer", tag);
    EXPECT_EQ(net().count(command), *command ? 1 : 0);
    EXPECT_TRUE(shows(shown));
    // Drops what was posted so far, so the 1 below counts only what this button causes in this
    // round.
    forget();
    press(button);
    EXPECT_EQ(posted("bottommenu"), 1);
    EXPECT_FALSE(has("icons"));
    goToTab(tab::kHome);
  }
  open("ActivityLayer", 1071);
  EXPECT_TRUE(shows("原价： 50") && shows("现价 35"));
  press("qianwang");
  EXPECT_TRUE(has("storeicon 1001"));
  // The screen behind this button is also an IconHub, so current() now gives the tag of its page.
  EXPECT_EQ(current(), 1001);
}

// Both activities have type 4 and so share the icon 1030. The tag does not change, and a hub that
// compared only tags would keep the old panel, which would go on sending 5204.
TEST_F(Hubs, AnActivityThatReplacesAnotherOfItsKindGetsItsOwnPanel) {
  openHome();
  listActivities(R"({"type":4,"id":5204})");
  open("ActivityLayer", 1030);
  listActivities(R"({"type":4,"id":5999})");
  // The answers must be in place before the notification makes the hub load again; award 401 is
  // ready here, so that it can be claimed.
  answerWith(1138, R"({"awardList":[{"id":401,"awardStatus":1}]})");
  answerWith(1139, "{}");
  notifications::post("updateActivitylayer");
  step(0.5f);
  EXPECT_EQ(sent("1138", "activityId"), "5999");
  press("claim 401");
  EXPECT_EQ(sent("1139", "activityId"), "5999");
}

}  // namespace
