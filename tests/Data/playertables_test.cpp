/*
 * Puts a few rows into the game's tables, asks the shared readers for them and compares the
 * results with figures that can be worked out from the inserted rows. The tests that insert rows
 * first build a Databases object and keep it in scope while they call the readers through
 * getInstance. Most readers fill a record or dictionary passed in by the caller, so several tests
 * put something into it beforehand to see whether it is kept, replaced or cleared. One test also
 * changes the shared user, and it has to undo that itself.
 */
#include <gtest/gtest.h>

#include "Data/Club/TeamClub.h"
#include "Data/Growth/CommonSuperTrain.h"
#include "Data/Growth/PlayerDataReform.h"
#include "Data/Growth/PlayerDataReformAdd.h"
#include "Data/Growth/PlayerDataReformSenior.h"
#include "Data/Growth/PlayerGrowBase.h"
#include "Data/Growth/PlayerSublimeData.h"
#include "Data/Items/TeensData.h"
#include "Data/Players/CommonPlayerCollectData.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerDataItem.h"
#include "Data/Players/PlayerSkillProp.h"
#include "Data/Players/PlayerSkin.h"
#include "Data/Players/SelfPlayerRelationAddData.h"
#include "Util/Team/UserData.h"
#include "tests/Data/databases.h"

namespace {

using Keys = std::vector<long long>;
using Texts = std::vector<std::string>;

TEST(PlayerData, TemplatesAreCopiedIntoCardsAndListedAtLevelOne) {
  Databases databases(
      "insert into common_player_data (player_id, name, star, comment_base, produce_status, club, height, shemen, vs, "
      "relation2, equip2, grow_type) values (5, '前锋', 4, 70, 1, 11, 180, 61, 62, 31, 37, 2),"
      "(6, '门将', 3, 90, 1, 12, 190, 0, 0, 0, 0, 3), (7, '隐藏', 5, 99, 0, 12, 0, 0, 0, 0, 0, 3);");
  auto* data = PlayerData::getInstance();

  // The relation put in beforehand shows whether the card was touched: the unknown player 8 leaves
  // it there, while the known player 5 replaces the card's contents and empties the dictionary.
  PlayerInstanceVo card;
  card.relationDic.set(1, make<PlayerRelationVo>());
  data->getPlayerInfoById(8, card);
  EXPECT_EQ(card.relationDic.count(), 1) << "an unknown player changes nothing";
  data->getPlayerInfoById(5, card);
  EXPECT_EQ(card.getName(), "前锋");
  EXPECT_EQ(card.getLevel(), 0);
  EXPECT_EQ(card.getInitStar(), 4);
  EXPECT_EQ(card.getHeight(), 180);
  // Both values are checked in one number, 61 * 100 + 62 = 6162. Had the reader swapped the
  // columns, the sum would be 6261.
  EXPECT_EQ(card.getSheMen() * 100 + card.get1VS1(), 6162);
  EXPECT_TRUE(card.relationDic.empty());

  PlayerData::Cards cards;
  // Players 6 and 5 have bases of 90 and 70, both above the 60 asked for, and come in falling
  // order of base, not of id. Player 7 has the highest base, 99, but a produce_status of 0.
  data->getPlayerListByCommonBase(60, cards);
  EXPECT_EQ(cards.keys(), (Keys{6, 5})) << "the best player comes first; players that cannot be obtained are missing";
  // The list prepares its cards differently from getPlayerInfoById: the same player 5 has level 1
  // and initial star 0 here, but level 0 and star 4 above.
  EXPECT_EQ(cards.at(5)->getLevel(), 1);
  EXPECT_EQ(cards.at(5)->getInitStar(), 0);

  // The 1 shows that ids are appended to what the vector already holds. Columns without a value
  // add nothing, so just relation2 and equip2 follow.
  std::vector<int> relations{1};
  data->getPlayerRelations(5, relations);
  EXPECT_EQ(relations, (std::vector<int>{1, 31, 37}));
  // One index runs through relations and equipment alike: 6 reaches equip2 with its 37, and 7
  // finds no value in this row and gives 0.
  EXPECT_EQ(data->getPlayerRelationIdbyIndex(5, 6), 37);
  EXPECT_EQ(data->getPlayerRelationIdbyIndex(5, 7), 0);

  Dictionary<Box<int>> growTypes;
  // Placed between the brackets of a condition, this text would match every row. The empty result
  // shows that a list holding anything but ids is refused as a whole.
  data->getGrowTypeByIdStr("5) or (1=1", growTypes);
  EXPECT_TRUE(growTypes.empty());
  // Player 7 is found here although the list above leaves it out, so this lookup does not look at
  // produce_status.
  data->getGrowTypeByIdStr("5,7", growTypes);
  EXPECT_EQ(growTypes.keys(), (Keys{5, 7}));
}

TEST(PlayerData, SpecialPlayersBelongToTheUsersClubAndAcademyPlayersReplaceTemplates) {
  Databases databases("insert into common_player_data (player_id, club, club_add) values (10021498, 3, 3), (5, 3, 3);");
  PlayerInstanceVo card;
  // The table holds club 3 for this player, so both icons must come from the user. Two different
  // ones show that the club is taken anew at each call and not remembered from the first.
  for (const int club : {20888, 7}) {
    user().teamInfo.setIcon(club);
    PlayerData::getInstance()->getPlayerInfoById(10021498, card);
    EXPECT_EQ(card.getClub(), club);
    EXPECT_EQ(card.getClubAdd(), club);
  }
  // The same card is used again with the icon still at 7. An ordinary player gets the stored 3
  // back, so nothing of the special player's club is left behind.
  PlayerData::getInstance()->getPlayerInfoById(5, card);
  EXPECT_EQ(card.getClub(), 3);
  // The table row for player 5 has no star, so the 6 can only come from the user's academy entry.
  // getOriginalStar has to give that entry the same precedence.
  user().teensPlayerDic.need(5).setInitStar(6);
  PlayerData::getInstance()->getPlayerInfoById(5, card);
  EXPECT_EQ(card.getInitStar(), 6);
  EXPECT_EQ(PlayerData::getInstance()->getOriginalStar(5), 6);
  // The user outlives this test. An academy entry or icon left behind would change the cards that
  // later tests read.
  user().purgeSelf();
  user().teamInfo.setIcon(0);
}

TEST(PlayerData, TemplatesAreReadAgainFromNewDatabases) {
  PlayerInstanceVo card;
  for (const std::string name : {"旧名", "新名"}) {
    // The object lives for one pass of the loop, so the second pass opens new databases with the
    // same id 5 under another name. A template remembered from the first pass would show up as the
    // old name.
    Databases databases("insert into common_player_data (player_id, name) values (5, '" + name + "');");
    PlayerData::getInstance()->getPlayerInfoById(5, card);
    EXPECT_EQ(card.getName(), name);
  }
}

TEST(PlayerTables, PlayerTablesAreReadWithTheirSpecialCases) {
  Databases databases(
      "insert into common_player_data_item (id, item_name, parent_id) values (1, 'a', 9), (2, 'b', 9), (4, 'd', 9);"
      "insert into common_player_grow_base (type, star, gradation, grow_value) values (3, 5, 0, 10), (3, 5, 0, 11);"
      "insert into common_honor_player_gradation (gradation) values (1000), (999), (2003);"
      "insert into common_player_skin (id, icon, type, add_value1, add_value2) values (1, 5, 3, 70, 80), (2, 5, 1, 7, "
      "8);"
      "insert into common_player_skill_prop (level, prop1, prop2) values (1, 10, 1), (2, 20, 2), (3, 40, 4);"
      "insert into common_player_relation_add (relation_id, player_id1, player_id2, player_id3, player_id4, club) "
      "values "
      "(1, 101, 102, 103, 0, 7), (2, 1, 2, 3, 4, 7), (3, 1, 2, 0, 0, 0);");

  std::vector<PlayerDataItemVo> items;
  PlayerDataItem::getInstance()->getDataListByParentId(9, items);
  // Ids 1, 2 and 4 share the parent, but 3 is missing. The fourth row is therefore not reached and
  // two items remain.
  EXPECT_EQ(items.size(), 2u) << "the list ends at the first gap";

  TextDictionary<PlayerGrowBaseVo> bases;
  PlayerGrowBase::getInstance()->getAllPlayerGrowBase(bases);
  // Both rows have type 3, star 5 and gradation 0 and so share the key "3-5-0". The later row
  // replaces the earlier one, which leaves 11.
  ASSERT_EQ(bases.keys(), Texts{"3-5-0"});
  EXPECT_EQ(bases.at("3-5-0")->getValue(), 11);
  TextDictionary<HorAdvancedVo> gradations;
  PlayerGrowBase::getInstance()->getAllHonourPlayerAdvanced(gradations);
  // A gradation is split into thousands and remainder: 1000 becomes "1-0", 999 becomes "0-999" and
  // 2003 becomes "2-3". The keys keep the order of the rows.
  EXPECT_EQ(gradations.keys(), (Texts{"1-0", "0-999", "2-3"}));

  PlayerSkin::Skins skins;
  // An entry that belongs to no skin of the player. It has to be gone after the call, since the
  // reader clears the dictionary before filling it.
  skins.set(99, make<PlayerSkinVo>());
  PlayerSkin::getInstance()->getPlayerSkinByPlayerId(5, skins);
  ASSERT_TRUE(skins.has(3) && skins.has(1) && !skins.has(99));
  // Skins are keyed by type, not by id. The values of type 3 are converted on reading, as 70 and
  // 80 unchanged would give 70 * 10 + 80 = 780, whereas the skin of type 1 keeps its stored 7.
  EXPECT_EQ(skins.at(3)->getAddValue1() * 10 + skins.at(3)->getAddValue2(), 52);
  EXPECT_EQ(skins.at(1)->getAddValue1(), 7);

  int prop1 = -1, prop2 = -1;
  PlayerSkillProp::getInstance()->getTotlePropNumByLevel(2, prop1, prop2);
  // The levels up to the one asked for are added: 10 + 20 = 30 and 1 + 2 = 3, which makes 30 * 10
  // + 3 = 303. Level 3 stays out.
  EXPECT_EQ(prop1 * 10 + prop2, 303);
  // Level 0 has nothing to add, but the result is still written, so the 30 from the call before
  // does not survive.
  PlayerSkillProp::getInstance()->getTotlePropNumByLevel(0, prop1, prop2);
  EXPECT_EQ(prop1, 0);

  SelfPlayerRelationAddData::Groups groups;
  SelfPlayerRelationAddData::getInstance()->getAllSelfPlayerRelationAddDataDic(groups);
  // The sum is 101 + 102 + 103 = 306. The fourth id is 0, an empty place, and does not count
  // towards the number of players.
  EXPECT_EQ(groups.at(1)->getPlayerIdSum(), 306);
  EXPECT_EQ(groups.at(1)->getNum(), 3);
  Dictionary<SelfPlayerRelationAddData::Groups> clubs;
  SelfPlayerRelationAddData::getInstance()->getShowSelfPlayerRelationAddDataDic(clubs);
  // Relation 3 has club 0 and therefore appears in no club's group.
  ASSERT_EQ(clubs.keys(), Keys{7});
  // Within a club the entries are not keyed by relation id: relation 1 with its three players is
  // found at 2, and relation 2 with its four at 4.
  EXPECT_EQ(clubs.at(7)->at(2)->getRelationId(), 1);
  EXPECT_EQ(clubs.at(7)->at(4)->getRelationId(), 2);

  // Neither id comes from the statements above, which insert no team at all.
  Dictionary<PlayerClubVo> teams;
  TeamClub::getInstance()->getAllTeamName(teams);
  EXPECT_EQ(teams.keys(), (Keys{20888, 21000}));
}

TEST(RemouldRules, RemouldStepsOptionsAndCostsAreReadFromTheTables) {
  Databases databases(
      "insert into common_player_data_reform_two (player_id, id, type) values (5, 1, 4), (5, 2, 4), (5, 3, 4), (5, 4, "
      "1);"
      "insert into common_player_data_reform (player_id, position, reform_id) values (5, 1, 3), (5, 2, 3), (5, 3, 9);"
      "insert into common_player_data_reform_add (id, name, max_level) values (3, '三', 10), (9, '九', 20);"
      "insert into common_skill_data (id, name) values (20, '射门'), (10, '传球');"
      "insert into common_player_data_reform_senior_add (type, position, prop_redue) values (2, 6, '901-5#902-3#'), "
      "(2, 7, '901-5'), (2, 8, '901#902-3');");
  auto* reform = PlayerDataReform::getInstance();

  Dictionary<PlayerNewReformVo> options;
  reform->getPlayerNewReformDataByPlayerId(5, options);
  // Three rows share type 4, but they end up under two keys, 4 and 9001. The last of them, id 3,
  // is the one found at 9001.
  EXPECT_EQ(options.keys(), (Keys{4, 9001, 1}));
  EXPECT_EQ(options.at(9001)->getId(), 3);

  Dictionary<PlayerReformAddVo> steps;
  // This takes two calls in this order: the first creates the steps by position with their reform
  // ids, the second looks those ids up and adds the names to the same dictionary.
  reform->getPlayerReformDataByPlayerId(5, steps);
  PlayerDataReformAdd::getInstance()->getPlayerReformAddDataDic("(3,9)", steps);
  // Positions 1 and 2 both refer to id 3, yet its name appears once in the joined text. A row of
  // the add table names one step, and the other keeps an empty name.
  EXPECT_EQ(steps.at(1)->getName() + steps.at(2)->getName() + steps.at(3)->getName(), "三九");

  for (const int kind : {2, 5, 6, 10}) {
    Dictionary<ReformItemVo> names;
    reform->getReformItemName("10,20,30", kind, names);
    // Kind 2 alone of these four reads skill names. They are numbered from 1 and not keyed by
    // skill id, and 30, which has no row, takes up no number.
    EXPECT_EQ(names.keys(), kind == 2 ? (Keys{1, 2}) : Keys{}) << kind;
  }

  Dictionary<PlayerReformAddVo> senior;
  PlayerDataReformSenior::getInstance()->getReformSeniorDataByType(2, senior);
  // The stored text is split at # into parts and at - into id and number. '901-5#902-3#' gives
  // both pairs, its last # doing no harm. '901-5' has a single part and gives nothing, not even
  // 901. In '901#902-3' the first part lacks a number and stays 0, while the second is still read.
  struct {
    int position, type, id1, num1, id2, num2;
  } const costs[] = {{6, 1, 901, 5, 902, 3}, {7, 2, 0, 0, 0, 0}, {8, 2, 0, 0, 902, 3}};
  for (const auto& cost : costs) {
    const PlayerReformAddVo& step = *senior.at(cost.position);
    EXPECT_EQ(step.getType(), cost.type) << cost.position;
    EXPECT_EQ(step.getPropId1(), cost.id1) << cost.position;
    EXPECT_EQ(step.getPropNum1(), cost.num1) << cost.position;
    EXPECT_EQ(step.getPropId2(), cost.id2) << cost.position;
    EXPECT_EQ(step.getPropNum2(), cost.num2) << cost.position;
  }
}

TEST(SuperTrain, SuperTrainingAddsTheBonusesOfTheCardsLevels) {
  Databases databases(
      "insert into common_super_train (type, level, add_one_value, add_two_value) values (1, 3, 10, 150), (3, 2, 20, "
      "7);"
      "insert into common_player_rise (id, level, add_value) values (8, 1, 5);");
  auto* train = CommonSuperTrain::getInstance();
  PlayerInstanceVo card;
  card.setDAtkLevel(3);
  card.setDGkLevel(2);
  int flat = 1, rate = 1;
  train->getPlayerAllValueAdd(flat, rate, card);
  // The first value counts once for each level, 10 * 3 + 20 * 2 = 70, while the second is added
  // once for each training, 150 + 7 = 157. Both are added to what the variables held, here 1.
  EXPECT_EQ(flat, 1 + 10 * 3 + 20 * 2);
  EXPECT_EQ(rate, 1 + 157);
  // Mode 1 gives the first value as it stands, mode 2 the second divided by 100, so 150 becomes
  // 1.5, and mode 3 gives 0. Attribute 5 takes its bonus from type 1 and attribute 15 from type 3;
  // 8 and 11 get nothing on this card.
  struct {
    int mode, attribute;
    double add;
  } const cases[] = {{1, 5, 10}, {2, 5, 1.5}, {1, 11, 0}, {1, 8, 0}, {1, 15, 20}, {3, 5, 0}};
  for (const auto& c : cases) EXPECT_EQ(train->getPlayerAdd(c.mode, c.attribute, card), c.add) << c.attribute;

  PlayerSuperTrainVo training;
  // The id marks the record: level 0 returns without touching it, while level 99, which has no
  // row, resets it to 0.
  training.setId(4);
  train->getCommonSuperTrain(1, 0, training);
  EXPECT_EQ(training.getId(), 4) << "level 0 changes nothing";
  train->getCommonSuperTrain(1, 99, training);
  EXPECT_EQ(training.getId(), 0);

  PlayerSublimeVo sublimation;
  // The 1 is a level, as the row's id is 8. The second call finds no row for level 0 and has to
  // overwrite the 5 left by the first.
  PlayerSublimeData::getInstance()->getPlayerSublimeData(1, sublimation);
  EXPECT_EQ(sublimation.getAdd_Value(), 5);
  PlayerSublimeData::getInstance()->getPlayerSublimeData(0, sublimation);
  EXPECT_EQ(sublimation.getAdd_Value(), 0);
}

TEST(Collection, CollectionBonusesOfAllStarsAddUp) {
  Databases databases(
      "insert into common_player_collect_add (player_id, star, collect_num, add_value, cost) values (10021280, 1, 1, "
      "1, 3), "
      "(10021498, 1, 10, 1, 5), (10021280, 2, 20, 2, 0), (10021498, 4, 40, 4, 0), (77, 1, 0, 0, 9);"
      "insert into common_player_collect_level (level, require) values (1, 50), (2, 90);");
  auto* collection = CommonPlayerCollectData::getInstance();
  // The reader keeps this cost between calls. It starts with the 5 of player 10021498 and becomes
  // 9 once player 77 has been asked for at the end of the test.
  EXPECT_EQ(collection->getComStar1Cost(), 5);
  // A total covers the stars up to the one asked for. Type 1 adds collect_num, for star 4 10 + 20
  // + 40 = 70, and type 2 adds add_value, 1 + 2 + 4 = 7. Of the two common rows for star 1 just
  // the 10 counts, or the first total would be 11. Star 3 has no row and gives 0 instead of the 30
  // reached before it.
  struct {
    int type, star, total;
  } const cases[] = {{1, 1, 10}, {1, 2, 30}, {1, 3, 0}, {1, 4, 70}, {2, 4, 7}, {1, 0, 0}, {1, 10, 0}, {3, 4, 0}};
  for (const auto& c : cases) EXPECT_EQ(collection->getTotleValueByType(c.type, c.star), c.total) << c.star;
  // A level is reached at its required number and not before: 49 is one short of level 1, and 89
  // one short of level 2.
  EXPECT_EQ(collection->getMaxColLevel(49), 0);
  EXPECT_EQ(collection->getMaxColLevel(89), 1);

  CommonPlayerCollectData::Stars players;
  // Player 77 gets the total for star 4, the 7 from above, as the player's own row adds 0. Player
  // 10021280 is in the list of ids but not in the dictionary, and no entry is created for it.
  players.need(77).setStar(4);
  collection->getAllPlayerAddTypeAndValue("77,10021280", players);
  EXPECT_EQ(players.at(77)->getAddValue(), 7);
  EXPECT_EQ(players.count(), 1);
  collection->getPlayerCollAddInfoById(77, players);
  EXPECT_EQ(collection->getComStar1Cost(), 9);
}

TEST(Academy, GoalkeepersOfTheAcademyNeedLess) {
  Databases databases(
      "insert into common_academy_reassessment (id, assessment_id, pre_id, position, level, need_count, need_value, "
      "need_base) values (1, 3, 2, 0, 1, 1000, 200, 50);"
      "insert into common_academy_reassessment_reset (id, min_id, max_id, position) values (1, 3, 6, 0);");
  // Mode 0 looks the id up as pre_id and mode 1 as assessment_id, so id 3 finds nothing in mode 0.
  // Position 8 needs a tenth less, 900 for 1000 and 180 for 200, but its base rises from 50 to
  // 126. Position 4 gets the stored numbers.
  struct {
    int position, id, mode, count, value, base;
  } const cases[] = {{8, 2, 0, 900, 180, 126}, {8, 3, 1, 900, 180, 126}, {4, 3, 1, 1000, 200, 50}, {4, 3, 0, 0, 0, 0}};
  for (const auto& c : cases) {
    TeensPlayerAssessVo assessment;
    TeensData::getInstance()->getPlayrAssesssData(c.position, c.id, 5, c.mode, assessment);
    EXPECT_EQ(assessment.getNeedCount(), c.count) << c.position;
    EXPECT_EQ(assessment.getNeedValue(), c.value) << c.position;
    EXPECT_EQ(assessment.getNeedBase(), c.base) << c.position;
  }
  for (const int id : {2, 3, 5, 6}) {
    TeensData::Assessments resets;
    TeensData::getInstance()->getPlayrResetAssesssData(id, 4, resets);
    // The range includes min_id and excludes max_id: 3 and 5 lie within 3 to 6, while 2 and 6 do
    // not. The comparison yields 1 or 0, which is the expected count.
    EXPECT_EQ(resets.count(), id >= 3 && id < 6) << id;
  }
}

}  // namespace
