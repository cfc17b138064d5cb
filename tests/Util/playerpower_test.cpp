/*
 * Checks the powers and ratings that the club's data calculates for a player against sums worked
 * out by hand. Midfielder fills the tables and records of a Club so that many bonuses count at
 * once, and the tests then change the card's condition and compare. A calculation yields a raw
 * power, which some of the methods store in the card, and a rating on a compressed scale, so that
 * 1981 is shown as 187. Because results are written into the card itself, it matters when a test
 * reads or restores it.
 */
#include <cmath>

#include "Data/Coaches/CoachData.h"
#include "Data/Items/FightSpiritData.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Power/Power.h"
#include "tests/Util/club.h"

namespace {

// One midfielder, strong at shooting, for whom everything that a club has counts.
struct Midfielder : Club {
  // The scales of the percentages differ: the rise table's add_value_pre of 50 counts as 5
  // percent, but the field's 250 as 2.5, the cheer's 200 as 2 and the club's 500 as 5.
  Midfielder()
      : Club(R"(
insert into common_player_rise (level, add_value, add_value_pre) values (1, 10, 50);
insert into common_player_fetter_favor_level (level, prop_bonus_all, prop_bonus_single) values (4, 3, 7);
insert into common_skill_data (id, quality, fetter_att) values (9, 3, 5);
insert into common_player_skill_prop (level, add_value, add_prob) values (2, 4, 0), (3, 4, 3);
insert into common_field (club_id, level, add_value) values (6, 2, 250);
insert into common_super_train (type, level, add_one_value, add_two_value) values (1, 1, 20, 100);
)") {
    player.setSheMen(1000);
    player.setAddShemen(200);
    player.setRAtkLevel(1);
    player.setSkillId1(9);
    player.setSkillBreakLv(2);
    player.setSelfPosition(2);
    player.setClubAdd(20999);
    data.teamInfo.setClub(6);
    data.teamInfo.setStadiumLevel(2);
    data.teamInfo.setAtkTactics(1);
    put(data.playerFetterDic, 50, [](auto& favour) { favour.setLevel(4); });
    data.coachDic.need(1);
    data.coachInfo.setShemen(20);
    data.coachInfo.tactics[1] = 500;
    data.badgeAddDic.need(2).set(5, make<Box<int>>(40));
    data.caleBadgeAddZhanli();
    data.equipCollectAdd[8] = 100;
    data.playerCollectAdd[8] = 50;
    put(data.fightSpiritDic, 1, [](auto& spirit) {
      spirit.setPlayerId(1);
      // Only the 30 reaches the expected sums, neither the 10 nor 40 for both entries together.
      spirit.setInitial("5-2-10|5-1-30");
    });
    // This 10 and the 5 of the souvenirs count once for each of the eight attributes, which makes
    // the 120 in the overall sum.
    data.stadiumCheerAdd[1] = 10;
    data.stadiumCheerPer[1] = 200;
    data.setSouvenirAdd(5);
    data.setClubAddValue(500);
  }
  // Refers to the card inside the club, so a change made through it is seen by the club's
  // calculations. It is initialised before the constructor's body, which already uses it.
  PlayerInstanceVo& player = add(1, 50, 7);
};

// A sum that wrapped round would turn negative and be rated as a weak player.
TEST(PlayerPower, AnOverflowingPowerStaysAtTheGreatestNumber) {
  Club club;
  PlayerInstanceVo& player = club.add(1, 50, 0);
  player.setSheMen(std::numeric_limits<int>::max());
  EXPECT_EQ(club.data.calcPlayerZonghe3(player), power::rating(std::numeric_limits<int>::max()));
}

TEST(PlayerPower, ThePowerOfAPlayerMatchesTheCalculationByHand) {
  Midfielder club;
  struct Case {
    const char* what;
    void (*change)(PlayerInstanceVo&);
    // The first is a raw power, the other two are ratings, so they cannot be compared with each
    // other.
    int power, overall, personal;
  };
  // Shooting: 1000 + 200 + 10 + 3 + 7 = 1220; dribbling and passing 13, the other five 3.
  // Raised by 7.5 and 2.5 percent: 1311 + 13 + 13 + 5 x 3 = 1352.
  // Coach 20 x 1.5 x 0.65 = 19, badge 40, collections 150, skill 3 x 4 = 12: 1573.
  // Ten percent of the shooting's share, 1311.5 + 19.5 + 40 = 1371: 1710.
  // Overall: 1710 x 1.05 x 1.02 = 1831, fight spirit 30, 8 x (10 + 5) = 120: 1981, shown as 187.
  // Personal: 1220 x 1.05 = 1281, 13 x 1.05 = 13 twice, 5 x 3, 12: 1334, shown as 153.
  const Case cases[] = {{"a starter", [](auto&) {}, 1710, 187, 153},
                        // Power x 0.65 = 1190: 1340.
                        {"lightly injured", [](auto& p) { p.setWound(1); }, 1710, 153, 153},
                        // Power x 0.7 = 1281: 1431.
                        {"out of position", [](auto& p) { p.setSelfPosition(4); }, 1710, 158, 153},
                        // The skill's factor is 3: 24 more, all ratings too.
                        {"a deeper break-through", [](auto& p) { p.setSkillBreakLv(3); }, 1734, 188, 154},
                        // No collections, badges or coach; the stadium stays: 1352 + 12 = 1364, and 131 of 1311.5.
                        // Overall 1495 + 30 = 1525.
                        {"a substitute", [](auto& p) { p.setPosition(12); }, 1495, 164, 153},
                        // 1220 x 1.05 = 1281, 26, 15, 12: 1334, and nothing else.
                        {"outside the lineup", [](auto& p) { p.setPosition(0); }, 1334, 153, 153},
                        // 20 x 3 points and one percent: 1710 x 1.05 x 1.03 = 1849; 1334 x 1.01 = 1347.
                        {"super training", [](auto& p) { p.setDAtkLevel(1); }, 1710, 190, 157},
                        // 1000 x 1.075 = 1075 and flat 200; 19 + 40 + 150 + 12; ten percent of 1334.5: 1629.
                        // Overall 1744 + 150 = 1894; personal 1050 + 200 + 12 = 1262.
                        {"an honour player", [](auto& p) { p.setHonorId(1LL << 32); }, 1629, 182, 149}};
  // A copy of the untouched card, since both the change and the calculation write into the club's
  // own one.
  const PlayerInstanceVo before = club.player;
  for (const Case& c : cases) {
    SCOPED_TRACE(c.what);
    club.player = before;
    c.change(club.player);
    // This call has to come first: it stores the power and the two ratings that the next lines
    // read, and the last call starts from that stored power.
    EXPECT_EQ(club.data.calcPlayerZhanli(club.player, true), c.overall);
    EXPECT_EQ(club.player.getZhanLi(), c.power);
    EXPECT_EQ(club.player.getZonghe(), c.overall);
    EXPECT_EQ(club.player.getZonghe3(), c.personal);
    EXPECT_EQ(club.data.calcPlayerZhanli(club.player, false), c.overall) << "from the stored power";
  }
}

// Both ways start from the stored power, and a different order of rounding would show only at some
// values. That is why 1999 powers are tried in each of four situations, with super training adding
// its percent.
TEST(PlayerPower, ThePowerIsTheSameForOneCardAndForAllCards) {
  Midfielder club;
  PlayerInstanceVo& player = club.player;
  player.setDAtkLevel(1);
  for (const auto& [position, wound] : {std::pair(7, 0), {7, 1}, {12, 1}, {0, 1}}) {
    player.setPosition(position);
    player.setWound(wound);
    for (int power = 1; power < 2000; ++power) {
      player.setZhanLi(power);
      club.data.calcAllPlayerZhanli();
      // Read before the single calculation, which writes its own result into the same field.
      const int listed = player.getZonghe();
      ASSERT_EQ(club.data.calcPlayerZhanli(player, false), listed) << "at " << position << " with " << power;
    }
  }
}

// A power of 0 still gives a rating of 5, so an empty card is not shown as 0.
TEST(PlayerPower, ACardWithoutAttributesIsRatedFive) {
  Club club;
  PlayerInstanceVo player;
  EXPECT_EQ(club.data.calcPlayerZhanli(player, true), 5);
  EXPECT_EQ(player.getZonghe3(), 5);
  EXPECT_EQ(club.data.calcHonourPlayerZhanli(player), 5);
}

TEST(PlayerPower, ThePowerAtAnotherPositionAndWithoutTheClubMatchesTheCalculationByHand) {
  Midfielder club;
  auto& data = club.data;
  int spirits = -1;
  // As a forward the coach brings 20 x 1.5 = 30: 11 more, and 1 of ten percent more.
  EXPECT_EQ(data.powerElsewhere(club.player, 10, 1, spirits), 1722);
  // The fight spirits come back separately through the last argument and are not part of the 1722.
  EXPECT_EQ(spirits, 30);
  // A power for another position is only a question and must leave the card's stored power alone.
  // This has to be checked before the calculations below, which do store theirs.
  EXPECT_EQ(club.player.getZhanLi(), 0);
  // 1722 x 0.7 = 1205, x 1.02 = 1229, and 150.
  EXPECT_EQ(data.ratingElsewhere(club.player, 10, 1, 0), 156);
  // 1210 x 1.075 = 1300, 10 x 1.075 = 10 twice, coach 19, skill 12: 1351. The club's 5 percent: 1418.
  EXPECT_EQ(data.calcPlayerZhanliNoFetter(club.player, true), 158);
  EXPECT_EQ(club.player.getZhanLi(), 1351);
  // With badge and collections: 1541; 1618.
  EXPECT_EQ(data.calcPlayerTransferZhanli(club.player, 0), 169);
  // Overwrites the 1351 from before; the difference is the badge's 40 and the collections' 150.
  EXPECT_EQ(club.player.getZhanLi(), 1541);
  // 1210 + 20 + 12.
  EXPECT_EQ(data.getNackedPlayerZhanli(club.player), 148);
  EXPECT_EQ(data.calcHonourPlayerZhanli(club.player), 145) << "1200";
  EXPECT_EQ(data.calcRemouldPlayerZhanli(club.player), 145);
  club.player.setPosition(0);
  // The -1 shows whether the argument is written at all: for a card outside the lineup it stays
  // untouched.
  spirits = -1;
  data.powerElsewhere(club.player, 10, 1, spirits);
  EXPECT_EQ(spirits, -1);
}

TEST(PlayerPower, ThePreviewOfABoundHonourPlayerShowsBothPowers) {
  Midfielder club;
  club.player.setDAtkLevel(1);
  PlayerInstanceVo honour;
  honour.setAddShemen(9);
  IntDictionary values, additions;
  club.data.calcYulanHonourZhanli(club.player, honour, values, additions);
  EXPECT_EQ(values.count(), 12);
  // Packs two values into one number: 1281 for the first and 13 for the second give 128113.
  EXPECT_EQ(values.at(0)->value * 100 + values.at(1)->value, 128113);
  EXPECT_EQ(club.player.getZonghe(), 157) << "1334 x 1.01 + 60";
  EXPECT_EQ(honour.getZonghe(), 188) << "600 more";
  EXPECT_EQ(club.data.singleValue.of(5), 9);
}

}  // namespace
