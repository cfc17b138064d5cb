/*
 * Checks how fight spirits, skins and a player's own relations turn into flat power and attribute
 * percents. Each test builds a Club, writes further records straight into club.data and compares
 * the calculated sums with fixed numbers. Loops that fill a dictionary empty it first, but checks
 * outside them use the records left behind, so their order matters.
 */
#include "Data/Items/FightSpiritData.h"
#include "Data/Players/PlayerSkin.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Players/SelfPlayerRelationUtil.h"
#include "tests/Util/club.h"

namespace {

TEST(FightSpirits, FightSpiritsCountByStarsAndSuits) {
  Club club(R"(
insert into common_toukon_heat_suit (type, count, addition) values
  (3, 2, '5-1-1000'), (3, 4, '5-2-7|6-1-20000'), (5, 2, '8-1-300000');
)");
  auto& data = club.data;
  // All spirits get the same texts, so only type and star vary. A text such as 5-1-10 reads
  // attribute 5, flat (2 would be percent), amount 10; entries of the stars text begin with the
  // star they need.
  const auto wear = [&](int id, int type, int star) {
    put(data.fightSpiritDic, id, [&](FightSpiritVo& spirit) {
      spirit.setPlayerId(9);
      spirit.setUid("1-2");
      spirit.setType(type);
      spirit.setStar(star);
      spirit.setInitial("5-1-1");
      spirit.setEvolution("5-1-10");
      spirit.setTwoStars("6-2-2");
      spirit.setThreeStars("6-2-3");
      spirit.setStarsAdd("7-6-2-70|8-6-2-80|9-6-2-90");
    });
  };
  PlayerInstanceVo player;
  player.setId(9);
  player.setUid("1-2");
  struct Case {
    std::vector<std::pair<int, int>> worn;  // type and star
    int flat, shooting, dribbling;          // flat power, then percents
  };
  // The initial 1 plus 10 for each star gives 31 at three stars. Percents at eight stars are 2 + 3
  // + 70 + 80 = 155. Of seven spirits only six count, as a suit of four and one of two: 6 x 11 +
  // 1000 + 20000 + 1000 = 22066.
  const Case cases[] = {{{{3, 1}}, 11, 0, 0},
                        {{{3, 3}}, 31, 0, 5},
                        {{{3, 8}}, 81, 0, 155},
                        {{{3, 10}}, 101, 0, 245},
                        {{{3, 1}, {3, 1}}, 1022, 0, 0},
                        {{{3, 1}, {3, 1}, {3, 1}, {3, 1}, {5, 1}, {5, 1}}, 321066, 7, 0},
                        {{{3, 1}, {3, 1}, {3, 1}, {3, 1}, {3, 1}, {3, 1}, {3, 1}}, 22066, 7, 0}};
  for (const Case& c : cases) {
    data.fightSpiritDic.clear();
    for (const auto& [type, star] : c.worn) wear(data.fightSpiritDic.count() + 1, type, star);
    SCOPED_TRACE(testing::Message() << c.worn.size() << " worn");
    UserData::FightSpiritAdds adds;
    EXPECT_EQ(data.caleFightSpiritAddZhanli(player, adds), c.flat);
    EXPECT_EQ(FightSpiritData::getInstance()->getFightSpiritAddByType(5, 2, &adds), c.shooting);
    const auto sums = data.spiritPower(player);
    EXPECT_EQ(std::tuple(sums.flat, sums.percent.of(5), sums.percent.of(6)),
              std::tuple(c.flat, c.shooting, c.dribbling));
  }
  player.setUid("1-3");
  EXPECT_EQ(data.spiritPower(player).flat, 0) << "another owner's";
}

TEST(Skins, SkinsCountOnlyInPairs) {
  Club club(R"(
insert into common_player_skin (id, icon, battle_id, type, add_type1, add_value1, add_type2, add_value2) values
  (12, 5, 5, 1, 5, 3, 6, 4), (15, 5, 5, 2, 7, 8, 5, 9), (18, 5, 5, 3, 5, 1, 6, 1);
insert into common_player_data_reform_two (id, player_id, type, add_value1) values (1, 5, 8, 44);
)");
  auto& data = club.data;
  // A choice packs attribute and amount into one number: 80015 is attribute 8 with 15, 50002
  // attribute 5 with 2. They replace the additions of skin 18.
  put(data.playerReformAddDic.need(5), pairKey(8, 44), [](ReformUserVo& choice) {
    choice.setAddValue2(80015);
    choice.setAddValue3(50002);
  });
  // The key joins uid, player, skin and place: the first addition of skin 15 moves from attribute
  // 7 to 14 and keeps its amount 8.
  data.seniorRemouldDic.set("1-2-5-15-1", make<Box<int>>(14));
  PlayerInstanceVo player;
  player.setUid("1-2");
  player.setPlayerId(5);
  struct Case {
    const char* worn;
    int shooting, passing, clearance, saves;
  };
  // The number after a skin picks its first or second addition; the 3 of 12-3 picks none. So
  // 12-1#15-2 gives 3 + 9 = 12 shooting, while 12-1 alone gives nothing. The same skin twice is
  // also a pair.
  const Case cases[] = {{"0-0#0-0", 0, 0, 0, 0},   {"12-1#0-0", 0, 0, 0, 0}, {"12-1#15-2", 12, 0, 0, 0},
                        {"12-3#15-1", 0, 0, 0, 8}, {"12-1", 0, 0, 0, 0},     {"12-1#18-1", 3, 0, 15, 0},
                        {"18-2#18-2", 4, 0, 0, 0}};
  for (const Case& c : cases) {
    player.setSkinAttr(c.worn);
    const auto percents = data.skinPercents(player);
    EXPECT_EQ(std::tuple(percents.of(5), percents.of(7), percents.of(8), percents.of(14)),
              std::tuple(c.shooting, c.passing, c.clearance, c.saves))
        << c.worn;
  }
  EXPECT_FALSE(data.isPlayerHasSkin(12));
  data.playerSkinDic.need(12).setDebrisStatus(1);
  EXPECT_TRUE(data.isPlayerHasSkin(12));
}

TEST(SelfRelations, SlotsForRelationsOpenWithTheTeamsLevel) {
  Club club;
  auto& data = club.data;
  auto* relations = SelfPlayerRelationUtil::getInstance();
  const auto bind = [&](int stage, int relation) {
    put(data.playerRelationDic, pairKey(5, stage), [&](auto& record) { record.setRelationId(relation); });
  };
  struct Case {
    int level, first, second;  // relations; -1: no record
    bool combine, wash;
    int status1, status2;
  };
  // Status 1 is a closed slot, 3 an open one without a relation, 2 an open one with a relation.
  // The first slot is closed at level 22 and open at 23, the second closed at 64, even with a
  // record, and open at 70.
  const Case cases[] = {{22, -1, -1, true, false, 1, 1}, {23, 0, -1, true, false, 3, 1}, {64, 8, -1, false, true, 2, 1},
                        {64, 8, 9, false, true, 2, 1},   {70, 8, -1, true, true, 2, 3},  {70, 8, 9, false, true, 2, 2},
                        {70, 0, 9, true, true, 3, 2}};
  for (const Case& c : cases) {
    data.playerRelationDic.clear();
    if (c.first >= 0) bind(1, c.first);
    if (c.second >= 0) bind(2, c.second);
    data.teamInfo.setLevel(c.level);
    SCOPED_TRACE(testing::Message() << c.level << ": " << c.first << ", " << c.second);
    EXPECT_EQ(relations->isCanCombine(5), c.combine);
    EXPECT_EQ(relations->isCanWash(5), c.wash);
    EXPECT_EQ(relations->getPlayerRelationStatus(5, 1), c.status1);
    EXPECT_EQ(relations->getPlayerRelationStatus(5, 2), c.status2);
  }
  EXPECT_EQ(relations->getPlayerRelationStatus(5, 3), 0);
  EXPECT_EQ(relations->getPlayerRelationWithPlayerId(5, 9), data.playerRelationDic.at(pairKey(5, 2)));
  EXPECT_EQ(relations->getPlayerRelationWithPlayerId(5, 8), nullptr);
}

TEST(SelfRelations, ARelationRaisesAttributesWhileItsGroupPlays) {
  Club club(R"(
insert into common_player_fetter_favor_level (level, other_bonus) values (1, 4), (2, 12);
insert into common_player_data_reform_two (id, player_id, type, add_value1) values (1, 5, 7, 77);
insert into common_player_relation (relation_id, name, type, relation1_id, relation2_id) values (77, '新', 1, 5, 6);
)");
  auto& data = club.data;
  auto* relations = SelfPlayerRelationUtil::getInstance();
  PlayerInstanceVo& player = club.add(1, 5, 3);
  club.add(2, 6, 14);
  // Amounts are in tenths of a percent. Both additions name attribute 5, so this record alone is
  // worth 100 + 20 + 3 + 1000 = 1123.
  put(data.playerRelationDic, pairKey(5, 1), [](SelfPlayerRelationVo& stage) {
    stage.setRelationId(9);
    stage.setAddType1(5);
    stage.setAddValue1(100);
    stage.setAdd1(20);
    stage.setClubAdd1(3);
    stage.setAddType2(5);
    stage.setAddValue2(1000);
  });
  EXPECT_EQ(relations->getPercentByRelation(1, 5), 0) << "no group";
  SelfRelationListVo& group = data.relationDic.need(9);
  EXPECT_EQ(relations->getPercentByRelation(1, 5), 1123) << "an empty group is complete";
  group.setPlayerId2(6);
  EXPECT_EQ(relations->getPercentByRelation(1, 5), 1123) << "one on the bench counts";
  group.setPlayerId3(7);
  EXPECT_EQ(relations->getPercentByRelation(1, 5), 0);
  group.setPlayerId3(0);
  const std::pair<int, int> favours[] = {{1, 1123}, {2, 1173}};
  for (const auto& [level, percent] : favours) {
    data.playerFetterDic.need(5).setLevel(level);
    EXPECT_EQ(relations->getPercentByRelation(1, 5), percent);
  }
  // The low 32 bits of this id are all zero, so a narrower integer would turn it into 0. The
  // honour adds 100 to the 1173 of favour level 2.
  player.setHonourStaus(1);
  player.setHonorId(1LL << 40);
  EXPECT_EQ(relations->getPercentByRelation(1, 5), 1273);

  put(data.playerReformAddDic.need(1), pairKey(7, 77), [](ReformUserVo& choice) {
    choice.setAddValue2(8);
    choice.setAddValue3(6);
  });
  // The chosen 6 percent comes back here as 60 tenths, but from relationPercents as 6.
  EXPECT_EQ(relations->getPercentByRelation(1, 8), 60);
  EXPECT_DOUBLE_EQ(data.relationPercents(1).of(8), 6);
  const auto shown = data.getPivRelationDic(1);
  ASSERT_EQ(shown.count(), 1);
  EXPECT_EQ(shown.at(1)->getRelation1Id() * 10 + shown.at(1)->getRelation2Id(), 60) << "the partner, not the player";
  auto relation = make<PlayerRelationVo>();
  relation->setRelationId(3);
  relation->setType(1);
  relation->setAddType1(8);
  relation->setAddValue1(2);
  player.relationDic.set(3, relation);
  EXPECT_EQ(relations->getPercentByRelation(1, 8), 0) << "not beside a relation of the card";
  EXPECT_DOUBLE_EQ(data.relationPercents(1).of(8), 2);
  player.setPosition(0);
  EXPECT_EQ(data.relationPercents(1).of(8), 0);
}

TEST(SelfRelations, ARelationIsDescribedWithAllItsBonuses) {
  Club club("insert into common_player_data_item (id, item_name) values (5, '射门');");
  auto* relations = SelfPlayerRelationUtil::getInstance();
  // The amounts 125, 20 and 3 are tenths of a percent, the last two arguments whole percents. A
  // part of 0 is left out, and in the next line the 10 is shown in place of the 20.
  EXPECT_EQ(relations->getAddString(1, 5, 125, 20, 0, 5, 0), "射门+12.5%(+2.0%)(+5.0%)");
  EXPECT_EQ(relations->getAddString(1, 5, 125, 20, 3, 0, 10), "射门+12.5%(+10.0%)(+0.3%)");
  EXPECT_EQ(relations->getAddString(0, 5, 125, 20, 3, 5, 10), "射门+12.5%");
  EXPECT_EQ(relations->getAddString(1, 6, 125, 20, 3, 5, 10), "");
}

}  // namespace
