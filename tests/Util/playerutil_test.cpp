/*
 * Checks how PlayerUtil fills a card from its template and then works out its attributes from
 * level, star, gradation and remoulds. The tables describe one player, number 5, with small
 * values, so that each expected attribute can be followed by hand. A card needs its player id
 * first, then its template, then its own level and stages, and only then the calculation. Honour
 * players take another path and get their attributes from a record of the club.
 */
#include "Util/Players/PlayerUtil.h"

#include "Data/Records/TeamRecords.h"
#include "tests/Util/club.h"

namespace {

// The player's grow_type 2 selects the rows of common_player_grow_base together with his star,
// while his player_type 3 selects the percentages in common_player_grow_type.
constexpr const char* kTables = R"(
insert into common_player_data (player_id, name, star, grow_type, player_type, shemen, daiqiu, chuanqiu, pujiu, sudu, skill1)
  values (5, '前锋', 4, 2, 3, 50, 51, 53, 10, 20, 8);
insert into common_player_grow_base (type, star, gradation, grow_value) values (2, 4, 0, 7), (2, 4, 1, 9);
insert into common_player_grow_type (type, shemen, daiqiu, chuanqiu, pujiu, sudu) values (3, 30, 0, 10, 55, 40);
insert into common_player_data_reform (player_id, position, reform_id) values (5, 1, 71), (5, 2, 72);
insert into common_player_data_reform_add (id, add_value2, add_value3) values (71, 1, 1), (72, 2, 9);
insert into common_player_data_reform_senior (player_id, reform_type) values (5, 4);
insert into common_player_data_reform_senior_add (type, position, add_value2, add_value3) values (4, 3, 5, 100);
insert into common_player_experience (level, star, experience) values (3, 2, 70), (3, 3, 80), (3, 4, 90);
)";

// Growth is cut down to whole points and remoulding is rounded up. At level 11, 55 percent of 70
// is 38.5 and adds 38 saves; a remould of 3 gives 30, 10 and 55 percent of it as 1, 1 and 2.
TEST(PlayerUtil, GrowthStartsAtLevelTwoAndRemouldRaisesOnlyTheMainAttributes) {
  Club club(kTables);
  struct Case {
    const char* what;
    int level, star, gradation, remould, count;
    const char* senior;
    int shooting, dribbling, passing, saves, speed;
  };
  // A remould is worth add_value3 plus the count times add_value2. In the senior text 3-2-0 the 3
  // selects the position and the 2 is the count, hence 100 + 2 x 5. The last two rows also have a
  // remould, and it must not count there either.
  const Case cases[] = {
      {"no growth at level 1", 1, 4, 0, 0, 0, "", 50, 51, 53, 10, 20},
      {"30, 10, 55 and 40 percent of 10 x 7", 11, 4, 0, 0, 0, "", 71, 51, 60, 48, 48},
      {"of 10 x 9; 0.3 x 9 x 10 is a little less than 27", 11, 4, 1, 0, 0, "", 76, 51, 62, 59, 56},
      {"an unknown gradation grows nothing", 11, 4, 2, 0, 0, "", 50, 51, 53, 10, 20},
      {"remould 1 + 2 x 1 = 3: one, one and two more, none for the speed", 1, 4, 0, 1, 2, "", 51, 51, 54, 12, 20},
      {"remould 9 + 1 x 2 = 11", 1, 4, 0, 2, 1, "", 54, 51, 55, 17, 20},
      {"a seventh stage is none", 1, 4, 0, 7, 1, "", 50, 51, 53, 10, 20},
      {"senior 100 + 2 x 5 = 110", 1, 4, 0, 0, 0, "3-2-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0", 83, 51, 64, 71, 20},
      {"nine stars stay as they are", 11, 9, 0, 1, 2, "", 50, 51, 53, 10, 20},
      {"and so does level 0", 0, 4, 0, 1, 2, "", 50, 51, 53, 10, 20}};
  for (const Case& c : cases) {
    SCOPED_TRACE(c.what);
    PlayerInstanceVo card;
    card.setPlayerId(5);
    // Has to run before the setters below, because it puts the level back to 1 and the star to
    // that of the template.
    PlayerUtil::getInstance()->getPlayerInitData(card, true);
    card.setLevel(c.level);
    card.setStar(c.star);
    card.setGradation(c.gradation);
    card.setReformLevel(c.remould);
    card.setReformCount(c.count);
    if (*c.senior) card.setReformSenior(c.senior);
    PlayerUtil::getInstance()->calcPlayerDataItem(card);
    EXPECT_EQ(card.getSheMen(), c.shooting);
    EXPECT_EQ(card.getDaiQiu(), c.dribbling);
    EXPECT_EQ(card.getChuanQiu(), c.passing);
    EXPECT_EQ(card.getPuJiu(), c.saves);
    EXPECT_EQ(card.getSuDu(), c.speed);
  }
}

// Thirty percent of 7 for each of about two billion levels is more than an int can hold.
TEST(PlayerUtil, AnOverflowingGrowthStaysAtTheGreatestNumber) {
  Club club(kTables);
  PlayerInstanceVo card;
  card.setPlayerId(5);
  PlayerUtil::getInstance()->getPlayerInitData(card, true);
  card.setLevel(std::numeric_limits<int>::max());
  PlayerUtil::getInstance()->calcPlayerDataItem(card);
  EXPECT_EQ(card.getSheMen(), std::numeric_limits<int>::max());
}

TEST(PlayerUtil, ACardStartsWithItsTemplateAndKeepsItsBreakthrough) {
  Club club(kTables);
  PlayerInstanceVo card;
  card.setLevel(30);
  PlayerUtil::getInstance()->getPlayerInitData(card, true);
  EXPECT_EQ(card.getLevel(), 30) << "without a player nothing happens";
  card.setPlayerId(5);
  card.setId(77);
  card.setSkillBreakLv(2);
  // The second round fills the same card again, so it also shows that the values are replaced and
  // do not add up.
  for (const bool bonds : {true, false}) {
    PlayerUtil::getInstance()->getPlayerInitData(card, bonds);
    EXPECT_EQ(card.getName(), "前锋");
    EXPECT_EQ(card.getLevel(), 1);
    EXPECT_EQ(card.getStar(), 4);
    EXPECT_EQ(card.getSkillId1(), 8);
    EXPECT_EQ(card.getId(), 77);
    EXPECT_EQ(card.getSkillBreakLv(), 2);
    EXPECT_EQ(card.getAttack(), 51);
    EXPECT_EQ(card.getQuality(), 6);
    EXPECT_EQ(card.getZhanLi(), 50 + 51 + 53 + 10) << "speed counts for no power";
  }
}

// The id is larger than 32 bits can hold, so it must stay a long long on its way to the
// dictionary. While the record is absent the calculation leaves the shooting at 0.
TEST(PlayerUtil, AnHonourPlayerTakesTheAttributesOfHisRecord) {
  Club club;
  PlayerInstanceVo card;
  card.setLevel(5);
  card.setHonorId(9'000'000'001);
  card.setSuDu(3);
  PlayerUtil::getInstance()->calcPlayerDataItem(card);
  EXPECT_EQ(card.getSheMen(), 0);
  put(club.data.honourRecordDic, 9'000'000'001, [](HonourPlayerVo& honour) {
    honour.setSheMen(11);
    honour.setGuoRen(12);
    honour.setVs(15);
  });
  PlayerUtil::getInstance()->calcPlayerDataItem(card);
  // Reads three attributes as one number, 11, 12 and 15; the record's GuoRen arrives as the card's
  // DaiQiu. The speed keeps the card's own 3.
  EXPECT_EQ(card.getSheMen() * 10000 + card.getDaiQiu() * 100 + card.get1VS1(), 111215);
  EXPECT_EQ(card.getSuDu(), 3);
}

TEST(PlayerUtil, ACardGivesItsExperienceAndSpecialPlayersAreRecognised) {
  Club club(kTables);
  PlayerInstanceVo card;
  card.setLevel(3);
  // With sex 1 a card of two stars gives 6000 more and one of three stars 30000 more, but one of
  // four stars only the table's 90.
  const std::tuple<int, int, int> experience[] = {{0, 2, 70}, {1, 2, 6070}, {1, 3, 30080}, {1, 4, 90}};
  for (const auto& [sex, star, expected] : experience) {
    card.setSex(sex);
    card.setStar(star);
    EXPECT_EQ(PlayerUtil::getInstance()->getProvidedExp(card), expected);
  }
  EXPECT_TRUE(PlayerUtil::getIsVipPlayer(10021280, 0));
  // The same number counts as the first argument but not as the second, so the two are compared
  // with different lists.
  EXPECT_FALSE(PlayerUtil::getIsVipPlayer(1, 10021280));
  EXPECT_TRUE(PlayerUtil::getIsVipPlayer(1, 10007915));
}

}  // namespace
