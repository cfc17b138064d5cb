/*
 * Checks the screen on which goods missed the day before are recovered, for free or for diamonds.
 * Choosing a row opens a confirmation, whose ok button sends request 1963, while the list itself
 * comes from request 1962. The last test needs no screen and checks the rule for free recovery
 * directly on the data object.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Trades/ResFindBack/FindBackPops.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

struct FindBack : GameTest {
  void enter() {
    playAs(Account::Veteran, "club.deedsToday.cheer = 5");
    user().setHelpStep(100);
    showHome();
    openScreen("ResFindBackLayer");
    step(1);
  }
  static int diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(FindBack, MissedGoodsAreRecoveredOnceForFreeOrForDiamonds) {
  enter();
  const int before = diamonds();
  press("free 1");
  // The conditions of row 1 are not met, so the free way is closed, but paying for the same row
  // still works.
  EXPECT_FALSE(node<ControlButton>("ok")->isEnabled());
  EXPECT_FALSE(node<ControlButton>("go 1")->isEnabled());
  press("cancel");
  press("pay 1");
  press("ok");
  EXPECT_EQ(sent("1963", "type"), "2");
  // The price is 100 and the goods hold 30 diamonds, so the total falls by 70.
  EXPECT_EQ(diamonds(), before - 100 + 30) << "the response has the diamonds among the goods";
  EXPECT_FALSE(has("ok"));
  press("free 0");
  press("ok");
  EXPECT_EQ(sent("1963", "playId"), "1");
  // The reloaded list is numbered anew, so the next row is number 0 again.
  press("free 0");
  press("ok");
  EXPECT_TRUE(shows("昨天的资源都已经领取"));
  EXPECT_EQ(TipUtil::getInstance()->getResFindbackStatus(), 0);
  expectSameAfterNewLogin(*this);
}

TEST_F(FindBack, RecoveredGoodsAreNotOfferedAgainEvenIfTheListCannotBeLoaded) {
  enter();
  // Without a new list the client itself has to drop the recovered row, and the other row keeps
  // its number.
  net().trouble("1962", TestNet::Trouble::Refused);
  press("free 0");
  press("ok");
  EXPECT_FALSE(has("free 0"));
  EXPECT_TRUE(has("free 1"));
}

TEST_F(FindBack, AConfirmationForMissedGoodsClosesAtMidnight) {
  enter();
  press("pay 1");
  passMidnight(*this);
  step(5);
  EXPECT_FALSE(has("ok"));
  press("pay 1");
  press("ok");
  EXPECT_EQ(net().count("1963"), 1);
}

TEST_F(FindBack, ARefusalBecauseOfAFullClubShowsTheReason) {
  const struct {
    int code;
    const char* textKey;
  } cases[] = {{308, "rf_tili"}, {309, "rf_jingli"}};
  for (const auto& [code, textKey] : cases) {
    enter();
    // The message is empty, so the reason shown has to come from the client's own texts, chosen by
    // the code.
    net().answer("1963", formatted(R"({"code":%d,"msg":"","data":{}})", code));
    press("free 0");
    press("ok");
    EXPECT_TRUE(shows(texts::activity(textKey)));
    EXPECT_FALSE(has("cancel"));
  }
}

TEST_F(FindBack, MissedGoodsAreFreeIfAllOfTheirOneOrTwoConditionsAreMet) {
  // No conditions, a needed value of 0 or a third condition rule out free recovery, even if all
  // values are reached. Exceeding a value counts as reaching it: 4 of 3 is enough.
  const struct {
    std::vector<std::pair<int, int>> conditions;  // reached, needed
    bool free;
  } cases[] = {{{}, false},
               {{{3, 3}}, true},
               {{{3, 0}}, false},
               {{{3, 3}, {2, 3}}, false},
               {{{3, 3}, {4, 3}}, true},
               {{{3, 3}, {4, 3}, {5, 5}}, false}};
  for (const auto& [conditions, free] : cases) {
    ResFindBackVo missed;
    for (const auto& [reached, needed] : conditions) {
      // The current count serves as the next key, which numbers the conditions from 0 without
      // gaps.
      FreeFindVo& condition = missed.missionDic.need(missed.missionDic.count());
      condition.setPoint1(reached);
      condition.setPoint2(needed);
    }
    EXPECT_EQ(missed.isFree(), free) << conditions.size();
  }
}

}  // namespace
