/*
 * Trades one piece of equipment for coins, and checks that the trade button exists only while a
 * piece is chosen.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct TravellingMerchant : HomeTest {};

TEST_F(TravellingMerchant, TheTravellingMerchantTradesEquipmentForCoins) {
  playAs(Account::Manager, "club.bag[560003] = 40");
  openHome();
  openScreen("ActivityTravelBusinessmen");
  step(1);
  const int pieces = user().equipmentDic.count();
  EXPECT_FALSE(has("trade 1"));
  press("piece 1");
  step(1);
  // Counted after the list of pieces has opened, so a reload caused by confirming the choice would
  // show up as one more request.
  const int requestsBefore = net().count("1972");
  press("tick");
  press("queding");
  step(1);
  EXPECT_EQ(net().count("1972"), requestsBefore) << "the choice stays";
  press("trade 1");
  EXPECT_EQ(sent("1998", "id"), "1");
  EXPECT_TRUE(shows(texts::activity("lxsr_coin", 10)));
  EXPECT_EQ(user().equipmentDic.count(), pieces - 1);
  EXPECT_FALSE(has("trade 1"));
  expectSameAfterNewLogin(*this);
}

}  // namespace
