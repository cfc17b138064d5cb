// The challenge of the goalkeeper, as a player shoots.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Games/Shared/panel_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct Shooting : GamePanelTest {
  void enter(Account account = Account::Manager) {
    playAs(account);
    enterPanel("EveryDayLayer", 1008);
  }
  bool isChosen(int difficulty) { return node<CheckBox>(formatted("difficulty %d", difficulty))->isSelected(); }
  void begin(int difficulty) {
    if (!isChosen(difficulty)) press(formatted("difficulty %d", difficulty));
    pressAndWait("start", 2.5f);
  }
  void shoot(int place) {
    tapAt({320, 200});
    step(4);
    pressAndWait(formatted("place %d", place), 2.5f);
  }
};

TEST_F(Shooting, ThePlayerShootsThenShootsAgainAndThenTenTimes) {
  enter();
  press("start");
  EXPECT_TRUE(shows(texts::popup("xuanzenandu")));
  EXPECT_EQ(net().count("1087"), 0);
  EXPECT_EQ(TipUtil::getInstance()->getMenshenNum(), 3);
  begin(1);
  EXPECT_FALSE(has("refresh"));
  shoot(6);
  EXPECT_EQ(sent("1088", "type"), "1");
  pressAndWait("again", 1.5f);
  EXPECT_EQ(net().count("1087"), 2);
  shoot(1);
  pressAndWait("ten shots", 1);
  EXPECT_EQ(net().count("2045"), 1);
  press("cards");
  EXPECT_TRUE(isChosen(1)) << "start begins it again";
  EXPECT_EQ(TipUtil::getInstance()->getMenshenNum(), 1);
  expectMoneyAsOnServer();
  expectSameAfterNewLogin(*this);
}

TEST_F(Shooting, TheAwardsCanBeChangedAtFullLuck) {
  enter(Account::Veteran);
  begin(3);
  user().teamInfo.setDiamond(49);
  press("refresh");
  press("ok");
  EXPECT_EQ(net().count("1517"), 0);
  press("cancel");
  user().teamInfo.setDiamond(onServer("club.diamond").asInt());
  press("refresh");
  pressAndWait("ok", 2);
  EXPECT_EQ(net().count("1517"), 1);
  expectMoneyAsOnServer();
  shoot(3);
  press("cards");
  EXPECT_EQ(text("luck"), "12/100");
  expectSameAfterNewLogin(*this);
}

TEST_F(Shooting, AShotWithoutAResponseIsNotPaidForTwice) {
  enter();
  onServer("club.shooting.free = {0, 1, 0}");
  begin(2);
  net().troubleOnce("1088", TestNet::Trouble::Lost);
  shoot(3);
  EXPECT_FALSE(has("place 3"));
  EXPECT_TRUE(has("difficulty 2")) << "the cards are shown again, with the price of the next shot";
  begin(2);
  net().trouble("", TestNet::Trouble::NoConnection);
  shoot(3);
  net().trouble("", TestNet::Trouble::None);
  touch("place 3");
  EXPECT_TRUE(has("difficulty 2"));
  EXPECT_EQ(onServer("club.shooting.shots"), 1);

  enter(Account::Veteran);
  begin(3);
  press("refresh");
  pressAndWait("ok", 2);
  net().troubleOnce("1088", TestNet::Trouble::NoConnection);
  shoot(3);
  pressAndWait("place 3", 3);
  EXPECT_EQ(onServer("club.shooting.luck"), 12) << "the luck that was paid for is still there";
}

TEST_F(Shooting, AwardsAreNotChangedAndPaidForAgainAfterAMissingResponse) {
  for (const auto trouble : {TestNet::Trouble::Lost, TestNet::Trouble::NoConnection}) {
    TestNet::answers().reset();
    enter(Account::Veteran);
    begin(3);
    net().troubleOnce("1517", trouble);
    for (int time = 0; time < 3; ++time) {
      if (has("refresh")) press("refresh");
      if (has("ok")) pressAndWait("ok", 3);
    }
    EXPECT_EQ(onServer("timesDoneToday(DIAMOND)"), trouble == TestNet::Trouble::Lost ? 50 : 100);
    shoot(3);
    press("cards");
  }
}

TEST_F(Shooting, APrizeThatIsNotInTheGoalIsBookedAndShownAtOnce) {
  enter();
  begin(1);
  answerWith("1088",
             R"({"id":9999,"score":5,"list":[{"i":"77000000001","p":10030210,"n":1,"t":1,"l":1},{"t":0,"p":3},
                 {"i":"77000000002","p":20010101,"n":1,"t":2,"l":1}]})");
  expectWarning("unknown piece of equipment 20010101");
  const long long coins = user().teamInfo.getCoin();
  tapAt({320, 200});
  step(4);
  press("place 2");
  EXPECT_TRUE(has("cards"));
  ASSERT_TRUE(user().playerDic.at(77000000001));
  EXPECT_EQ(user().playerDic.at(77000000001)->getZhuangTai(), 1);
  EXPECT_TRUE(user().equipmentDic.has(77000000002));
  EXPECT_EQ(user().getEquiptSyncFlag(), 1)
      << "the equipment has to be loaded again, since it may complete a collection";
  EXPECT_EQ(user().teamInfo.getCoin(), coins) << "the response has no coins";
}

TEST_F(Shooting, ARefusedShotReturnsToTheCards) {
  enter();
  begin(1);
  shoot(1);
  net().answer("1087", R"({"code":500,"msg":"球门维护中","data":{}})");
  pressAndWait("again", 1);
  EXPECT_TRUE(has("difficulty 1"));
  EXPECT_TRUE(canTap("start"));
}

TEST_F(Shooting, AShotIsBookedEvenIfItsPanelWasLeft) {
  enter();
  begin(2);
  tapAt({320, 200});
  step(4);
  net().hold();
  tap("place 2");
  notifications::post("EveryDayLayer", 1001);
  net().release();
  step(1);
  EXPECT_FALSE(has("again"));
  expectMoneyAsOnServer();
  expectSameAfterNewLogin(*this);
}

TEST_F(Shooting, LeavingDuringAShotBlocksNoTouchesAndTheNextVisitShowsThePrize) {
  enter();
  begin(1);
  tapAt({320, 200});
  step(4);
  tap("place 2");
  step(0.3f);
  notifications::post("EveryDayLayer", 1002);
  step(0.2f);
  EXPECT_TRUE(canTap("activityicon 1002") || canTap("activityicon 1001"));
  notifications::post("EveryDayLayer", 1008);
  step(1);
  press("ok");
  EXPECT_TRUE(has("difficulty 1"));
}

}  // namespace
