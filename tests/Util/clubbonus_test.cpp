/*
 * Checks how buildings, staff, badges, posters, souvenirs, kits, skills, glory and collections
 * turn into bonuses for a club's players. A test loads its table rows through Club, fills
 * dictionaries of the shared UserData and compares the resulting numbers. The cale and calc
 * methods store totals that the getters or the assertions read afterwards, so they run after the
 * dictionaries are filled. Many bonuses depend on a player's line, which follows from the position
 * and the formation.
 */
#include "Data/Competitions/CulturalTourismData.h"
#include "Data/Grounds/StadiumCheerData.h"
#include "Data/Items/SouvenirData.h"
#include "Data/Players/CommonPlayerCollectData.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "tests/Util/club.h"

namespace {

using Line = std::array<int, 4>;

// Returns the values for a goalkeeper, a defender, a midfielder, a forward and a substitute.
template <class F>
std::array<int, 5> byPlace(F&& value) {
  // These positions stand for their lines in 442, where 2 to 5 are defenders, 6 to 9 midfielders,
  // and 10 and 11 forwards. Another formation moves these borders.
  return {value(1), value(4), value(7), value(10), value(12)};
}

TEST(ClubBonus, BuildingsAndStaffGiveBonusesToTheirLines) {
  Club club(R"(
insert into common_cheerleading_upgrade (grade, space, power) values (3, 1, '1-11|2-100'), (2, 8, '1-18');
insert into common_cultural_exchange_info (type, level, award) values (5, 2, '1-5-30|2-5-4|1-99-7');
insert into common_fitness_center_grade (type, grade_min, att_type, att_num, att_sum) values (1, 11, 8, 5, 100);
)");
  auto& data = club.data;
  const auto cheer = [&](int line, int number, int id, int add, int per) {
    StadiumCheerVo& grade = *data.stadiumCheerDic.at(pairKey(line, number));
    grade.setId(id);
    grade.setTotleAdd(add);
    grade.setTotlePer(per);
  };
  // Stops the test before cheer dereferences an entry that does not exist.
  ASSERT_EQ(data.stadiumCheerDic.count(), 12);
  cheer(3, 1, 5, 10, 200);
  cheer(3, 3, 6, 1, 20);
  // This place keeps the id 0, so its 99s must not show up in any line below.
  cheer(2, 2, 0, 99, 99);
  data.caleStadiumCheerAddZhanli();
  const auto cheered = [&](int position, int formation) {
    // The getter leaves both numbers untouched for a position without a line, so the -1s survive
    // as -1 x 1000 - 1 = -1001. Otherwise the factor keeps the two numbers apart.
    int add = -1, per = -1;
    data.getPlayerStadiumCheerAdd(add, per, position, formation);
    return add * 1000 + per;
  };
  EXPECT_EQ(byPlace([&](int p) { return cheered(p, 0); }), (std::array<int, 5>{0, 11220, 0, 0, -1001}));
  EXPECT_EQ(cheered(4, 3), -1001) << "a formation of nine has a goalkeeper only";
  EXPECT_EQ(cheered(1, 3), 0);

  // The key is the space and the box holds the grade. In the power text a leading 1 goes to the
  // points and a 2 to the percentages, so space 1 gives 11 and 100 to the first line, and space 8
  // gives 18 to the last.
  data.cheerleadingDic.set(1, make<Box<int>>(3));
  data.cheerleadingDic.set(8, make<Box<int>>(2));
  data.caleCheerleadingAddZhanli();
  EXPECT_EQ(data.cheerleadingAdd, (Line{11, 0, 0, 18}));
  EXPECT_EQ(data.cheerleadingPer, (Line{100, 0, 0, 0}));

  put(data.culturalTourismDic, 1, [](CulturalTourismGrapVo& area) {
    area.setAddType(1);
    area.setType(5);
    area.setLevel(2);
  });
  data.caleCulturalTourismAddZhanli();
  PlayerInstanceVo player;
  player.setPosition(3);
  // Attribute 0 asks for the sum of the points, 30 + 7 = 37, and leaves out the part that starts
  // with 2. The 7 of attribute 99 counts in that sum, although asking for 99 itself gives 0.
  EXPECT_EQ(data.getCulturalTourismAdd(&player, 0), 37);
  EXPECT_EQ(data.getCulturalTourismAdd(&player, 5), 30);
  EXPECT_EQ(data.getCulturalTourismAdd(&player, 99), 0);
  EXPECT_EQ(data.getCulturalTourismAdd(nullptr, 0), 0);

  // Grade 13 is two above the row's grade_min of 11, which is the 2 in the sum below.
  data.fitnessCenterDic.set(1, make<Box<int>>(13));
  data.caleFitnessCenterAddZhanli();
  EXPECT_EQ(data.getFitnessCenterAdd(&player, 8), 115) << "5 + 5 x 2 + 100";
  EXPECT_EQ(data.getFitnessCenterAdd(&player, 7), 0);
  player.setPosition(12);
  EXPECT_EQ(data.getFitnessCenterAdd(&player, 0), 0);
}

TEST(ClubBonus, StoriesGiveBonusesToOneLineOrToAll) {
  Club club(R"(
insert into common_see_and_hear_info (type, space, award) values (1, 1, '0-0-25-4'), (1, 2, '0-0-3-16'), (1, 3, '0-9-4');
)");
  auto& data = club.data;
  for (const int place : {1, 2, 3})
    put(data.culturalTourismDic, place, [&](CulturalTourismGrapVo& area) {
      area.setAddType(2);
      area.setType(place);
    });
  data.caleCulturalTourismAddZhanli();
  // The award that ends in 16 gives 3 x 10 = 30 to each line, and the one that ends in 4 gives 25
  // x 10 = 250 to the defenders, who reach 280. The award with three parts adds nothing.
  EXPECT_EQ(byPlace([&](int p) { return data.getCulturalTourismPer(p, 0); }), (std::array<int, 5>{30, 280, 30, 30, 0}));
}

TEST(ClubBonus, BadgesGiveBonusesByLineAndAttribute) {
  Club club;
  auto& data = club.data;
  // The outer key selects who gets the points and the inner key is the attribute. Key 4 reaches
  // the defender with 7 + 3 = 10, while the 99 under key 3 reaches none of the five places.
  data.badgeAddDic.need(4).set(5, make<Box<int>>(7));
  data.badgeAddDic.need(4).set(10, make<Box<int>>(3));
  data.badgeAddDic.need(3).set(5, make<Box<int>>(99));
  data.caleBadgeAddZhanli();
  EXPECT_EQ(byPlace([&](int p) { return data.getPlayerBadgeAdd(p, 0); }), (std::array<int, 5>{0, 10, 0, 0, 0}));
  // Here the last argument is an index in the shown order and not an attribute, so 0 reads the 7
  // of attribute 5 instead of the sum, and 4 reads the 3 of attribute 10.
  EXPECT_EQ(data.getPlayerShowBadgeAdd(3, 1, 0), 7);
  EXPECT_EQ(data.getPlayerShowBadgeAdd(3, 1, 4), 3) << "tackling before marking";
  EXPECT_EQ(data.getPlayerShowBadgeAdd(3, 3, 0), 7)
      << "the shown bonus depends only on the digits of the formation's name";
  EXPECT_EQ(data.getPlayerShowBadgeAdd(3, 9, 0), 0);
  EXPECT_EQ(data.getPlayerShowBadgeAdd(3, 1, 8), 0);
}

TEST(ClubBonus, PostersGiveBonusesByPartAndAsAWhole) {
  Club club(R"(
insert into common_poster_data (id, quality, part1, part2, part3, part4) values (1, 5, 101, 102, 103, 104);
insert into common_poster_quality_up (id, base_quality, up_quality, part1_value, part2_value, part3_value, part4_value) values
  (1, 5, 5, 10, 20, 30, 40), (2, 5, 7, 11, 21, 31, 41), (3, 5, 10, 1, 2, 3, 4);
)");
  auto& data = club.data;
  PosterUserVo& poster = put(data.posterDic, 1, [](PosterUserVo& it) {
    it.setId(1);
    it.setPosition("1-3");
  });
  data.calePosterAddZhanli();
  // Until the poster is composed, only the parts named in its position count, here the first and
  // the third, with the values of the row for quality 5.
  EXPECT_EQ(data.posterAdd, (LineValues{10, 0, 30, 0}));
  poster.setCompose(1);
  poster.setQuality(7);
  poster.setStage(3);
  data.calePosterAddZhanli();
  // A composed poster counts all four parts. The row for quality 7 is raised by the stage times
  // the row for quality 10: 11 + 3 x 1 = 14, up to 41 + 3 x 4 = 53.
  EXPECT_EQ(data.posterAdd, (LineValues{14, 27, 40, 53}));
  int add = 0;
  // Position 1 is the goalkeeper, who takes the last of the four values.
  data.getPosterAdd(add, 1, 0);
  EXPECT_EQ(add, 53);
}

TEST(ClubBonus, OnlySouvenirsOnTheWallGiveBonuses) {
  Club club(R"(
insert into common_souvenir_data (id, quality, cell) values (1, 5, 2);
insert into common_souvenir_level (id, quality, cell, level, add_value) values (1, 5, 2, 3, 70);
)");
  // The souvenir with position 0 is not on the wall, so the 70 counts once although both entries
  // have the same level.
  for (const int place : {0, 4})
    put(club.data.souvenirDic, place, [&](SouvenirVo& souvenir) {
      souvenir.setCommonId(1);
      souvenir.setLevel(3);
      souvenir.setPosition1(place);
    });
  club.data.caleSouvenirAddZhanli();
  EXPECT_EQ(club.data.getSouvenirAdd(), 70);
  // The test sets no cell, so the 2 comes from the souvenir's row.
  EXPECT_EQ(club.data.souvenirDic.at(4)->getCell(), 2);
}

TEST(ClubBonus, KitsThatAreNotWornCountHalf) {
  Club club(R"(
insert into common_jerseys_info (id, type, debris_id, add_type, add_grow) values (1, 2, 61, 2, 7), (2, 2, 62, 20888, 10);
)");
  auto& data = club.data;
  data.calcClothAddValue();
  EXPECT_TRUE(data.clothAddDic.empty());
  for (const int item : {61, 62})
    put(data.clothBagDic, item, [&](ClothInfoVo& kit) {
      kit.setDebrisId(item);
      kit.setLevel(2);
      kit.setUserStatus(item == 62);
    });
  data.calcClothAddValue();
  // All eight keys exist, even those to which no kit adds, and the writes to 99 and 0 below rely
  // on this.
  EXPECT_EQ(data.clothAddDic.count(), 8);
  EXPECT_EQ(data.clothAddDic.at(2)->value, 10) << "(7 + 14) / 2";
  // The kit that is worn counts in full, 10 for level 1 and 20 for level 2.
  EXPECT_EQ(data.clothAddDic.at(20888)->value, 30);

  data.clothAddDic.at(99)->value = 4;
  data.clothAddDic.at(0)->value = 1;
  data.teamInfo.setClub(2);
  data.teamInfo.setIcon(20888);
  PlayerInstanceVo player;
  struct Case {
    int position, club, clubAdd, playerId;
    double percent;
  };
  // The stored values are tenths of a percent. Key 0 gives 0.1 to each player in a line, key 2
  // adds 1.0 to the midfielder, key 99 adds 0.4 to a player of the team's club, and key 20888 adds
  // 3.0 through clubAdd or through the player's id. The substitute gets 0 although both clubs
  // match.
  const Case cases[] = {{6, 0, 0, 1, 1.1},     {10, 0, 0, 1, 0.1},    {12, 20508, 20888, 1, 0},
                        {2, 20508, 0, 1, 0.5}, {2, 0, 20888, 1, 3.1}, {2, 0, 0, 10021280, 3.1}};
  for (const Case& c : cases) {
    player.setPosition(c.position);
    player.setClub(c.club);
    player.setClubAdd(c.clubAdd);
    player.setPlayerId(c.playerId);
    EXPECT_DOUBLE_EQ(data.getPercentByCloth(player), c.percent) << c.position;
  }
  // The player keeps the id of the last case, so 3.0 + 0.1 remain, but 333 is invalid and the
  // midfielder's 1.0 is lost.
  data.teamInfo.setformationId(3);
  player.setPosition(6);
  EXPECT_DOUBLE_EQ(data.getPercentByCloth(player), 3.1) << "no line without a formation";
}

TEST(ClubBonus, ClubSkillsFavourTheLargestGroupOfPlayers) {
  Club club;
  auto& data = club.data;
  put(data.clubSkillAddDic, 5, [](ClubSkillAddVo& skill) {
    skill.setAddValue1(12);
    skill.setAddClubValue(20);
    skill.setAddValue2(100);
  });
  PlayerInstanceVo player;
  player.setClubAdd(20101);
  data.setMaxNumClubId(20101);
  struct Case {
    int count, icon;
    double percent;
  };
  // The values are tenths of a percent too. Five players give 1.2, six add the club value of 2.0,
  // and a badge that matches their club adds 10.0. The first case shows that the matching badge
  // does not help five players.
  for (const Case& c : {Case{5, 20101, 1.2}, Case{6, 20402, 3.2}, Case{6, 20101, 13.2}}) {
    data.setMaxNumClub(c.count);
    data.teamInfo.setIcon(c.icon);
    EXPECT_DOUBLE_EQ(data.getPercentByClubSkill(&player, 5), c.percent);
  }
  EXPECT_EQ(data.getPercentByClubSkill(&player, 6), 0);
  EXPECT_EQ(data.getPercentByClubSkill(nullptr, 5), 0);
}

TEST(ClubBonus, GloryBonusesDependOnPositionAndClub) {
  Club club;
  auto& data = club.data;
  data.teamInfo.setClub(2);
  put(data.gloryAddDic, 1, [](GuideGloryAddVo& glory) {
    glory.setPos(2);
    // Each part holds an attribute, 1 for points or 2 for a percentage, and the value. Attribute
    // 20 spreads over several attributes, so 5 gets 10 + 1 and 6 gets 1, but 11 gets none. The
    // part 6-1 has no value and is ignored.
    glory.setAddition("5-1-10@20-2-3@6-1@20-1-1");
    glory.setIsHomeTeam(1);
    glory.setMainPos(99);
    glory.setMainAddition("5-1-100");
  });
  PlayerInstanceVo player;
  player.setPosition(7);
  EXPECT_EQ(data.gloryOf(player).points.of(5), 11);
  EXPECT_EQ(data.gloryOf(player).points.of(6), 1);
  EXPECT_EQ(data.gloryOf(player).points.of(11), 0);
  EXPECT_EQ(data.gloryOf(player).percent.of(15), 3);
  player.setClub(20508);
  EXPECT_EQ(data.gloryOf(player).points.of(5), 111);
  // A defender misses the addition for position 2 but keeps the 100 of the home club, since main
  // position 99 covers more than one line. A substitute loses that as well.
  player.setPosition(2);
  EXPECT_EQ(data.gloryOf(player).points.of(5), 100);
  player.setPosition(12);
  EXPECT_EQ(data.gloryOf(player).points.of(5), 0);
}

TEST(Collections, CollectedPlayersGiveBonusesByLevelAndStar) {
  Club club(R"(
insert into common_player_collect_level (level, add_type1, add_value1, add_type2, add_value2) values
  (1, 5, 1, 7, 2), (3, 5, 10, 11, 99), (5, 5, 100, 5, 100);
insert into common_player_collect_add (player_id, star, add_type, add_value, cost) values
  (10021280, 1, 5, 4, 50), (10021280, 2, 5, 6, 60), (70, 1, 10, 0, 0);
)");
  auto& data = club.data;
  data.teamInfo.setPlayerColLevel(3);
  const auto collect = [&](int id, int star) {
    put(data.playerCollectDic, id, [&](PlayerAchieveVo& player) {
      player.setPlayerId(id);
      player.setStar(star);
    });
  };
  collect(70, 2);
  collect(71, 0);
  data.calePlayerCollectAddZhanli();
  // Levels 1 and 3 are reached, so attribute 5 gets 1 + 10 and attribute 7 gets 2, while the 99
  // for attribute 11 is not counted. Player 70 takes attribute 10 from its own row but the values
  // from the rows of 10021280, 4 + 6 for two stars. Player 71 has no star and adds nothing.
  EXPECT_EQ(data.playerCollectAdd, (KindValues{11, 2, 0, 0, 10, 0, 0, 0, 23}));
  // Index 8 holds the total, 11 + 2 + 10, and index 9 lies outside the values.
  EXPECT_EQ(data.getPlayerCollectAdd(11, 8), 23);
  EXPECT_EQ(data.getPlayerCollectAdd(12, 8), 0);
  EXPECT_EQ(data.getPlayerCollectAdd(1, 9), 0);
}

TEST(Collections, ACollectionReportsWhichPlayersCanBeActivated) {
  Club club(R"(
insert into common_player_collect_add (player_id, star, cost) values (10021280, 1, 50);
insert into common_player_data (player_id, club) values (80, 20402), (81, 20101);
)");
  auto& data = club.data;
  data.teamInfo.setIcon(20402);
  // One less than the cost of 50, so the player cannot be activated and no entry is created for
  // it.
  data.teamInfo.setPlayerColPro(49);
  EXPECT_EQ(data.checkPlayerActive(80, 0, 1), 0);
  EXPECT_TRUE(data.playerCollectDic.empty());
  data.teamInfo.setPlayerColPro(50);
  EXPECT_EQ(data.checkPlayerActive(0, 0, 0), 0);

  struct Case {
    int player, star, mode, result, maxStar;
  };
  // The cases build on each other, because the entries stay in the dictionary: the greatest star
  // of player 80 remains 5 when 3 is asked for later. Player 81 belongs to another club, so it
  // gets an entry but stays at 1.
  const Case cases[] = {{80, 0, 1, 1, 1}, {80, 5, 2, 1, 5}, {80, 3, 2, 1, 5},
                        {81, 4, 2, 0, 1}, {81, 6, 2, 0, 1}, {81, 1, 2, 0, 1}};
  for (const Case& c : cases) {
    EXPECT_EQ(data.checkPlayerActive(c.player, c.star, c.mode), c.result) << c.player << " to " << c.star;
    EXPECT_EQ(data.playerCollectDic.at(c.player)->getMaxStar(), c.maxStar);
  }
  // With the stars level with the greatest star there is nothing left to activate. Raising the
  // greatest star to 6 opens one step, which counts for the team's own club.
  for (const int id : {80, 81}) data.playerCollectDic.at(id)->setStar(5);
  EXPECT_EQ(data.checkPlayerActive(0, 0, 0), 0);
  data.playerCollectDic.at(81)->setMaxStar(6);
  EXPECT_EQ(data.checkPlayerActive(0, 0, 0), 0) << "another club's players are not raised";
  data.playerCollectDic.at(80)->setMaxStar(6);
  EXPECT_EQ(data.checkPlayerActive(0, 0, 0), 1);
}

TEST(Collections, EquipmentMarksThePlacesThatItCanFillInTheCollection) {
  Club club(R"(
insert into common_equip_collect_add (id, type, min_type, add_type, add_value, num) values (1, 2, 1, 7, 30, 1);
insert into common_equip_collect_add_position (id, type, min_type, position, equip_type, equip_value, equip_num) values
  (1, 2, 1, 1, 1, 500, 0), (2, 2, 1, 2, 2, 600, 0), (3, 2, 1, 3, 3, 700, 1), (4, 2, 1, 4, 4, 500, 0);
)");
  auto& data = club.data;
  EquipmentInstanceVo shirt;
  shirt.setEid(500);
  shirt.setIcon(600);
  shirt.setRelationId(700);
  shirt.setCategory(1);
  EXPECT_EQ(data.checkEquipActive(&shirt, false), 0);
  shirt.setCategory(3);
  EXPECT_EQ(data.checkEquipActive(&shirt, false), 2);
  EquipAchieveProVo& set = *data.equipCollectDic.at(pairKey(2, 1));
  // One digit for each place: the shirt fits the first by its eid and the second by its icon,
  // which are the two that the call counted. Places three and four stay unmarked.
  EXPECT_EQ(set.getPos1() * 1000 + set.getPos2() * 100 + set.getPos3() * 10 + set.getPos4(), 1100);
  // A place at 2 is already filled, so it is neither counted again nor set back to 1.
  set.setPos1(2);
  set.setPos2(2);
  EXPECT_EQ(data.checkEquipActive(&shirt, false), 0);
  EXPECT_EQ(data.checkEquipActive(nullptr, false), 0) << "nothing is owned";
  EXPECT_EQ(set.getPos1(), 2);
  // The marked places alone give nothing. The bonus of 30 comes once num reaches the row's 1, and
  // attribute 7 is stored at index 1.
  EXPECT_EQ(data.caleEquipCollectAddZhanli(), 0);
  set.setNum(1);
  EXPECT_EQ(data.caleEquipCollectAddZhanli(), 30);
  EXPECT_EQ(data.equipCollectAdd[1], 30);
}

}  // namespace
