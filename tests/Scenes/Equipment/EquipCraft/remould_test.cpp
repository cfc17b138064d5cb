/*
 * Checks the remoulding of a piece, first as plain rules for the price and the best roll, then
 * through the screen. There 2104 loads the option used last, 1347 locks or unlocks a slot and 2103
 * remoulds the slots that are not locked. Locks and option together make the price, so a change of
 * either must be seen in the price line and in the next 2103. The screen cases start a club first
 * and then open the screen on the socks, whose second slot is locked.
 */
#include "Base/Texts.h"
#include "Scenes/Equipment/EquipCraft/RemouldRules.h"
#include "tests/Scenes/Equipment/EquipCraft/craft_fixture.h"
#include "tests/driver/hasty.h"

namespace {

using EquipRemouldTest = EquipCraftTest;

// The first material fills the first place and the second the place of the option: "754-8#756-3"
// with option 3 gives {8, 0, 3, 0}, while with option 1 the second amount, 3, replaces the 8.
// Three materials, or an option beyond the four places, give none, but coins and lock items still
// count. A lock entry with three parts gives no lock items.
TEST(EquipRemouldRules, ThePriceOfARemouldAddsUpTheRowsForItsLocksAndItsOption) {
  const struct {
    const char *locks, *materials;
    int option;
    EquipRemouldCost cost;
  } cases[] = {{"758-2", "754-5", 1, {900, 2, {5, 0, 0, 0}}},
               {"", "754-8#756-3", 3, {900, 0, {8, 0, 3, 0}}},
               {"758-1-1", "754-8#755-3", 1, {900, 0, {3, 0, 0, 0}}},
               {"758-1", "754-8#755-3#756-1", 2, {900, 1, {}}},
               {"758-1", "754-8#758-3", 5, {900, 1, {}}}};
  for (const auto& c : cases) {
    EquipRemouldPrices prices;
    prices.byLocks.need(2).setCoin(900);
    prices.byLocks.need(2).setPropPedue(c.locks);
    prices.byOption.need(c.option).setPropPedue(c.materials);
    EXPECT_EQ(prices.costOf(2, c.option), c.cost) << c.materials;
    // Neither three locks nor the next option has a row here, and a missing row costs nothing
    // instead of failing.
    EXPECT_EQ(prices.costOf(3, c.option + 1), EquipRemouldCost());
  }
}

// Slots 1 to 5 hold 9, 30, 30, 40 and 4. With slot 4 locked, the tie between 2 and 3 goes to the
// earlier one. With everything locked there is no best roll, so callers have to expect null.
TEST(EquipRemouldRules, TheBestRollIsNeverALockedSlot) {
  Dictionary<EquipRemouldVo> rolled;
  int slot = 0;
  for (const int value : {9, 30, 30, 40, 4}) {
    EquipRemouldVo& line = rolled.need(++slot);
    line.setType(slot);
    line.setAddValue(value);
  }
  EXPECT_EQ(bestRoll(rolled, {}), rolled.at(4));
  EXPECT_EQ(bestRoll(rolled, {4}), rolled.at(2));
  EXPECT_EQ(bestRoll(rolled, {1, 2, 3, 4}), rolled.at(5));
  EXPECT_EQ(bestRoll(rolled, {1, 2, 3, 4, 5}), nullptr);
}

TEST_F(EquipRemouldTest, TheStarsOpenTheSlotsOfAPieceFromTheList) {
  // The new piece is the club's only one, so row 1 of the list is this piece.
  startVeteran("club.equipment = {} addEquipment(3115)");
  press("ReinforceLayer");
  press("entry 8");
  EXPECT_FALSE(canTap("gz") || has("node_pro"));
  press("bigCard");
  pickRow(1);
  EXPECT_EQ(net().count("1186"), 1) << "the return from the list loads no counts";
  // The last option is asked for once the piece is chosen, as there is no piece to ask about
  // before.
  EXPECT_EQ(net().count("2104"), 1);
  // Slot 3 is open but still empty; slot 4 is closed and names the 6 stars that open it.
  EXPECT_EQ(text("lab_pro_3"), texts::reinforce("rollbacktext2"));
  EXPECT_EQ(text("lab_pro_4"), texts::reinforce("rollbacktext1", 6));
  press("btn_3");
  EXPECT_EQ(net().count("1347"), 0) << "an empty slot has nothing to lock";
  EXPECT_TRUE(canTap("gz"));
}

TEST_F(EquipRemouldTest, LocksRaiseThePriceAndTheLastOptionIsChosenAgain) {
  // Kind 3 is the server's last option, so the page must open with the prices of option 3, not of
  // the first one.
  startVeteran("club.equipRemoulds[socks.id].kind = 3");
  train("EquipNewRemouldLayer");
  const auto price = [this] { return text("num_1") + " " + text("num_2") + " " + text("num_3") + " " + text("num_4"); };
  // Reads as coins, lock items and the two materials. The locked second slot already costs 40000
  // and 1; locking slot 1 too makes it 80000 and 2.
  EXPECT_EQ(price(), "40000 1 8 2");
  press("btn_1");
  EXPECT_EQ(price(), "80000 2 8 2");
  press("btn_item_1");
  press("gz");
  EXPECT_EQ(net().last("2103")["lockType"].asString(), "1-2");
  press("btn_2");
  EXPECT_EQ(net().last("1347")["lockStatus"].asString(), "0");
  EXPECT_EQ(price(), "40000 1 5 0");
  press("back");
  train("EquipNewRemouldLayer");
  EXPECT_EQ(price(), "40000 1 5 0");
  // The second visit shows option 1 without asking again, so the client itself has to remember the
  // option that was just used.
  EXPECT_EQ(net().count("2104"), 1);
}

// The server's last option is 2, but its answer is refused. Option 3, chosen meanwhile, has to
// survive both the refused remould and the time that passes before the second try.
TEST_F(EquipRemouldTest, AChosenOptionStaysEvenIfTheLastOneCouldNotBeLoaded) {
  startVeteran("club.equipRemoulds[socks.id].kind = 2");
  net().troubleOnce("2104", TestNet::Trouble::Refused);
  train("EquipNewRemouldLayer");
  press("btn_item_3");
  net().troubleOnce("2103", TestNet::Trouble::Refused);
  press("gz");
  QuestionRetry::passTime(10);
  step(1);
  press("gz");
  EXPECT_EQ(net().last("2103")["type"].asString(), "3");
}

// The club starts with exactly enough for option 3 and one lock, and each case takes something
// away. The order is coins, lock item 758, then 754, then 756: when 754 and 756 are both short,
// the tip is the one for 754.
TEST_F(EquipRemouldTest, TheFirstMissingThingIsNamedAndNothingIsSent) {
  const struct {
    const char *lack, *tip;
  } cases[] = {{"club.coin = 39999 club.bag[758] = nil", nullptr},
               {"club.bag[758] = nil club.bag[754] = 7", "remouldTip0"},
               {"club.bag[754] = 7 club.bag[756] = 1", "remouldTip1"},
               {"club.bag[756] = 1", "remouldTip3"}};
  for (const auto& c : cases) {
    startVeteran(formatted("club.coin = 40000 merge(club.bag, {[758] = 1, [754] = 8, [756] = 2}) %s", c.lack));
    train("EquipNewRemouldLayer");
    press("btn_item_3");
    press("gz");
    EXPECT_TRUE(c.tip ? shows(texts::reinforce(c.tip)) : !canTap("gz")) << c.lack;
    EXPECT_EQ(net().count("2103"), 0) << c.lack;
  }
}

TEST_F(EquipRemouldTest, AHastySecondTapDoesNotReplaceTheResult) {
  startVeteran();
  train("EquipNewRemouldLayer");
  tapHastily(*this, "gz");
  EXPECT_EQ(net().count("2103"), 1);
  // A later, deliberate tap must work again, so the guard against haste may not block the button
  // for good.
  press("gz");
  EXPECT_EQ(net().count("2103"), 2);
}

TEST_F(EquipRemouldTest, AFailedResponseToARemouldChangesNothing) {
  startVeteran();
  train("EquipNewRemouldLayer");
  const auto shown = [this] { return text("line 1") + text("num_1") + text("coins") + text("lab_num_1"); };
  const std::string before = shown();
  net().trouble("1347", TestNet::Trouble::Refused);
  // The code reports success but the data has no roll. The coin of 1 must not be taken over
  // either: a response counts as a whole or not at all.
  net().answer("2103", R"({"code":200,"data":{"coin":"1"}})");
  for (const char* button : {"btn_1", "gz"}) {
    press(button);
    EXPECT_EQ(shown(), before) << button;
  }
  // Both commands did go out, so the unchanged page comes from how the responses were handled.
  EXPECT_EQ(net().count("1347") + net().count("2103"), 2);
}

}  // namespace
