/*
 * Checks how a card's training changes its growth, skill, position and relations, and how honour
 * values and sorting scores are worked out. Most tests load table rows into a Club, make a card,
 * set its levels and let PlayerUtil rebuild the card. Remould takes two calls: the first fills a
 * dictionary of steps from the tables and the card, the second applies the completed steps to the
 * card. Relations are compared as one line of text.
 */
#include "Data/Players/PlayerSkin.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Team/NationUserData.h"
#include "tests/Util/club.h"

// Remould, senior remould, breakthrough, relations and honour growth of a card.

namespace {

PlayerUtil& players() { return *PlayerUtil::getInstance(); }

// A forward with one relation to players and two to equipment.
constexpr const char* kPlayer = R"(
insert into common_player_data (player_id, name, grow_type, player_type, position, skill1, relation1, equip1, equip2) values
  (5, '前锋', 10, 2, 1, 8, 31, 41, 42), (6, '搭档', 10, 2, 1, 8, 0, 0, 0), (7, '孤胆', 10, 2, 1, 8, 0, 0, 0);
insert into common_player_relation (relation_id, name, type, relation1_id, add_type1, add_value1) values
  (31, '双子星', 1, 6, 5, 3), (41, '战靴', 2, 901, 6, 4), (42, '球衣', 2, 902, 7, 5);
insert into common_equipment_info (id, name, relation_id) values (1, '金靴', 903), (2, '银靴', 904);
insert into common_player_data_item (id, item_name) values (5, '射门'), (6, '盘带'), (7, '传球'), (8, '解围');
)";

PlayerInstanceVo cardOf(int playerId) {
  PlayerInstanceVo card;
  // Player 5 becomes card 75, the key under which the tests store his choices. The card is not in
  // the club's dictionary, so methods that look a card up by its id do not find it yet.
  card.setId(70 + playerId);
  card.setPlayerId(playerId);
  players().getPlayerInitData(card, false);
  return card;
}

std::string say(const PlayerRelationVo& relation) {
  return relation.getName() + " " + std::to_string(relation.getRelation1Id()) + " " + relation.getAddType1Name() + "+" +
         std::to_string(relation.getAddValue1());
}

std::string relations(const PlayerInstanceVo& card) {
  std::string all;
  for (auto [id, relation] : card.relationDic) all += (all.empty() ? "" : ", ") + say(relation);
  return all;
}

TEST(PlayerRelations, RelationsAreBuiltFromTheTableAndTheCardsTraining) {
  Club club(
      kPlayer +
      std::string(
          "insert into common_legendary_counter_stage (stage, player_id, counter_str) values (1, 5, '4-904#7-50');"));
  PlayerInstanceVo card = cardOf(5);
  players().getPlayerRelation(5, card);
  EXPECT_EQ(relations(card), "双子星 6 射门+3, 战靴 901 盘带+4, 球衣 902 传球+5");
  EXPECT_EQ(card.relationDic.at(31)->getRelation1Name(), "搭档");

  // Breach level 1 brings in the row of stage 1: 4-904 gives the first equipment relation the
  // partner 904, and 7-50 sets the second one's value to 50. The level goes back to 0 so that the
  // next checks start from the table.
  card.setBreachLevel(1);
  players().getPlayerRelation(5, card);
  EXPECT_EQ(relations(card), "双子星 6 射门+3, 银靴 904 盘带+4, 球衣 902 传球+50");
  card.setBreachLevel(0);

  auto& choices = club.data.playerReformAddDic.need(75);
  const auto choose = [&](int type, int relation, int value2, int value3) {
    // The key joins the kind of choice and the relation. Kind 3 names another partner in value 2;
    // kind 4 names an attribute in value 2 and its amount in value 3, so 8 and 20 turn relation 41
    // into 解围+20.
    put(choices, pairKey(type, relation), [&](ReformUserVo& choice) {
      choice.setAddValue2(value2);
      choice.setAddValue3(value3);
    });
  };
  choose(3, 41, 904, 0);  // only the second relation can get another partner
  choose(4, 41, 8, 20);
  choose(3, 42, 903, 0);
  players().getPlayerRelation(5, card);
  EXPECT_EQ(relations(card), "双子星 6 射门+3, 战靴 901 解围+20, 金靴 903 传球+5");

  card.setHonourStaus(1);
  card.setHonorId(3);
  put(club.data.honourRecordDic, 3, [](HonourPlayerVo& honour) {
    honour.setEquip1(903);
    honour.setEquipAttr1(5);
    honour.setEquipVal1(9);
  });
  // Without the choices, only the honour record can still change the relations. It names one piece
  // of equipment so far, and both relations stay as they are until it names a second.
  choices.clear();
  players().getPlayerRelation(5, card);
  EXPECT_EQ(relations(card), "双子星 6 射门+3, 战靴 901 盘带+4, 球衣 902 传球+5") << "both or none";
  club.data.honourRecordDic.at(3)->setEquip2(904);
  players().getPlayerRelation(5, card);
  EXPECT_EQ(relations(card), "双子星 6 射门+3, 金靴 903 射门+9, 银靴 904 +0");

  // The academy player is found under player id 5, not under academy id 1 or card id 75. His
  // relations replace all three from the table, as copies.
  auto academy = make<PlayerInstanceVo>();
  academy->relationDic.set(1, make<PlayerRelationVo>());
  club.data.teensPlayerDic.set(5, academy);
  card.setAcademyId(1);
  card.setHonourStaus(0);
  players().getPlayerRelation(5, card);
  ASSERT_EQ(card.relationDic.count(), 1);
  EXPECT_NE(card.relationDic.first(), academy->relationDic.first()) << "a change of the one must not reach the other";
}

TEST(PlayerRelations, ARelationIsActiveWhileAllPartnersAreThere) {
  Club club;
  club.add(1, 10, 2);
  club.add(2, 11, 14);
  club.add(3, 12, 0);
  put(club.data.equipmentDic, 1, [](EquipmentInstanceVo& piece) {
    piece.setPid(1);
    piece.setRelationId(90);
  });
  struct Case {
    long long card;
    int type, first, second;
    bool holds;
  };
  // Card 2 sits on the bench and still counts as a partner, card 3 at position 0 does not.
  // Equipment must be worn by the asking card itself, so piece 90 of card 1 does not help card 2.
  // A relation without partners holds, but one of type 3 does not.
  const Case cases[] = {{1, 1, 10, 11, true}, {1, 1, 10, 12, false}, {1, 1, 0, 0, true}, {1, 2, 90, 0, true},
                        {2, 2, 90, 0, false}, {1, 2, 90, 91, false}, {1, 2, 0, 0, true}, {1, 3, 0, 0, false}};
  for (const Case& c : cases) {
    PlayerRelationVo relation;
    relation.setType(c.type);
    relation.setRelation1Id(c.first);
    // The second partner goes into the fourth place, so the empty places between must be skipped
    // and not end the search.
    relation.setRelation4Id(c.second);
    EXPECT_EQ(players().isRelationEnabled(c.card, relation), c.holds) << c.type << " " << c.first << " " << c.second;
  }
  PlayerRelationVo relation;
  relation.setType(1);
  relation.setRelation1Id(10);
  // Now two cards of player 10 play for one named partner. The number found must equal the number
  // named, so an extra card breaks the relation as a missing one does.
  club.add(4, 10, 5);
  EXPECT_FALSE(players().isRelationEnabled(1, relation)) << "two for one do not match either";
  club.data.playerDic.at(4)->setHonourStaus(1);
  EXPECT_TRUE(players().isRelationEnabled(1, relation)) << "honour players do not count as partners";
}

TEST(PlayerRelations, RelationsCountWithTheEquipmentWornInEachCompetition) {
  Club club;
  EuroCupData& cup = *EuroCupData::getInstance();
  NationUserData& nation = *NationUserData::getInstance();
  PlayerInstanceVo& player = put(cup.playerDic, 7, [](PlayerInstanceVo& one) {
    one.setId(7);
    one.setPosition(3);
    one.setPosition2(3);
  });
  PlayerRelationVo& relation = player.relationDic.need(1);
  relation.setType(2);
  relation.setRelation1Id(90);
  relation.setAddType1(5);
  relation.setAddValue1(4);
  const auto counted = [&] {
    return std::pair(cup.relationPercents(player).of(5), nation.relationPercents(player).of(5));
  };
  // Each squad has its own equipment dictionary, and the wearer stands in another field: mPid2 for
  // the cup, mPid for the nation. The pointer to member lets one helper fill both. Until the
  // nation has its piece, the same player earns 4 in the cup and 0 there.
  const auto wear = [](SquadData& squad, long long EquipmentInstanceVo::*wearer) {
    put(squad.equipmentDic, 1, [&](EquipmentInstanceVo& piece) {
      piece.*wearer = 7;
      piece.setRelationId(90);
    });
  };
  wear(cup, &EquipmentInstanceVo::mPid2);
  EXPECT_EQ(counted(), std::pair(4.0, 0.0));
  wear(nation, &EquipmentInstanceVo::mPid);
  EXPECT_EQ(counted(), std::pair(4.0, 4.0));
  relation.setType(1);
  EXPECT_EQ(counted(), std::pair(0.0, 0.0)) << "no player has partners in this competition";
}

TEST(PlayerBreakthrough, ABreakthroughChangesTheValuesThatItsTextNames) {
  Club club(kPlayer +
            std::string(
                "insert into common_legendary_counter_stage (stage, player_id, counter_str) values (1, 7, '4-903');"));
  struct Case {
    const char* text;
    int growType, skill, position, type;
    const char* relations;
  };
  // Each entry is a code and a value: 2 growth, 3 skill, 8 position, 9 player type. Codes 4, 5 and
  // 10 set partner, amount and attribute of the first equipment relation, 6, 7 and 11 those of the
  // second. Entries such as 4-7-1 and x change nothing. Relations are built only if the text
  // changes one, hence the empty results.
  const Case cases[] = {{"2-5#8-3", 5, 8, 3, 2, ""},
                        {"3-77#9-6#12-1#4-7-1#x", 10, 77, 1, 6, ""},
                        {"4-903#5-11#10-8", 10, 8, 1, 2, "双子星 6 射门+3, 金靴 903 解围+11, 球衣 902 传球+5"},
                        {"6-904#7-12#11-5", 10, 8, 1, 2, "双子星 6 射门+3, 战靴 901 盘带+4, 银靴 904 射门+12"},
                        {"", 10, 8, 1, 2, ""}};
  for (const Case& c : cases) {
    PlayerInstanceVo card = cardOf(5);
    players().updateBreachPlayerData(c.text, card);
    EXPECT_EQ(std::tuple(card.getGrowType(), card.getSkillId1(), card.getSelfPosition(), card.getPlayerType()),
              std::tuple(c.growType, c.skill, c.position, c.type))
        << c.text;
    EXPECT_EQ(relations(card), c.relations);
  }
  PlayerInstanceVo card = cardOf(7);
  // At breach level 1 the stage row of player 7 asks for the same change of a relation that he
  // does not have, so building his relations must come to an end without it.
  card.setBreachLevel(1);
  players().updateBreachPlayerData("4-903", card);
  EXPECT_TRUE(card.relationDic.empty())
      << "a player without relations has nothing to change, and does not try for ever";
  // This method takes only the position from the text: growth stays 10, so 10 x 10 + 3 = 103.
  players().updateBreachPlayerPosData("2-5#8-3", card);
  EXPECT_EQ(card.getGrowType() * 10 + card.getSelfPosition(), 103);
}

// Ten steps of remould: 1 to 6 have three levels each and open in turn, 7 to 10 open after the first.
std::string remould(const char* changes) {
  std::string rows = kPlayer;
  // A step's reform id equals its position, so the bonus row with the same id belongs to it.
  for (int position = 1; position <= 10; ++position)
    rows += formatted(
        "insert into common_player_data_reform (player_id, position, reform_id, pre_id, prop_id1, prop_num1, prop_id2) "
        "values (5, %d, %d, %d, 1031, 1, 9);",
        position, position,
        position == 1  ? 0
        : position > 6 ? 1
                       : position - 1);
  // The text of changes continues the list of values, so it must be empty or start with a comma;
  // the semicolon is added here.
  return rows +
         "insert into common_player_data_reform_add (id, type, min_type, add_value1, add_value2, desc, max_level) "
         "values (1, 1, 0, 0, 0, '', 3), (2, 1, 0, 0, 0, '', 3), (3, 1, 0, 0, 0, '', 3), (4, 1, 0, 0, 0, '', 3), "
         "(5, 1, 0, 0, 0, '', 3), (6, 1, 0, 0, 0, '', 3)" +
         std::string(changes) + ";";
}

TEST(PlayerRemould, RemouldStepsOpenOneAfterTheOther) {
  Club club(remould(", (7, 2, 1, 6, 0, '', 2), (8, 2, 6, 300, 0, '', 1)"));
  PlayerInstanceVo card = cardOf(5);
  card.setReformLevel7(1);
  const auto look = [&](bool skins) {
    PlayerUtil::Steps steps;
    players().getPlayerRemouldDic(card, steps, skins);
    std::string all;
    for (int position = 1; position <= 8; ++position)
      all += std::to_string(steps.at(position)->getCurLevel()) + (steps.at(position)->getOpenStatus() ? "+" : "-");
    return all;
  };
  // Step 7 is stored with level 1 but shows 0 while the first step is incomplete.
  EXPECT_EQ(look(true), "0+0-0-0-0-0-0-0-");
  card.setReformLevel(1);
  card.setReformCount(2);
  EXPECT_EQ(look(true), "2+0-0-0-0-0-0-0-") << "the first is not complete yet";
  // The reform level is the step in progress and the count its level: 3 and 2 mean that steps 1
  // and 2 are full at 3, and step 3 stands at 2.
  card.setReformLevel(3);
  EXPECT_EQ(look(true), "3+3+2+0-0-0-1+0+");
  // Step 8 asks for skin 300. Its record raises the step to 1, but only when skins are to be
  // looked at.
  club.data.playerSkinDic.need(300);
  EXPECT_EQ(look(true), "3+3+2+0-0-0-1+1+");
  EXPECT_EQ(look(false), "3+3+2+0-0-0-1+0+");

  // Two steps of three, two of the third, one beside: 9; a third of it rounded down comes back.
  IntDictionary refund;
  players().getPlayerTotalRemouldProp(card, refund);
  EXPECT_EQ(refund.at(1031)->value, 2);
  EXPECT_EQ(refund.at(1045)->value, 0);
  EXPECT_EQ(refund.count(), 4);
  EXPECT_TRUE(players().isRemouldPlayer(5));
  EXPECT_FALSE(players().isRemouldPlayer(6));
}

TEST(PlayerRemould, RemouldStepsThatShareABonusAreAllRefunded) {
  Club club(remould("") + "update common_player_data_reform set reform_id = 1, prop_num1 = 10;");
  PlayerInstanceVo card = cardOf(5);
  // Level 4 with count 1 is 3 x 3 + 1 = 10 levels at 10 each, so 100 were spent and 30 come back.
  // All steps share bonus 1 here, so levels must be summed by step: counting the bonus once would
  // lose most of them.
  card.setReformLevel(4);
  card.setReformCount(1);
  IntDictionary refund;
  players().getPlayerTotalRemouldProp(card, refund);
  EXPECT_EQ(refund.at(1031)->value, 30);
}

TEST(PlayerRemould, ARemouldStepFindsItsBonusBehindAGapAndIfTwoStepsShareIt) {
  Club club(remould(", (8, 2, 6, 300, 0, '', 1), (10, 2, 7, 42, 8, '解围', 2)") +
            "delete from common_player_data_reform where position = 9;"
            "update common_player_data_reform set reform_id = 8 where position = 7;");
  PlayerUtil::Steps steps;
  // Steps 7 and 8 both point to bonus 8 with its maximum of 1. Step 10 must still get its own
  // maximum of 2, although position 9 has no row.
  players().getPlayerRemouldDic(cardOf(5), steps, false);
  EXPECT_EQ(steps.at(7)->getMaxLevel(), 1);
  EXPECT_EQ(steps.at(8)->getMaxLevel(), 1);
  EXPECT_EQ(steps.at(10)->getMaxLevel(), 2);
}

TEST(PlayerRemould, CompletedRemouldStepsChangeTheCard) {
  Club club(
      remould(", (7, 2, 1, 6, 0, '', 1), (8, 2, 2, 10, 0, '', 1), (9, 2, 4, 41, 903, '新靴', 1), "
              "(10, 2, 7, 42, 8, '解围', 1)"));
  PlayerInstanceVo card = cardOf(5);
  // Five steps are full and the sixth is not begun, so growth 10 and position 1 stay as in the
  // table.
  card.setReformLevel(5);
  card.setReformCount(3);
  const auto apply = [&] {
    PlayerUtil::Steps steps;
    players().getPlayerRemouldDic(card, steps, true);
    players().updatePlayerDataAfterRemould(card, steps);
  };
  apply();
  EXPECT_EQ(card.getGrowType() * 10 + card.getSelfPosition(), 101);
  card.setReformLevel(6);
  card.setReformLevel7(1);
  card.setReformLevel8(1);
  card.setReformLevel9(1);
  card.setReformLevel10(1);
  apply();
  EXPECT_EQ(card.getGrowType(), 13);
  EXPECT_EQ(card.getSelfPosition(), 6);
  // The 10 of bonus 8 goes to both equipment relations, 4 + 10 and 5 + 10, and not to the relation
  // with a player. Bonus 9 replaces the partner of relation 41, bonus 10 the attribute of relation
  // 42.
  EXPECT_EQ(relations(card), "双子星 6 射门+3, 新靴 903 盘带+14, 球衣 902 解围+15");
  // The club gets a copy, because the check looks the card up by its id; later changes must go to
  // that copy.
  club.data.playerDic.set(75, make<PlayerInstanceVo>(card));
  EXPECT_TRUE(players().isPlayerRemouldEnd(75));
  club.data.playerDic.at(75)->setReformLevel10(0);
  EXPECT_FALSE(players().isPlayerRemouldEnd(75));
}

TEST(PlayerSenior, TheTextOfTheSeniorRemouldCanBeReadAndChanged) {
  const std::string text = "1-2-3#4-5-6#7-8-9#0-0-0#0-0-0#0-0-0";
  // A group of three digits with its separator takes six characters, so group 5 starts at 30. A
  // group that does not exist gives 0.
  const std::pair<int, int> offsets[] = {{0, 0}, {1, 6}, {2, 12}, {5, 30}, {6, 0}};
  for (const auto& [group, offset] : offsets)
    EXPECT_EQ(PlayerUtil::getSeniorSubStrFromIdx(group, "x", text), offset) << group;
  IntDictionary progress;
  PlayerUtil::getSeniorRemouldLevelAndCount(text, progress);
  EXPECT_EQ(progress.at(0)->value * 10 + progress.at(1)->value, 12);
  for (const char* none :
       {"", "0-0-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0", "1-2-3#0-0-0", "1-2#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0"}) {
    // The dictionary still holds the result before, so a text that is empty, all zeros, too short
    // or badly formed must clear it.
    PlayerUtil::getSeniorRemouldLevelAndCount(none, progress);
    EXPECT_TRUE(progress.empty()) << none;
  }
  PlayerInstanceVo card;
  card.setReformSenior(text);
  // The numbers are offset and length. The length of -31 replaces what is left after offset 30,
  // here the last group, and offset 99 lies beyond the 35 characters and changes nothing.
  PlayerUtil::setSeniorRemouldData(card, "0-5-0", 6, 5);
  PlayerUtil::setSeniorRemouldData(card, "0-9-0", 30, -31);
  PlayerUtil::setSeniorRemouldData(card, "0-9-0", 99, 5);
  EXPECT_EQ(card.getReformSenior(), "1-2-3#0-5-0#7-8-9#0-0-0#0-0-0#0-9-0");
}

TEST(PlayerSenior, CompletedSeniorRemouldStepsGiveTheChosenBonuses) {
  std::string rows =
      std::string(kPlayer) + "insert into common_player_data_reform_senior (player_id, reform_type) values (5, 4);";
  const std::pair<int, int> steps[] = {{7, 10}, {8, 20}, {9, 30}, {10, 40}, {11, 50}, {12, 60}};
  for (int position = 1; position <= 6; ++position)
    rows += formatted(
        "insert into common_player_data_reform_senior_add (type, position, pre_id, max_level) values (4, %d, %d, 2);",
        position, position - 1);
  for (const auto& [position, kind] : steps)
    rows += formatted(
        "insert into common_player_data_reform_senior_add (type, position, pre_id, min_type, add_value1, "
        "max_level) values (4, %d, 1, %d, 30, 1);",
        position, kind);
  Club club(rows);
  PlayerInstanceVo card = cardOf(5);
  // The first group, 6-2, means step 6 at level 2, so steps 1 to 6 are full. The others hold
  // choices in the middle number: attributes 8 and 5 for the equipment relations, skill 3, and
  // attribute 6 for the relation with a player. In 0-904 a number is lacking, so partner 901
  // stays.
  card.setReformSenior("6-2-0#0-8-0#0-5-0#0-904#0-3-0#0-6-0");
  PlayerUtil::Steps all;
  players().getPlayerSeniorRemouldDic(card, all);
  std::string done;
  for (int position = 1; position <= 12; ++position) done += std::to_string(all.at(position)->getCurLevel());
  EXPECT_EQ(done, "222222111110") << "the last needs the attributes of a remould skin";
  players().updatePlayerSeniorDataAfterRemould(card, all);
  EXPECT_EQ(card.getGrowType(), 12);
  EXPECT_EQ(card.getSkillId1(), 3);
  EXPECT_EQ(relations(card), "双子星 6 盘带+3, 战靴 901 解围+30, 球衣 902 射门+30")
      << "a group of two numbers chooses nothing";
}

TEST(PlayerSenior, TheOwnerOfASkinChoosesItsAttributes) {
  Club club;
  // The key holds the bound player's id, not the card's player id 5, so the choice is found only
  // once the card is an honour player. It ends in place 1 and leaves the second addition alone.
  club.data.seniorRemouldDic.set("1-9-10008660-30-1", make<Box<int>>(8));
  PlayerInstanceVo card;
  card.setUid("1-9");
  card.setPlayerId(5);
  card.setBindPlayer(10008660);
  PlayerSkinVo skin;
  skin.setId(30);
  skin.setAddType1(5);
  skin.setAddType2(6);
  players().seniorRemouldPlayerSkinChange(card, skin);
  EXPECT_EQ(skin.getAddType1(), 5);
  card.setHonourStaus(1);
  players().seniorRemouldPlayerSkinChange(card, skin);
  EXPECT_EQ(skin.getAddType1(), 8);
  EXPECT_EQ(skin.getAddType2(), 6);
}

TEST(HonourPlayer, AnHonourPlayerGrowsWithLevelStarAndType) {
  Club club(R"(
insert into common_player_grow_base (type, star, gradation, grow_value, honor_val) values (3, 4, 2, 25, 500), (6, 5, 0, 0, 150);
insert into common_player_grow_type (type, shemen, daiqiu, pujiu) values (8, 50, 30, 20);
insert into common_honor_player_level (level, add_val, ratio) values (40, 10, 250);
)");
  PlayerInstanceVo card;
  EXPECT_EQ(players().calcHonourPlayerPro(card), 600);
  EXPECT_EQ(card.getAddShemen(), 0);
  card.setSheMen(300);
  card.setPuJiu(100);
  card.setGrowType(3);
  card.setStar(4);
  card.setGradation(2);
  card.setPlayerType(6);
  card.setHonourPlayerType(8);
  card.setLevel(40);
  // (300 + 100 + 600) x 150 / 100 = 1500; 10 x (0.75 x 40 + 2) = 320; 25.
  EXPECT_EQ(players().calcHonourPlayerPro(card), 1845);
  // The total of 1845 is split 50, 30 and 20 percent and each part is cut: 922.5 becomes 922 and
  // 553.5 becomes 553, so the parts add up to 1844.
  EXPECT_EQ(card.getAddShemen(), 922);
  EXPECT_EQ(card.getAddGuoren(), 553);
  EXPECT_EQ(card.getAddPujiu(), 369);
  EXPECT_EQ(players().getHonourPlayerStarValue(0, 5, 0), 0);
}

TEST(HonourPlayer, AnHonourPlayersHighestLevelIsTheLastOfTheTable) {
  Club club(R"(
insert into common_honor_player_level (level) values (3), (4);
insert into common_honor_player_star (star) values (3), (4);
insert into common_honor_player_gradation (gradation) values (1), (2), (3), (4), (1001);
)");
  // 5 lies past the last level and star in the tables and must count as the highest too.
  for (const int at : {3, 4, 5}) {
    EXPECT_EQ(players().getIsMaxLevelHonor(at), at >= 4);
    EXPECT_EQ(players().getIsMaxStarHonor(at), at >= 4);
    EXPECT_EQ(players().getIsMaxAdvHonor(at), at >= 5);
  }
  for (const int start : {0, 1000, 2000}) EXPECT_EQ(players().getIsMaxAdvHonor(start), start == 2000);
}

TEST(PlayerAttributes, EachPlayerAttributeHasItsIndexAndName) {
  Club club("insert into common_player_data_item (id, item_name) values (5, '射门'), (15, '单刀');");
  // Place and code do not follow the same order: kind 6 has place 1 but code 102. An unknown kind
  // gives -1 for both.
  const std::tuple<int, int, int> kinds[] = {{4, -1, -1},  {5, 0, 100},   {6, 1, 102},  {7, 2, 101},
                                             {8, 3, 103},  {9, 4, 105},   {10, 5, 104}, {11, -1, -1},
                                             {14, 9, 106}, {15, 10, 107}, {16, -1, -1}};
  for (const auto& [kind, place, code] : kinds) {
    EXPECT_EQ(PlayerUtil::getPlayerFetterIdx(kind), place) << kind;
    EXPECT_EQ(PlayerUtil::getPlayerFetterIdx2(kind), code) << kind;
  }
  // The short name is the first character, which takes several bytes in UTF-8, so it must not be
  // cut by bytes. Kind 15 has a fixed short name instead.
  EXPECT_EQ(players().getEquipeIdentifyName(5), "射");
  EXPECT_EQ(players().getEquipeIdentifyName(15), "1V1");
  EXPECT_EQ(players().getEquipeIdentifyName(6), "");
  IntDictionary values;
  EXPECT_EQ(players().getEquipRemoMaxAddType(values, 30, 5), 0);
  values.set(5, make<Box<int>>(30));
  values.set(6, make<Box<int>>(30));
  // Both attributes stand at 30. Passing 30 for attribute 5 turns the choice to 6, while passing 0
  // leaves it at 5.
  EXPECT_EQ(players().getEquipRemoMaxAddType(values, 30, 5), 6);
  EXPECT_EQ(players().getEquipRemoMaxAddType(values, 0, 5), 5);
}

TEST(PlayerScores, ScoresForSortingPackTheirCriteriaIntoDigits) {
  using S = PlayerScores;
  // Each criterion has its own digits, the weightiest in front, so a lower one decides only
  // between equals. For getFetterPlayerScore, true, 4, 2, 60 and 7 give 1 | 4 | 2 | 0600 and, at
  // the very end, 7. Scores need a 64-bit integer: 10'100'423'000'000'077 is too long for a double
  // to keep its last digit.
  const std::pair<S::Score, S::Score> scores[] = {
      {S::getMajorPlayerScore(true, false, 1, 4, 77), 1'000'400'000'077},
      {S::getMajorPlayerScore(false, true, 0, 4, 23, 150), 11'423'000'000'150},
      {S::getMajorPlayerScore2(true, 12, 1, 0, 4, 23, 77), 10'100'423'000'000'077},
      {S::getMajorPlayerScore2(false, 11, 1, 0, 0, 0, 0), 200'000'000'000'000},
      {S::getPlayerScore(5, 4, 6, 77, 60), 940'446'000'000'077},
      {S::getPlayerScore(0, 4, 8, 77, 0), 460'000'000'077},
      {S::getMinorPlayerScore(0, 3, 7), 1'500'000'007},
      {S::getEattenPlayerScore(1, 3, 100), 1'300'000'100},
      {S::getEattenPlayerScore(0, 3, 100), 500'000'100},
      {S::getPromotePlayerScore(true, 3, 4, 7), 1'020'400'000'007},
      {S::getWoundPlayerScore(false, 1, 3, 1, 4, 7), 2'310'400'000'007},
      {S::getTalkPlayerScore(true, 0, 5, 1, 4, 30, 7), 10'051'430'000'000'007},
      {S::getRemoudPlayerScore(true, 150, 7), 100'015'000'000'007},
      {S::getOutSidePlayerScore(false, 4, 3, 2, 30, 7), 2'300'000'000'007},
      {S::getOutSidePlayerScore(false, 3, 6, 2, 30, 7), 12'300'000'000'007},
      {S::getFetterPlayerScore(true, 4, 2, 60, 7), 1'420'600'000'000'007},
      {S::getPrividedExpScore(1, 20, 3), 560}};
  for (size_t i = 0; i < std::size(scores); ++i) EXPECT_EQ(scores[i].first, scores[i].second) << i;
}

TEST(PlayerScores, PlayersWithEqualScoresKeepTheirOrder) {
  struct Item : Object {
    Item(long long s, int p) : score(s), place(p) {}
    long long getScore() const { return score; }
    long long score;
    int place;
  };
  // Items 1 and 3 tie at 5 and must stay in this order in both directions: 2, 1, 3 down and 1, 3,
  // 2 up. Reversing one result to get the other would swap them.
  const std::vector<Ref<Item>> items{make<Item>(5, 1), make<Item>(7, 2), make<Item>(5, 3)};
  std::vector<Ref<Item>> down, up;
  PlayerScores::sortByScoreDesc(items, down);
  PlayerScores::sortByScoreAsc(items, up);
  const auto places = [](const auto& sorted) {
    return sorted[0]->place * 100 + sorted[1]->place * 10 + sorted[2]->place;
  };
  EXPECT_EQ(places(down), 213);
  EXPECT_EQ(places(up), 132);
}

}  // namespace
