/*
 * Plays the identification screens against a simulated club. A first identification goes out as
 * command 2019; a new roll is paid for with 2020, waits as an offer in a pop-up, and becomes the
 * piece's own through 2021. The cases work mostly on the fixture's socks, whose roll starts at
 * attribute 5, value 21, and compare the client's data, the text on the screen and the server's
 * state. The club has to be started before a screen is opened on it, and a canned answer or a
 * trouble must be set before the tap that sends its command.
 */
#include "Base/Texts.h"
#include "tests/Scenes/Equipment/EquipCraft/craft_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct EquipIdentifyTest : EquipCraftTest {
  // The attribute and the value as the client holds them. The server's copy has to be asked for
  // separately with onServer.
  static std::pair<int, int> roll() { return {socks().getAuthType(), socks().getAuthValue()}; }
};

// The canned answer offers attribute 6, value 9. Cancelling must leave (5, 21) in place although
// coins, items and the count of identifications have already moved. Five billion coins do not fit
// into 32 bits, so a narrower type on the way would show here.
TEST_F(EquipIdentifyTest, ANewIdentificationCostsAtOnceButCountsOnlyWhenItIsSaved) {
  startVeteran();
  train("EquipIdentifyLayer", 1);
  const int power = freshPower();
  net().answer("2020",
               R"({"code":200,"data":{"coin":"5000000000","propNum":7,"addType":6,"addValue":9,"washCount":2}})");
  tapTwice("idty_rand", "2020");
  press("btn_cancel");
  EXPECT_EQ(roll(), std::pair(5, 21));
  EXPECT_EQ(text("lab_num1") + " " + text("lab_num2") + " " + text("lab_centify_num"), "7/2 7/5 已认证2次");
  EXPECT_EQ(user().teamInfo.getCoin(), 5000000000);
  EXPECT_EQ(net().count("2021"), 0);

  net().answer("2020", "");
  // Lowers the client's value so that the offer counts as an improvement. Against 21, an offer of
  // 20 for the same attribute would bring no btn_save, and the press below would fail.
  socks().setAuthValue(1);
  press("idty_fixed");
  EXPECT_EQ(net().last("2020")["type"].asString(), "2");
  const std::string offered = text("lab2");
  press("btn_save");
  EXPECT_EQ(text("identified"), offered);
  EXPECT_EQ(roll(), std::pair(5, onServer(formatted("club.equipment[%lld].authValue", kSocks)).asInt()));
  // The kept power is read before freshPower recomputes it; in the other order a save that forgot
  // the wearer would go unnoticed.
  const int kept = keptPower();
  EXPECT_EQ(kept, freshPower());
  // power was measured while the value was 21, so it is the yardstick here, not the 1 set above: a
  // saved 22 must raise the power, a saved 21 or 20 must not.
  EXPECT_EQ(kept > power, roll().second > 21);
}

// The socks hold (5, 21). Value 20 is worse and can only be cancelled; 21 is equal, so the arrow
// goes too; 40 equals maxValue, so there is no reason to cancel; attribute 7 cannot be compared by
// value, so both buttons stay.
TEST_F(EquipIdentifyTest, ThePopForANewIdentificationOffersOnlyUsefulButtons) {
  const struct {
    int attribute, value;
    const char* shown;
  } cases[] = {{5, 20, "btn_cancel img_arrow "},
               {5, 21, "btn_cancel "},
               {5, 40, "btn_save lab_max img_arrow "},
               {7, 3, "btn_save btn_cancel img_arrow "}};
  for (const auto& c : cases) {
    startVeteran();
    train("EquipIdentifyLayer", 1);
    net().answer("2020",
                 formatted(R"({"code":200,"data":{"addType":%d,"addValue":%d,"maxValue":40}})", c.attribute, c.value));
    press("idty_rand");
    std::string shown;
    // The order of this list fixes the order of the names in the expected strings, each followed
    // by a space.
    for (const std::string part : {"btn_save", "btn_cancel", "lab_max", "img_arrow"})
      if (has(part)) shown += part + " ";
    EXPECT_EQ(shown, c.shown);
  }
}

// A stored value of 1 makes the offer better, so the pop-up opens without btn_cancel. A failed
// save must add that button as a way out, keep the offer for another try and leave the roll at (5,
// 1).
TEST_F(EquipIdentifyTest, AnIdentificationThatCouldNotBeSavedCanBeSavedAgainOrGivenUp) {
  startVeteran("socks.authValue = 1");
  train("EquipIdentifyLayer", 1);
  press("idty_fixed");
  EXPECT_FALSE(has("btn_cancel"));
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::NoConnection}) {
    net().troubleOnce("2021", trouble);
    press("btn_save");
    EXPECT_TRUE(canTap("btn_cancel"));
    EXPECT_EQ(roll(), std::pair(5, 1));
  }
  // No trouble is left for this third try, so the same offer goes through without paying for
  // another roll.
  press("btn_save");
  EXPECT_FALSE(has("btn_save"));
  EXPECT_EQ(roll(), std::pair(5, onServer(formatted("club.equipment[%lld].authValue", kSocks)).asInt()));
}

// Here the save reaches the server and just its response is missing. Giving up in the pop-up
// therefore must not leave the old value 1 on the page.
TEST_F(EquipIdentifyTest, ASavedIdentificationIsShownEvenIfItsResponseWasLost) {
  startVeteran("socks.authValue = 1");
  train("EquipIdentifyLayer", 1);
  press("idty_fixed");
  net().troubleOnce("2021", TestNet::Trouble::Lost);
  press("btn_save");
  press("btn_cancel");
  step(1);
  EXPECT_GT(roll().second, 1);
  EXPECT_EQ(text("identified"), formatted("射门 +%d", roll().second));
}

TEST_F(EquipIdentifyTest, TheChosenPieceIsShownOnlyInTheTabThatSuitsIt) {
  // With the socks as the club's one piece, row 1 of the list is certain to be them, and authType
  // 0 makes them unidentified.
  startVeteran("club.equipment = {[socks.id] = socks} socks.authType = 0");
  press("ReinforceLayer");
  press("entry 9");
  EXPECT_EQ(text("lab_num_2"), "9000/0");
  press("bigCard");
  pickRow(1);
  EXPECT_EQ(text("lab_num_1") + "|" + text("lab_num_2") + "|" + text("price"), "|9000/10|100000");
  EXPECT_EQ(net().count("1186"), 1);
  // This tab is for pieces that are already identified, so it asks for another choice instead of
  // showing the socks.
  press("rzzh");
  EXPECT_TRUE(has("choose"));
  EXPECT_FALSE(canTap("idty_rand") || has("rz"));
  press("zbrz");
  press("rz");
  step(2);
  EXPECT_FALSE(has("choose"));
  // Swiping must change the tab just as its button does. The socks now have an identification, so
  // the two tabs have swapped roles: this one shows them, and zbrz asks for a choice.
  dragAt({500, 420}, {-300, 20});
  step(0.5f);
  EXPECT_TRUE(canTap("idty_rand"));
  press("zbrz");
  EXPECT_TRUE(has("choose"));
}

// Each amount is one short of its price: 9 of 10 items, 99999 of 100000 coins, 4 of 5 items. In
// the first case coins are missing as well, yet the tip names the items. A null tip means that the
// button itself is off.
TEST_F(EquipIdentifyTest, NoIdentificationIsSentWhileSomethingIsMissing) {
  const struct {
    const char *lack, *button, *tip;
    int tab;
  } cases[] = {{"socks.authType = 0 club.bag[1088] = 9 club.coin = 0", "rz", "ei_tip1", 0},
               {"socks.authType = 0 club.bag[1088] = 10 club.coin = 99999", "rz", nullptr, 0},
               {"socks.authType = 5 club.bag[1093] = 4", "idty_fixed", "ei_tip2", 1}};
  for (const auto& c : cases) {
    startVeteran(c.lack);
    train("EquipIdentifyLayer", c.tab);
    press(c.button);
    EXPECT_TRUE(c.tip ? shows(texts::reinforce(c.tip)) : !canTap(c.button)) << c.lack;
    EXPECT_EQ(net().count("2019") + net().count("2020"), 0) << c.lack;
  }
}

// The sale of a piece of level 60 would bring five million euros.
TEST_F(EquipIdentifyTest, ANewClubIdentifiesTheBootsThatItGetsForItsLevelButCannotSellThem) {
  // Follows a new club through the real screens, from the claimed achievement and the purchase to
  // the identification, so that each step has to leave behind what the next one needs.
  start(Account::Newcomer, "club.step, club.legendStep, club.level, club.coin = 100, 100, 60, 90000");
  for (const char* way : {"more", "AchieveLayer", "category 1"}) press(way);
  tap(node("achievement 4")->find("claim"));
  step(2);
  for (const char* way : {"ok", "back", "back", "store", "storeicon 1001"}) press(way);
  scrollTo("buy 102038", "goods list");
  for (const char* way :
       {"buy 102038", "back", "more", "ReinforceLayer", "entry 9", "bigCard", "tick", "queding", "rz"})
    press(way);
  step(2);
  ASSERT_EQ(net().count("2019"), 1);
  EXPECT_NE(text("identified"), "");

  for (const char* way : {"back", "entry 4", "zbcc", "source"}) press(way);
  EXPECT_FALSE(shows("冠军疾风战靴")) << "its levels cannot be transferred to a piece that can be sold";
  for (const char* way : {"back", "back", "back", "CardLayer", "CardEquipLayer", "lock"}) press(way);
  EXPECT_TRUE(shows("不能解锁"));
  press("chushou");
  EXPECT_FALSE(shows("冠军疾风战靴"));
  expectSameAfterNewLogin(*this);
}

TEST_F(EquipIdentifyTest, TheBootsOfANewClubCanGetASoul) {
  start(Account::Newcomer, "club.step, club.legendStep, club.level = 100, 100, 110 addEquipment(3114)");
  for (const char* way : {"more", "AchieveLayer", "category 1"}) press(way);
  tap(node("achievement 4")->find("claim"));
  step(2);
  // "tick" and "queding" come twice: first they choose the piece to wear, then the soul for it.
  for (const char* way : {"ok", "back", "back", "more", "CardLayer", "CardEquipLayer", "wear", "tick", "queding",
                          "head", "add soul", "soul slot", "tick", "queding"})
    press(way);
  EXPECT_EQ(net().count("2273"), 1);
}

TEST_F(EquipIdentifyTest, ACategoryWithoutAPriceSendsNothing) {
  startVeteran("socks.authType = 0");
  // Changed in the client's data after the start and before the screen opens, so the screen meets
  // a category that it has no price for.
  socks().setCategory(9);
  train("EquipIdentifyLayer");
  press("rz");
  EXPECT_EQ(net().count("2019"), 0);
}

TEST_F(EquipIdentifyTest, TheOldIdentificationStaysIfTheResponseToASaveIsEmpty) {
  startVeteran("socks.authValue = 1");
  train("EquipIdentifyLayer", 1);
  net().trouble("2021", TestNet::Trouble::EmptyData);
  press("idty_fixed");
  press("btn_save");
  // Proves that the save was really sent; otherwise an unchanged roll would say nothing about the
  // empty response.
  EXPECT_EQ(net().count("2021"), 1);
  EXPECT_EQ(roll(), std::pair(5, 1));
}

}  // namespace
