/*
 * Takes one piece through the crafts in a single session, from the striker's page: levels,
 * evolution, breakthrough, remould, identification and soul, then a whole set in the showroom. The
 * order matters, since each craft relies on the stars and levels won before it. After each stage
 * expectStronger compares the striker's kept power with a fresh calculation and the client's coins
 * with the server's.
 */
#include "tests/Scenes/Equipment/EquipCraft/craft_fixture.h"
#include "tests/Scenes/Squads/Shared/squad_fixture.h"

namespace {

struct EquipmentWalk : SquadTest<EquipCraftTest> {
  void openSocks() {
    constexpr int kStrikersPlace = 10;
    press("lineup001");
    openCard(kStrikersPlace);
    turnPage(1);
    press("slot 2");
  }
  // The kept power is read first, because freshPower overwrites it. The result becomes the
  // yardstick for the next stage, so a call left out would let two stages share one check.
  void expectStronger(const char* after) {
    const int kept = keptPower();
    EXPECT_GT(kept, power) << after;
    power = freshPower();
    EXPECT_EQ(kept, power) << after;
    EXPECT_EQ(user().teamInfo.getCoin(), onServer("club.coin").asInt64()) << after;
  }
  // Has to be set after the start and before the first expectStronger; with 0 the first comparison
  // would pass without any gain.
  int power = 0;
};

TEST_F(EquipmentWalk, APieceGoesThroughEveryCraftAndASetIntoTheShowroom) {
  // Starts low enough for the whole way: six stars, level 55, no identification, and two slots
  // that are both unlocked.
  startVeteran(
      "merge(socks, {equipmentId = 3226, star = 6, level = 55, authType = 0, authValue = 0, authCount = 0}) "
      "club.equipRemoulds[socks.id].slots = {{lockStatus = 0, addLevel = 1, addType = 5, addValue = 6}, "
      "{lockStatus = 0, addLevel = 1, addType = 6, addValue = 6}}");
  power = freshPower();
  const long long coins = user().teamInfo.getCoin();
  openSocks();

  press("level up");
  press("up5ji");
  EXPECT_EQ(socks().getLevel(), 60);
  EXPECT_LT(user().teamInfo.getCoin(), coins);
  expectStronger("five levels");
  press("back");

  press("evolve");
  press("jinhua");
  expectStronger("the evolution");
  // The evolution gave the seventh star. Twice five levels lead from 60 to 70, where a piece of
  // seven stars can break through to the eighth.
  for (const char* button : {"zbsj", "up5ji", "up5ji", "back", "break through", "break"}) press(button);
  step(2);
  EXPECT_EQ(socks().getStar(), 8);
  expectStronger("the breakthrough");
  press("back");

  press("remould");
  const std::string kept = text("line 1");
  // Slot 1 is locked, so its line must stay the same and the best roll has to come from another
  // slot.
  press("btn_1");
  press("btn_item_4");
  tapTwice("gz", "2103");
  EXPECT_EQ(net().last("2103")["lockType"].asString(), "1");
  EXPECT_EQ(text("line 1"), kept);
  EXPECT_EQ(text("roll"), text("line 2"));
  EXPECT_EQ(text("line 3 extra"), "主属性 +2.5%");
  EXPECT_EQ(text("lab_num_1") + " " + text("lab_num_4") + " " + text("lock items"), "8990/10 8999/1 8999");
  expectStronger("the remould");
  press("back");

  tap("identify", 2);  // the first is the line on the board
  step(0.5f);
  tapTwice("rz", "2019");
  step(2);
  EXPECT_EQ(text("identified"), formatted("%s +%d", attributeName(socks().getAuthType()), socks().getAuthValue()));
  // The items were paid for once, 10 from 9000, and an identified piece has no price left to show.
  EXPECT_EQ(text("lab_num_2") + " " + text("price"), "8990/0 0");
  EXPECT_FALSE(canTap("rz"));
  expectStronger("the identification");
  press("back");

  press("add soul");
  press("soul slot");
  const long long soul = pickRow(1);
  EXPECT_EQ(onServer(formatted("club.equipment[%lld].secondEquipId", soul)).asInt64(), kSocks);
  expectStronger("the soul");

  for (const char* way : {"back", "back", "back", "back"}) press(way);
  // The set is activated far from the striker's page, yet his kept power has to follow.
  for (const char* way : {"more", "GuideMainLayer", "catalogue", "zbcls", "btn3"}) press(way);
  scrollTo("activate 124", "sets");
  tapTwice("activate 124", "2245");
  EXPECT_EQ(text("collect") + " " + text("dot"), "150 6/8");
  expectStronger("a whole set");
  press("back");
  press("scsx");
  EXPECT_EQ(text("num2_0"), "14");
}

}  // namespace
