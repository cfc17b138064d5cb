/*
 * Two tours share one screen and the draw command 2326, but are paid for differently: icon 1047
 * with tickets and icon 1048 with diamonds. The club is prepared with a small stock, so that both
 * successful draws and refusals for lack of means occur. A refusal shows in the request count,
 * which must not grow.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct TrophyTour : HomeTest {
  // The account is chosen only if there is something to prepare, and before the home screen opens,
  // so that the screens load the prepared values.
  void enter(int icon, const std::string& prepare = "") {
    if (!prepare.empty()) playAs(Account::Manager, prepare);
    openHome();
    openScreen("ActivityLayer", icon);
    step(1);
  }
  void confirm() {
    ASSERT_TRUE(waitFor("ok"));
    step(1);
    press("ok");
  }
};

TEST_F(TrophyTour, TicketsPayForDrawsAndThePointsForASpecialTicket) {
  // The single draw takes one of the 24 tickets, leaving 23.
  enter(1047, "club.bag[560002] = 24");
  press("btn1", 2);
  EXPECT_EQ(sent("2326", "count"), "1");
  EXPECT_TRUE(shows("23/1"));
  confirm();
  press("img_pro");
  EXPECT_EQ(net().count("2328"), 1);
  EXPECT_TRUE(shows("冠军券：2"));
  step(3);
  press("img_pro");
  EXPECT_EQ(net().count("2328"), 1) << "seven points are left";
  const Rect ground = node<Sprite>("ground")->part();
  press("btn4");
  EXPECT_EQ(node<Sprite>("ground")->part().y, ground.y) << "as much of the next picture";
  // This draw for country 4 is paid with a special ticket, as their number falls from 2 to 1. The
  // press on btn2 afterwards sends nothing, so the count stays at two.
  press("btn1", 2);
  EXPECT_EQ(sent("2326", "countryId"), "4");
  EXPECT_TRUE(shows("冠军券：1"));
  confirm();
  press("btn2", 2);
  EXPECT_EQ(net().count("2326"), 2);
  expectSameAfterNewLogin(*this);
}

TEST_F(TrophyTour, TheOtherTourIsPaidForWithDiamonds) {
  // 549 diamonds pay for one draw of ten but not for a second.
  enter(1048, "club.diamond = 549");
  press("btn2", 2);
  EXPECT_EQ(sent("2326", "count"), "10");
  expectMoneyAsOnServer();
  confirm();
  press("btn2", 2);
  EXPECT_EQ(net().count("2326"), 1) << "too few";
  EXPECT_TRUE(shows(texts::activity("qianyuetip3")));
  expectSameAfterNewLogin(*this);
}

}  // namespace
