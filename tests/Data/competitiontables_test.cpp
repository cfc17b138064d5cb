/*
 * Fills single tables with a few chosen rows and checks the special cases of their readers:
 * defaults, ranges, sort orders, joined keys and missing rows. Each test creates a Databases
 * object first, because the readers are singletons that use whatever databases are open at the
 * time. Most readers fill a dictionary or object of the caller, so the tests also check what
 * happens to values that were there before. Some checks pack several small numbers into one
 * decimal number and compare that.
 */
#include <gtest/gtest.h>

#include "Data/Campaigns/CsEuroCupHistoryCategory.h"
#include "Data/Campaigns/GloryRoadAwardDesc.h"
#include "Data/Campaigns/MatchesLegendMatch.h"
#include "Data/Campaigns/PlayerCareerCategory.h"
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Data/Campaigns/PveMatch.h"
#include "Data/Campaigns/PvePlayer.h"
#include "Data/Club/CommonHallHonorLevel.h"
#include "Data/Competitions/CommonQualifyingData.h"
#include "Data/Competitions/TactialAdvanceData.h"
#include "Data/Growth/CommonBreachInfo.h"
#include "Data/Growth/CommonPlayerInheritConsume.h"
#include "Data/Items/FetterGiftData.h"
#include "Data/Lineup/SubPos.h"
#include "Util/Team/UserData.h"
#include "tests/Data/databases.h"

namespace {

using Keys = std::vector<long long>;
using Texts = std::vector<std::string>;

TEST(ComputerLineup, AComputerLineupContainsThePlayersOfItsTable) {
  // Columns count from 1 and the array from 0, so player1 fills players[0] and player11 fills
  // players[10]. Player 6 has no row in common_player_data on purpose.
  Databases databases(
      "insert into common_player_data (player_id, name, skill1, shemen) values (5, '前锋', 8, 99);"
      "insert into common_pve_player (id, format_id, player1, player_star1, player_level1, player11, player_star11, "
      "player_level11) values (1, 3, 5, 4, 40, 6, 2, 20);");
  PlayerBattleVo battle;
  // The old name has to vanish although player 6 has no name to replace it, while the position set
  // next has to survive the reading.
  battle.players[10].setName("旧");
  battle.players[0].setPosition(7);
  PvePlayer::getInstance()->getPvePlayers(1, battle);
  EXPECT_EQ(battle.getFormationId(), 3);
  EXPECT_EQ(battle.players[0].getName(), "前锋");
  EXPECT_EQ(battle.players[0].getLevel(), 40);
  EXPECT_EQ(battle.players[0].getSkillId1(), 8);
  EXPECT_EQ(battle.players[0].getSheMen(), 0) << "only the values that a card shows are copied";
  EXPECT_EQ(battle.players[0].getPosition(), 7);
  EXPECT_EQ(battle.players[10].getPlayerId(), 6);
  EXPECT_EQ(battle.players[10].getName(), "") << "the player table does not know this one";
}

TEST(CompetitionTables, CompetitionTablesAreReadWithTheirSpecialCases) {
  Databases databases(
      "insert into common_player_pve_category (id, club, category_id, name) values (71, 0, 9, 'i'), (72, 0, 1, 'a'), "
      "(73, 3, 2, 'b');"
      "insert into common_player_pve_match (club, category_id, match_id) values (0, 1, 8), (0, 1, 9), (0, 1, 24);"
      "insert into common_pve_match (id, category_id, boss_status) values (1, 1, 1), (2, 1, 2);"
      "insert into common_player_alternate (id, type, level, sort) values (12, 1, 5, 2), (13, 2, 5, 1);"
      "insert into common_pve_match_climbing_tower (id, prop_random1, prop_random2) values (1, '10-20', '');"
      "insert into common_glory_road_award_desc (drama_id, match_type, type, award_desc) values (1, 0, 4, 'x'), (1, 0, "
      "4, 'y');"
      "insert into common_europe_cup_history_category (id) values (1);"
      "insert into common_europe_cup_history_match (id, category_id) values (5, 1), (6, 2);"
      "insert into common_hall_honor_level (id, level) values (3, 1), (3, 2);"
      "insert into common_player_fetter_favor_level (level, exp, other_bonus) values (0, 10, 0), (1, 100, 8), (2, 200, "
      "0);");

  PlayerCareerCategory::Categories names;
  // Club 3 gets its own category 2 and also category 1 of club 0. Category 9 is left out with 5 as
  // the second argument.
  PlayerCareerCategory::getInstance()->getNameCareerCategoryDic(3, 5, names);
  ASSERT_EQ(names.keys(), (Keys{1, 2}));
  // The ids are the category numbers 1 and 2, not the row ids 72 and 73, so the sum is 1 * 10 + 2.
  EXPECT_EQ(names.at(1)->getId() * 10 + names.at(2)->getId(), 12);

  Dictionary<HelpCareerLevelVo> levels;
  PlayerCareerMatch::getInstance()->getPlayerCareerMatchInfoDicById2(3, 1, levels);
  // Match numbers start again after every eighth: 8 stays 8, 9 becomes 1 and 24 becomes 8, which
  // packs to 800 + 10 + 8. The rows belong to club 0 and are found for club 3 too.
  EXPECT_EQ(levels.at(8)->getId() * 100 + levels.at(9)->getId() * 10 + levels.at(24)->getId(), 818);

  Dictionary<PveMatchVo> matches;
  PveMatch::getInstance()->getPveMatchByCountry(1, matches);
  EXPECT_TRUE(matches.at(1)->getBoss());
  // The column is not a plain flag: 1 marks a boss, but 2 does not.
  EXPECT_FALSE(matches.at(2)->getBoss());

  Dictionary<SubPosVo> places;
  SubPos::getInstance()->getAllClanSubPos(places);
  // The sort column decides the order, so 13 with sort 1 comes before 12 with sort 2.
  EXPECT_EQ(places.keys(), (Keys{13, 12}));
  EXPECT_EQ(places.at(12)->getStatus(), 1);
  EXPECT_EQ(SubPos::getInstance()->getSubPosByLevel(5), 1);

  MatchesLegendVo stage;
  // Id 2 has no row and is read first, while the object is still new, so the status 0 cannot be
  // left over from id 1.
  MatchesLegendMatch::getInstance()->getMatchesLegendInfoById(2, stage);
  EXPECT_EQ(stage.getStatus(), 0);
  MatchesLegendMatch::getInstance()->getMatchesLegendInfoById(1, stage);
  EXPECT_EQ(stage.getStatus(), 1);
  // Of the range "10-20" the first number is taken, and an empty text gives 0.
  EXPECT_EQ(stage.getPropNum1(), 10);
  EXPECT_EQ(stage.getPropNum2(), 0);

  Dictionary<Box<std::string>> awards;
  // The second reading must replace the first. If it appended, there would be four keys instead of
  // two.
  for (int i = 0; i < 2; ++i) GloryRoadAwardDesc::getInstance()->getGloryRoadAwardAllDesc(1, 0, awards);
  EXPECT_EQ(awards.keys(), (Keys{0, 1}));

  Dictionary<CsEuroCupHistoryCategoryVo> chapters;
  CsEuroCupHistoryCategory::getInstance()->getCsEuroCupHistoryCategoryDic(chapters);
  // Needs the chapters that the line above has filled in. Match 6 belongs to category 2, which has
  // no chapter, and is dropped.
  CsEuroCupHistoryMatch::getInstance()->getCsEuroCupHistoryMatchDic(chapters);
  EXPECT_EQ(chapters.at(1)->matchDic.keys(), Keys{5});

  TextDictionary<GuideGloryGoalVo> goals;
  CommonHallHonorLevel::getInstance()->getAllHonorLevelData(goals);
  // Both rows share the id 3, so the key joins id and level. The reader for a single id numbers
  // its rows from 0 instead.
  EXPECT_EQ(goals.keys(), (Texts{"3_1", "3_2"}));
  Dictionary<GuideGloryGoalVo> goal;
  CommonHallHonorLevel::getInstance()->getAllHonorLevelById(goal, 3);
  EXPECT_EQ(goal.keys(), (Keys{0, 1}));

  auto* bonds = FetterGiftData::getInstance();
  EXPECT_EQ(bonds->getFetterAdd(1), 8);
  EXPECT_EQ(bonds->getFetterAdd(2), 0);
  EXPECT_EQ(bonds->getCurExpByLevel(0), 10);
  PlayerFetterVo bond;
  // Level 1 needs 100 and level 2 needs 200, so 150 reaches level 1, and the variant for the next
  // level gives 2.
  bonds->getCanMaxLevelExpByExp(150, bond);
  EXPECT_EQ(bond.getLevel(), 1);
  bonds->getCanMaxLevelExpByExpNext(150, bond);
  EXPECT_EQ(bond.getLevel(), 2);
  // The object still holds 2 from the call before, so this shows that the level is neither raised
  // nor cleared at the end of the table.
  bonds->getCanMaxLevelExpByExpNext(200, bond);
  EXPECT_EQ(bond.getLevel(), 2) << "no level after the last";
}

TEST(TransferRules, TransferCostsAreReadForTheirRangeOfGrowthTypes) {
  Databases databases(
      "insert into common_player_inherit_consume (id, grow_type_min, grow_type_max, inherit_type, type_num, "
      "percent_type) "
      "values (1, 10, 20, 1024, 1, 2), (2, 20, 30, 16384, 0, 0), (3, 0, 7, 262144, 0, 0), (4, 0, 7, 0, 0, 0);"
      "insert into common_player_inherit_open (type, inherit_type) values (1, 1), (2, 2), (3, 7);"
      "insert into common_legendary_counter_stage (player_id, stage, counter_str, prop_str) values (5, 1, '', '1-2'), "
      "(5, 2, '2-3', ''), (5, 3, '', '3-4');");
  auto* costs = CommonPlayerInheritConsume::getInstance();
  for (const int growType : {9, 10, 19, 20}) {
    CommonPlayerInheritConsume::Costs found;
    costs->getAllPlayerInheritInfo(growType, found);
    // The lower bound belongs to the range and the upper one does not: 10 and 19 find the row from
    // 10 to 20, but 20 does not.
    EXPECT_EQ(found.has("1024-1-2"), growType >= 10 && growType < 20) << growType;
  }
  struct {
    int extra;
    // The keys join grow_type_max and inherit_type. An extra type of 0 means none, so row 4 is not
    // found although its inherit_type is 0.
    Texts keys;
  } const bands[] = {{262144, {"20_1024", "7_262144"}}, {0, {"20_1024"}}};
  for (const auto& [extra, keys] : bands) {
    CommonPlayerInheritConsume::Costs found;
    costs->getAllEquipTransferCost(1024, 8192, extra, found);
    EXPECT_EQ(found.keys(), keys);
  }
  CommonPlayerInheritConsume::Items first, second;
  // Rows with inherit_type 1 go to the first dictionary and those with 2 to the second. The row
  // with 7 goes to neither.
  costs->getTransferOpenItem(first, second);
  EXPECT_EQ(first.keys(), Keys{1});
  EXPECT_EQ(second.keys(), Keys{2});

  auto* breach = CommonBreachInfo::getInstance();
  // Joins the props of stages 1 to 3 with "#". Stage 2 has none and leaves an empty part, hence
  // the two signs in a row.
  EXPECT_EQ(breach->getAllBreachPropByLevel(3, 5), "1-2##3-4");
  EXPECT_EQ(breach->getBreachStrByLevel(2, 5), "2-3");
  // Takes the player before the stage, while the two readers above take the stage first.
  EXPECT_TRUE(breach->getIsMaxBreach(5, 3));
  EXPECT_FALSE(breach->getIsMaxBreach(3, 5));
}

TEST(TacticalCampaign, PlayersAndBuffsOfTheTacticalCampaignAreReadFromTheirTables) {
  Databases databases(
      "insert into common_tactical_match_player_info (player_id, player_type, shemen, vs, base, position, type_str) "
      "values "
      "(5, 1, 10, 20, 77, 4, '1#2'), (6, 2, 1, 2, 66, 8, '2');"
      "insert into common_tactical_match_player_type (id, type, name, buff, skill) values (91, 1, '快', '3-1', 30), "
      "(92, 2, '稳', '4-1', 40);"
      "insert into common_player_data (player_id, name, position) values (5, '前锋', 1), (6, '门将', 8);"
      "insert into cache.common_tactical_match_buff (id, name) values (3, '三'), (4, '四');");
  auto* campaign = TactialAdvanceData::getInstance();

  TactialAdvanceData::Cards pool;
  EXPECT_EQ(campaign->getAllRecruitPlayerData(pool, ""), "5,6");
  // The sum of shemen 10 and vs 20.
  EXPECT_EQ(pool.at(5)->getCommentBase(), 30);
  EXPECT_EQ(pool.at(5)->getZonghe(), 77);
  EXPECT_EQ(pool.at(5)->getHonourBuff(), "3-1");
  // Adds the names from common_player_data. That table gives player 5 the position 1, which must
  // not replace the 4.
  campaign->getMyRecruitPlayerData(pool, "5,6");
  EXPECT_EQ(pool.at(5)->getName(), "前锋");
  EXPECT_EQ(pool.at(5)->getSelfPosition(), 4) << "the place in the campaign stays";

  TactialAdvanceData::Cards team;
  // The player's own type is 1 with skill 30. Type 2 is set here, so the skill must be 40.
  team.need(5).setHonourPlayerType(2);
  EXPECT_EQ(campaign->getAllRecruitPlayerData(team, "5"), "");
  EXPECT_EQ(team.at(5)->getHonourSkill(), 40) << "by the type that the caller chose";
  EXPECT_EQ(team.at(5)->getCommentBase(), 0);
  // A list of ids limits the reading to these players, so player 6 is not added.
  EXPECT_EQ(team.count(), 1);

  Dictionary<TacticalBuffVo> buffs;
  buffs.need(3).setBuffLevel(3);
  campaign->getBuffDataBuyStr("3,4,5", buffs);
  EXPECT_EQ(buffs.keys(), (Keys{3, 4}));
  EXPECT_EQ(buffs.at(3)->getName() + buffs.at(4)->getName(), "三四");
  // Buff 3 keeps the level 3 that it had, and the new buff 4 starts at 1. Buff 5 has no row and
  // gets no entry.
  EXPECT_EQ(buffs.at(3)->getBuffLevel() * 10 + buffs.at(4)->getBuffLevel(), 31);
}

TEST(Qualifying, AQualifyingRelationCountsWithEnoughMatchingPlayers) {
  Databases databases(
      "insert into common_qualifying_relation (id, type, id1, id2, id3, num) values (1, 1, 44, 0, 0, 3), "
      "(2, 9, 101, 102, 999, 2), (3, 3, 30, 0, 0, 1), (4, 4, 30, 0, 0, 1), (5, 7, 8, 0, 0, 1), (6, 1, 55, 0, 0, 2), "
      "(7, 2, 8, 0, 0, 1);");
  user().setServerTime(1560000000);  // 2019
  Dictionary<PlayerInstanceVo> lineup;
  for (int place = 1; place <= 4; ++place) {
    PlayerInstanceVo& player = lineup.need(place);
    player.setPlayerId(100 + place);
    player.setCountry(place < 4 ? 44 : 55);
    // The age field holds a year of birth here: 1989 makes player 104 just 30 in 2019. The 0 of
    // the others makes them far older than 30, so they meet relation 3 but not relation 4.
    player.setAge(place == 4 ? 1989 : 0);
    player.setHeight(180);
  }
  lineup.at(1)->setClub(8);
  lineup.at(1)->setLegend(1);
  // The second round shows that the results do not pile up between calls.
  for (int again = 0; again < 2; ++again) {
    const auto relations = CommonQualifyingData::getInstance()->getRelationDicByPlayers(lineup);
    // Player 101 is a legend of club 8 and meets relation 5, but not relation 7, which names the
    // same number 8. Relation 6 is absent for player 104 below because it needs two players of
    // country 55 and there is one.
    EXPECT_EQ(relations.at(101)->keys(), (Keys{1, 3, 5, 2}));
    EXPECT_EQ(relations.at(103)->keys(), (Keys{1, 3}));
    EXPECT_EQ(relations.at(104)->keys(), (Keys{3, 4})) << "just thirty: neither too old nor too young";
    EXPECT_EQ(relations.at(999)->keys(), Keys{2}) << "named, though not in the lineup";
  }
  // The server time lives in a singleton and would otherwise reach later tests.
  user().purgeSelf();
}

}  // namespace
