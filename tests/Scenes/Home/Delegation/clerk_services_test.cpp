// The delegation and the two clerks, from the order to the claim.
#include "Control/LayerController.h"
#include "Data/Club/ManagerData.h"
#include "Scenes/Grounds/Facility/TaFacilityLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "engine/ui/editbox.h"
#include "tests/Scenes/Home/Help/help_test.h"
#include "tests/driver/holdings.h"

namespace {

// Two seconds of work are left and the next day costs 500. The tests below give the club 500 and
// 499 coins to reach both sides of that limit.
constexpr const char* kEndingFansDay = R"("sweepTime":2,"openStatus":1,"redueCoin":500)";

// Adds short ways to open a service and to read its order, price and clerks. The prepare scripts
// change the server's club, while positionOf() reads the client's copy.
class ClerkServices : public HelpTest {
 protected:
  void open(const char* service, const std::string& prepare = "") {
    openAssistant(prepare);
    press(service);
  }
  // Joins the named fields of the last such request with spaces, in the order of the names, so
  // that one comparison covers a whole order.
  std::string sent(const char* command, std::initializer_list<const char*> names) {
    std::string values;
    for (const char* name : names) values += (values.empty() ? "" : " ") + ::text(net().last(command), name);
    return values;
  }
  std::string cost() { return part("cost", "num1")->shownText() + " " + part("cost", "num2")->shownText(); }
  bool ticked(const char* block, const char* box) { return as<CheckBox>(part(block, box))->isSelected(); }
  static int positionOf(int clerkId) { return user().managerDic.at(clerkId)->getCurPosition(); }
  // The answer is set after the assistant has opened and before the tap that loads the fans'
  // panel. The members are appended behind a comma, so they must not be empty. The award of
  // 5000000000 does not fit in 32 bits.
  void openRunningFans(const std::string& members, const std::string& prepare = "") {
    openAssistant(prepare);
    answerWith("2234",
               R"("level":1,"sweepStatus":2,"awardList":[{"type":3,"id":713,"bigNum":"5000000000"}],)" + members);
    tap("球迷专员");
    step();
  }
};

TEST_F(ClerkServices, ActivitiesAreDelegatedToClerksAndTheirAwardsAreClaimed) {
  open("活动委托", "find(club.clerks.list, {managerId = 30006}).position = 100");
  EXPECT_EQ(cost(), "10 8");
  pressIn("panel2", "box");
  EXPECT_FALSE(ticked("panel2", "box")) << "its activity is not chosen";
  // With box3 all three activities are chosen, and the weekly tick on the second makes 1 + 7 + 1 =
  // 9.
  press("box3");
  pressIn("panel2", "box");
  EXPECT_EQ(cost(), "10 9");

  pressIn("title1", "con1");
  // Two clerks, 30006 and 30008, are already chosen, so a third is refused until 30006 is taken
  // out. With one clerk left the confirmation is refused too, which is why 2132 is counted once
  // below.
  press("clerk 30009");
  EXPECT_TRUE(shows("最多只能派出两名职员"));
  press("clerk 30006");
  press("queding");
  EXPECT_TRUE(shows("请选择两名职员"));
  EXPECT_FALSE(node<Widget>("clerk 30001")->isTouchable()) << "this clerk leads a department";
  press("clerk 30009");
  press("queding");
  EXPECT_TRUE(has("head 30009"));
  EXPECT_EQ(net().count("2132"), 1);

  press("btn_saodang");
  EXPECT_EQ(net().count("2135"), 0) << "a weekly award needs a confirmation";
  press("ok");
  EXPECT_EQ(sent("2135", {"type", "weekAward", "manager", "autoDayA", "autoDayB", "autoDayC"}),
            "7 16 30008-30009 0 7 0");
  EXPECT_EQ((std::vector{positionOf(30006), positionOf(30008), positionOf(30009)}), (std::vector{0, 100, 100}));
  expectMoneyAsOnServer();
  // Stops the test if the work does not end in time, since the claim below needs this button.
  ASSERT_TRUE(waitFor("btn_lingqu", 25));
  EXPECT_TRUE(shows("自动委托剩余7天"));
  press("btn_lingqu");
  expectMoneyAsOnServer();
  EXPECT_EQ(part("panel1", "lab_finish")->shownText(), "今日已完成");
  EXPECT_EQ(part("panel1", "lab_left2")->shownText(), "7");
  EXPECT_TRUE(ticked("panel2", "box"));
  EXPECT_EQ(TipUtil::getInstance()->getAssistantAwardStatus(), 0);

  pressIn("title2", "btn");
  EXPECT_TRUE(as<TaFacilityLayer>(LayerController::getInstance()->getCurLayer()));
}

TEST_F(ClerkServices, TheAdvertisingClerkWorksForAWeek) {
  // 23 cards cover the plain order of 16, 8 days at 2, but not the 24 that box2 makes of it.
  open("广告专员", "club.bag[1119] = 23 find(club.clerks.list, {managerId = 30019}).position = 101");
  EXPECT_EQ(cost(), "5 16");
  pressIn("title1", "con1");
  EXPECT_FALSE(has("clerk 30022"));
  press("clerk 30020");
  EXPECT_EQ(find("mark").size(), 1u);
  press("queding");
  EXPECT_EQ(cost(), "5 8") << "a new clerk has no type yet";
  pressIn("title1", "con2");
  EXPECT_FALSE(has("汽车名表"));
  press("食品饮料");
  press("box2");
  press("btn_saodang");
  EXPECT_TRUE(shows("训练卡不足"));
  press("box2");
  net().hold();
  tap("btn_saodang");
  // Touches the button's place again while the first order is still unanswered; a second 2135 must
  // not go out.
  tapAt(node("btn_saodang")->toWorld({20, 20}));
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("2135"), 1);
  EXPECT_EQ(sent("2135", {"type", "autoDayD", "manager"}), "32 7 30020-3-0");
  EXPECT_EQ((std::vector{positionOf(30019), positionOf(30020)}), (std::vector{0, 101}));
  ASSERT_TRUE(waitFor("ok", 25));
  press("ok");
  expectMoneyAsOnServer();
  EXPECT_EQ(text("lab_left2"), "7");
  press("box1");
  EXPECT_FALSE(node<Widget>("btn_saodang")->isTouchable()) << "today's work is done";
  expectSameAfterNewLogin(*this);
}

TEST_F(ClerkServices, AClosedServiceKeepsTheFormerPanelAndAMissingClerkIsRequested) {
  openAssistant();
  // Level 0 stands for a service that is still closed, so the panel shown before has to stay in
  // place.
  answerWith("2157", R"("level":0)");
  press("广告专员");
  EXPECT_TRUE(shows("相关建筑建成后开放"));
  EXPECT_TRUE(shows("普通比赛"));
  answerWith("2157", R"("level":1,"costDiamond":5)");
  press("广告专员");
  press("box1");
  EXPECT_TRUE(shows("请先指派一名广告专员"));
  EXPECT_FALSE(ticked("title1", "box1"));
  EXPECT_EQ(cost(), "0 0");
}

TEST_F(ClerkServices, ACountdownContinuesAfterATapOnAClosedService) {
  openAssistant();
  answerWith("1603", R"("matchStatus":2,"matchTime":3)");
  press("赛事陪练");
  answerWith("2157", R"("level":0)");
  press("广告专员");
  // Drops the requests made so far, so the counts below show what the end of the three-second
  // countdown sends by itself.
  net().forget();
  step(4);
  EXPECT_EQ(net().count("1603"), 1);
  EXPECT_EQ(net().count("2157"), 0);
}

TEST_F(ClerkServices, TheFansClerkGetsAPriceStartsWorkAndPaysOut) {
  playAs(Account::Veteran);
  goHome();
  press("help");
  EXPECT_EQ(TipUtil::getInstance()->getFensiHelpTip(), 0) << "the day's first visit begins with the fans";
  pressIn("title1", "con2");
  press("球迷优先");
  EXPECT_EQ(sent("2235", {"type", "refreshCount", "manager"}), "1 2 30022");
  EXPECT_EQ(text("lab_add1"), "270球迷");

  tap("count");
  net().hold();
  // Removes the old number first, so that the two digits make 10. The replies are held until both
  // are typed.
  keyboard::erase();
  keyboard::type("1");
  keyboard::type("0");
  keyboard::confirm();
  net().release();
  step(0.5f);
  EXPECT_EQ(text("lab_need2"), "50") << "the price belongs to the number that was typed last";

  net().trouble("2133", TestNet::Trouble::Refused);
  press("box");
  EXPECT_FALSE(ticked("title1", "box"));
  net().trouble("2133", TestNet::Trouble::None);
  press("box");
  EXPECT_EQ(sent("2133", {"type", "weekAward", "autoDay", "manager"}), "64 1 1 30022");

  net().trouble("2236", TestNet::Trouble::Refused);
  press("btn_saodang");
  expectMoneyAsOnServer();
  net().trouble("2236", TestNet::Trouble::None);
  press("btn_saodang");
  EXPECT_EQ(sent("2236", {"type", "refreshCount", "manager"}), "1 10 30022");
  expectMoneyAsOnServer();
  press("btn_lingqu");
  expectMoneyAsOnServer();
  EXPECT_FALSE(node<Widget>("btn_lingqu")->isTouchable());
  press("box");
  EXPECT_EQ(sent("2134", {"type", "weekAward"}), "64 0");
}

TEST_F(ClerkServices, TheFansClerkReceivesTheOrderWhosePriceIsShown) {
  playAs(Account::Veteran);
  goHome();
  press("help");
  net().trouble("2235", TestNet::Trouble::Refused);
  // Three refused presses must leave the number at 2. The later successful one therefore sends 3,
  // not 6.
  for (int more = 0; more < 3; ++more) press(part("title1", "con3")->get("add"));
  pressIn("title1", "con2");
  press("球迷优先");
  EXPECT_EQ(wordsOf("title1", "con3", "lab"), "2");
  EXPECT_EQ(wordsOf("title1", "con2", "lab_des"), "两者兼顾");
  net().trouble("2235", TestNet::Trouble::None);
  press(part("title1", "con3")->get("add"));
  press("btn_saodang");
  EXPECT_EQ(sent("2236", {"type", "refreshCount", "manager"}), "3 3 30022");
}

TEST_F(ClerkServices, TheFansClerksNextDayStartsWhileItCanBePaid) {
  openRunningFans(kEndingFansDay, "club.coin = 500");
  // Outlasts the two seconds left. 500 coins pay for the next day exactly, so a new count of 24
  // hours begins.
  step(2.5f);
  EXPECT_EQ(text("lab_time"), "23:59:59");
}

TEST_F(ClerkServices, TheFansClerksWorkEndsWithItsAwardsWhenTheMoneyIsShort) {
  openRunningFans(kEndingFansDay, "club.coin = 499");
  step(2.5f);
  EXPECT_FALSE(has("lab_time"));
  EXPECT_TRUE(shows("x5000000000"));
}

TEST_F(ClerkServices, TheFansClerkIsReloadedOnlyAfterMidnightHasPassed) {
  openRunningFans(R"("sweepTime":82861)");
  EXPECT_EQ(text("lab_time"), "23:01:00");
  // Moves the shared server clock to a time of the same day, forwards or back: from 10:00 to 23:55
  // it adds 86100 - 36000 = 50100 seconds.
  const auto setClock = [](int hour, int minute) {
    long long& now = SchedulerUtil::getInstance()->serverTime;
    TimeVo time;
    Util::getTime(now, time);
    now += hour * 3600 + minute * 60 - Util::getTimeForSec(time);
  };
  setClock(23, 55);
  // From 23:55 to midnight it is 300 seconds, so 305 steps go just beyond it, and still no reload
  // is expected.
  for (int second = 0; second < 305; ++second) step(1);
  EXPECT_EQ(net().count("2234"), 1);
  setClock(0, 6);
  step(1.5f);
  EXPECT_EQ(net().count("2234"), 2);
}

}  // namespace
