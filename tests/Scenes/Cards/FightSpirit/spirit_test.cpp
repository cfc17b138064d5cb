/*
 * Tests fight spirits, first the plain rules (which slot a touch hits, which materials one key
 * chooses, what a suit gives) and then the screens for wearing, evolving, replacing and removing
 * them. The walks go from the lineup to the equipment page of the striker's card, and tap a slot
 * there. A spirit belongs to a card through its player id, so the tests count the spirits worn by
 * that id and compare the card's rating before and after. The World Cup squad has its own
 * dictionary of spirits, which must not mix with the user's.
 */
#include "Scenes/Cards/FightSpirit/FightSpiritAttrLayer.h"
#include "Scenes/Cards/FightSpirit/SpiritMaterials.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Team/BwcUserData.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct SpiritWalk : LineupWalk {
  // Here this is a position in the lineup, not an id. The card in that position is kWearer, and
  // kWorn is the spirit in its first slot.
  static constexpr int kStriker = 10;  // a player with spirits in his first four slots
  static constexpr long long kWearer = 9000000010, kWorn = 9300000001;

  // Opens the striker's spirits from the lineup, through the equipment page of his card.
  void openSlots(const std::string& prepare = "") {
    playAs(Account::Veteran, prepare);
    openLineup();
    openCard(kStriker);
    turnPage(1);
    pressIn("fight spirits", "bg");
  }
  void openSlot(int slot) {
    Node* marker = node("btn1")->parent()->find<Node>(formatted("d_%d", slot));
    tapAt(NewbieHelper::middleOf(*marker));
    step(0.5f);
  }
  static int wornCount() { return static_cast<int>(spiritsWornBy(kWearer, user().fightSpiritDic).count()); }
  static int power(int position = kStriker) { return at(position).getZonghe(); }
};

TEST(SpiritSlots, SlotsFollowEachOtherAnticlockwise) {
  // Places are relative to the middle of the ring, with y pointing up: slot 1 is at the top and
  // slot 2 to its left. A touch close to the middle hits no slot and gives 0.
  const std::pair<Vec, int> cases[] = {{{0, 50}, 1},   {{-50, 20}, 2}, {{-50, -20}, 3}, {{0, -50}, 4},
                                       {{50, -20}, 5}, {{50, 20}, 6},  {{5, 5}, 0}};
  for (const auto& [place, slot] : cases) EXPECT_EQ(FightSpiritAttrLayer::slotAt(place), slot);
}

TEST(SpiritFeeding, OneKeySpendsTheLowerItemFirstAndSparesGoodSpirits) {
  const auto good = make<FightSpiritVo>();
  good->setQuality(3);
  // Ten items of 30 points, two of 100, and one good spirit worth 500. For 250 points nine of the
  // lower suffice (270). For 301 all ten give 300, so one higher item is added. Even when 9000
  // points are needed, the spirit is left alone.
  SpiritMaterials materials{{{782, 10, 30}, {783, 2, 100}, {0, 1, 500, 0, good}}};
  const std::array<int, 3> cases[] = {{250, 9, 0}, {301, 10, 1}, {9000, 10, 2}};
  for (const auto& [needed, lower, higher] : cases) {
    materials.oneKey(needed);
    EXPECT_EQ(materials.chosenOf(782), lower);
    EXPECT_EQ(materials.chosenOf(783), higher);
    EXPECT_EQ(materials.spiritIds(), "");
  }
}

TEST_F(SpiritWalk, SpiritsOfASuitGiveABonusForEachPair) {
  const auto textOf = [](int pieces) {
    Dictionary<FightSpiritVo> worn;
    for (int slot = 1; slot <= pieces; ++slot) {
      worn.set(slot, make<FightSpiritVo>());
      worn.at(slot)->setType(1);
    }
    return suitTextOf(worn);
  };
  const std::string two = "雄狮双子 射门 +30 过人 +1%\n\n", four = "雄狮四象 射门 +60 过人 +2%\n\n";
  // Indexed by the number of pieces. An odd piece adds nothing, four pieces give the bonus for two
  // and the one for four, and six add the bonus for two once more.
  const std::string expected[] = {"", "", two, two, two + four, two + four, two + four + two};
  for (int pieces = 0; pieces <= 6; ++pieces) EXPECT_EQ(textOf(pieces), expected[pieces]) << pieces;
}

TEST_F(SpiritWalk, ThePowerAfterWearingAndEvolvingASpiritIsTheSameAfterANewLogin) {
  openSlots();
  const int before = power();
  const std::string bonuses = text("add1");
  // Slot 5 is empty at first, as the striker wears four spirits.
  openSlot(5);
  press("tick");
  press("queding");
  EXPECT_EQ(wornCount(), 5);
  EXPECT_NE(text("add1"), bonuses);
  const int wearing = power();
  EXPECT_GT(wearing, before);
  // The evolution adds too few points to change the rating.
  const auto points = [] { return user().spiritPower(at(kStriker)).flat; };
  const int pointsBefore = points();

  const long long coins = user().teamInfo.getCoin();
  const size_t held = user().fightSpiritDic.count();
  openSlot(1);
  press("btn");
  press("material 3");
  press("jinhua");
  EXPECT_EQ(user().fightSpiritDic.count(), held - 1);
  press("one key");
  press("jinhua");
  EXPECT_EQ(user().fightSpiritDic.at(kWorn)->getStar(), 4);
  // Each piece of material costs 5000 coins: the one spirit used in the first evolution, plus the
  // number of items that the second request names.
  EXPECT_EQ(user().teamInfo.getCoin(), coins - (1 + toInt(net().last("2266")["less"].asString())) * 5000);
  const int evolved = power();
  EXPECT_GT(points(), pointsBefore);
  // After this login the rating is worked out afresh from the server's data, so it shows whether
  // the client's own sums were right.
  playAs(Account::Veteran);
  openLineup();
  EXPECT_EQ(power(), evolved);
  expectSameAfterNewLogin(*this);
}

TEST_F(SpiritWalk, ASpiritThatWasJustWonCanBeUsedAsMaterial) {
  openSlots();
  openSlot(1);
  onServer("table.insert(club.spirits.owned, merge(copy(club.spirits.owned[5]), {id = newId()}))");
  // The new spirit exists only on the server so far. The flag makes the client load its spirits
  // again when the next screen opens, and exactly one such request is expected.
  user().setFsSyncFlag(1);
  const size_t held = user().fightSpiritDic.count();
  press("btn");
  EXPECT_EQ(user().fightSpiritDic.count(), held + 1);
  EXPECT_EQ(net().count("2264"), 1);
  EXPECT_TRUE(has("material 3"));
}

TEST_F(SpiritWalk, ASpiritStaysTickedWhileAnotherIsViewedAndANewSlotsListBeginsAtItsTop) {
  // Adds fifteen unworn copies of each spirit, so that the list is long enough to scroll. The loop
  // runs over a copy of the table, because it would otherwise also visit the entries it inserts.
  openSlots(R"(
    for _, spirit in ipairs(copy(club.spirits.owned)) do
      for i = 1, 15 do table.insert(club.spirits.owned, merge(copy(spirit), {id = newId(), playerId = 0})) end
    end)");
  openSlot(5);
  press("tick", 2);
  press("head", 2);
  press("back");
  press("queding");
  EXPECT_EQ(wornCount(), 5);
  openSlot(6);
  // Scrolls the first row out of view. Choosing another slot must then start its list at the top
  // again.
  dragAt({320, 300}, {0, 300});
  EXPECT_FALSE(has("spiritRow 1"));
  press("slot 1");
  EXPECT_TRUE(has("spiritRow 1"));
}

TEST_F(SpiritWalk, OneKeyChangesTheSlotsOnlyOnSuccess) {
  openSlots();
  press("btn3");
  EXPECT_EQ(wornCount(), 6);
  // The first answer is a failure. The second reports success but carries only a power and no
  // spirits. Neither may change what is worn.
  for (const char* answer : {R"({"code":500,"msg":"no"})", R"({"code":200,"data":{"zhanli":1}})"}) {
    net().answer("2265", answer);
    press("btn3");
    EXPECT_EQ(wornCount(), 6) << answer;
  }
  press("btn2");
  EXPECT_EQ(wornCount(), 0);
  expectSameAfterNewLogin(*this);
}

TEST_F(SpiritWalk, OneKeySendsOneRequestEvenIfTheSpiritsHadToBeLoadedFirst) {
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::Lost}) {
    openSlots();
    // Forces the spirits to be loaded before the request for one key can go out. The earlier
    // requests are then forgotten, so that the count below covers this press alone.
    user().setFsSyncFlag(1);
    net().forget();
    net().troubleOnce("2265", trouble);
    press("btn3");
    // Leaves time for a mistaken repeat to show up. A lost response means that the server has
    // filled all six slots, while a refusal leaves the four from before.
    step(15);
    EXPECT_EQ(net().count("2265"), 1);
    EXPECT_EQ(wornCount(), trouble == TestNet::Trouble::Lost ? 6 : 4);
  }
}

TEST_F(SpiritWalk, ASpiritTakenFromATeamMateWeakensHimAndCanBeTakenOff) {
  constexpr int kPlaymaker = 7;
  constexpr long long kTaken = 9300000011;
  // Gives the spirit to the playmaker's card, so that taking it has to lower his rating as well.
  openSlots("find(club.spirits.owned, {id = 9300000011}).playerId = 9000000007");
  const int before = power(kPlaymaker);
  openSlot(1);
  press("replace");
  press("show worn");
  tap("tick", 2);
  press("queding");
  EXPECT_EQ(user().fightSpiritDic.at(kWorn)->getPlayerId(), 0);
  EXPECT_EQ(user().fightSpiritDic.at(kTaken)->getPlayerId(), kWearer);
  EXPECT_LT(power(kPlaymaker), before);
  press("xxdh");
  EXPECT_EQ(net().last("2267")["wearId"].asString(), std::to_string(kTaken));
  // The replacement kept the number at four, and taking the new spirit off leaves three.
  EXPECT_EQ(wornCount(), 3);
  expectSameAfterNewLogin(*this);
}

TEST_F(SpiritWalk, TheWorldCupSquadKeepsItsOwnSpirits) {
  showHome();
  BwcUserData& squad = *BwcUserData::getInstance();
  // This squad gets its own copy of the spirit. Taking that copy off must leave the user's four
  // spirits untouched.
  squad.fightSpiritDic.need(kWorn) = *user().fightSpiritDic.at(kWorn);
  LayerController::getInstance()->pushSubLayer(
      make<FightSpiritAttrLayer>(SpiritWearer{kWearer, spirits::kBestWorldCup}));
  step(0.5f);
  openSlot(1);
  EXPECT_FALSE(canTap("btn"));
  net().answer("2267", R"({"code":200,"data":{"wear":""}})");
  press("xxdh");
  EXPECT_EQ(net().last("2267")["layerType"].asString(), "1");
  EXPECT_EQ(squad.fightSpiritDic.at(kWorn)->getPlayerId(), 0);
  EXPECT_EQ(wornCount(), 4);
}

}  // namespace
