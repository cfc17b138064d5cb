/*
 * Checks the numbers, texts and key orders that the data classes derive from their rows. Each test
 * first builds a Databases from its own SQL and only then asks the readers, so the rows must be in
 * place before the first call. Many checks loop over small lists of inputs and expected results
 * and add the input to the failure message. The readers, user() and the file search paths are
 * shared by the whole process, so tests that change them clear or restore what would disturb
 * others.
 */
#include <gtest/gtest.h>

#include "Data/Club/ClanData.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Data/Club/UserLevel.h"
#include "Data/Coaches/CoachGrow.h"
#include "Data/Coaches/CoachHallData.h"
#include "Data/Coaches/CoachStudy.h"
#include "Data/Competitions/CulturalTourismData.h"
#include "Data/Competitions/FootballClassRank.h"
#include "Data/Competitions/FormationStudyData.h"
#include "Data/Grounds/CommonCheerleadingData.h"
#include "Data/Grounds/FitnessCenterData.h"
#include "Data/Grounds/StadiumCheerData.h"
#include "Data/Grounds/StadiumData.h"
#include "Data/Grounds/TaCenterData.h"
#include "Data/Items/BadgeInfo.h"
#include "Data/Items/CommonHonorMallData.h"
#include "Data/Items/PosterData.h"
#include "Data/Items/SouvenirData.h"
#include "Data/Items/TeamClothData.h"
#include "Data/Names/Features.h"
#include "Util/Team/UserData.h"
#include "engine/base/files.h"
#include "tests/Data/databases.h"

namespace {

using Keys = std::vector<long long>;

TEST(ItemRules, CoachTablesGiveBonusesMaterialsAndPositions) {
  Databases databases(R"(
insert into common_coach_grow (id, star, add_type, add_value) values (1, 5, 3, 70), (2, 3, 5, 80);
insert into common_coach_awaken (level, level_prop) values (1, '601-4'), (2, '601'), (3, '601-4-5'), (4, '601-x');
insert into common_coach_study (level, prop_id1, prop_num1, prop_id2, prop_num2) values (1, 8, 1, 9, 10), (2, 8, 2, 9, 20), (3, 8, 4, 9, 40);
insert into common_coach_hall_bit (id, type, coach_type, level) values (5, 2, 1, 1), (6, 1, 1, 2), (7, 2, 2, 3);)");
  // The second row has star and type the other way round, so a lookup that swapped its two
  // arguments would give 80 instead of 70.
  EXPECT_EQ(CoachGrow::getInstance()->getCoachGrowByStarAndQuality(5, 3), 70);
  // Only a text of exactly two parts gives a number: "601-4" needs 4. "601" has too few parts,
  // "601-4-5" has too many, and the "x" in "601-x" counts as 0.
  const int needed[] = {4, 0, 0, 0};
  for (int level = 1; level <= 4; ++level)
    EXPECT_EQ(CoachGrow::getInstance()->getCoachAwakenByLevel(level)->getNeedPropNum(), needed[level - 1]) << level;

  Dictionary<Box<int>> items;
  items.set(8, make<Box<int>>(100));
  // Adds up the levels 1 to 2 and leaves out level 3. Item 8 starts at 100 and gets 1 + 2, which
  // makes 103. Item 9 has no entry beforehand, so one is made with 10 + 20 = 30.
  CoachStudy::getInstance()->getTotleStudyProByLevel(2, items);
  EXPECT_EQ(items.at(8)->value, 103);
  EXPECT_EQ(items.at(9)->value, 30);

  Dictionary<CoachHallBitVo> places;
  // Filling the same dictionary twice must not append the places again. The keys are running
  // numbers from 0, not row ids: the rows 5 and 7 of type 2 become 0 and 1, so place 1 has the
  // level 3 of row 7.
  for (int again = 0; again < 2; ++again) CoachHallData::getInstance()->getCoachHallBitDataByType(2, places);
  EXPECT_EQ(places.keys(), (Keys{0, 1}));
  EXPECT_EQ(places.at(1)->getOpenLevel(), 3);
}

TEST(ItemRules, PosterPartsAreCountedAndShowTheirState) {
  Databases databases(R"(
insert into common_poster_data (id, part1, part2, part3, part4) values (1, 11, 12, 13, 14), (2, 21, 22, 23, 24);
insert into common_property (id, type, name) values (900, 11, '海报碎片');)");
  auto* posters = PosterData::getInstance();
  // The counts are held by PosterData and not by the tables, so counts from an earlier use would
  // change both the sums and the results of addPropNum below.
  posters->getPropDic().clear();
  EXPECT_EQ(posters->getPropIds(), "11-12-13-14-21-22-23-24");
  EXPECT_EQ(posters->getPosterDataByPartId(13)->getId(), 1);
  // The result tells whether the part is new: 1 when the call creates the entry for part 11, 0
  // when it only raises the count, here from 2 to 5.
  EXPECT_EQ(posters->addPropNum(11, 2), 1);
  EXPECT_EQ(posters->addPropNum(11, 3), 0);
  EXPECT_EQ(posters->getPropNum(11), 5);
  EXPECT_EQ(posters->getPropDic().at(11)->getBigNum(), 2);
  EXPECT_EQ(posters->getPropDic().at(11)->getName(), "海报碎片");
  // Part 12 was never added. Setting its number doesn't introduce it, so it still reads as 0.
  posters->setPropNum(12, 9);
  EXPECT_EQ(posters->getPropNum(12), 0);
  // Position 3 is in the list "1,3", which gives 2 whatever the part. Position 2 isn't, so the
  // count decides: part 11 has 5 and gives 1, part 12 has none and gives 0.
  EXPECT_EQ(posters->getPartState("1,3", 3, 0), 2);
  EXPECT_EQ(posters->getPartState("1,3", 2, 11), 1);
  EXPECT_EQ(posters->getPartState("1,3", 2, 12), 0);
}

TEST(ItemRules, SouvenirTablesGiveCostsAndTheHighestLevel) {
  Databases databases(R"(
insert into common_souvenir_data (id, quality, cell, name, propId) values (4, 3, 2, '围巾', 88);
insert into common_souvenir_level (id, quality, cell, level, total) values (1, 3, 2, 1, 100), (2, 3, 2, 10, 900), (3, 1, 1, 12, 7);)");
  auto* souvenirs = SouvenirData::getInstance();
  SouvenirVo souvenir;
  // The level is set first to show that reading the definition puts it back to 0.
  // FightSpiritData::getFightSpiritInfoById differs here, as it keeps the star and experience of
  // the card.
  souvenir.setLevel(7);
  souvenirs->getSouvenirComInfo(4, souvenir);
  EXPECT_EQ(souvenir.getPropId(), 88);
  EXPECT_EQ(souvenir.getLevel(), 0);
  SouvenirLevelVo level;
  souvenirs->getSouvenirInfo(3, 2, 1, level);
  // The result is the difference of two totals: 900 at level 10 minus 100 at level 1. Level 11 has
  // no row for this quality and cell, which gives 0 and not a negative number.
  EXPECT_EQ(souvenirs->getTotalProByLevel(level, 10), 800);
  EXPECT_EQ(souvenirs->getTotalProByLevel(level, 11), 0);
  // The maximum is taken over all rows, whatever their quality and cell; 12 comes from the row
  // with quality 1.
  EXPECT_EQ(souvenirs->getMaxLevel(), 12);
}

TEST(ItemRules, CheersGiveBonusesToTheirLines) {
  Databases databases(R"(
insert into common_cheerleading_upgrade (id, space, grade, power) values
  (1, 4, 0, '1-120|2-35'), (2, 4, 1, '2-35'), (3, 4, 2, '1-0|2-5'), (4, 4, 3, ''), (5, 1, 100, '1-8|1-9');
insert into common_cheerleading_unlock (id, type, min_grade) values (1, 4, 1), (20, 4, 20), (80, 4, 80), (100, 4, 100);
insert into common_court_boost (id, boost_splace, growth_type, growth_grade) values (6, 8, 2, 15), (7, 11, 1, 1);)");
  auto* cheerleaders = CommonCheerleadingData::getInstance();
  // Each row holds line, grade, flat bonus and percentage. In the power text the kind 1 is flat
  // and the kind 2 a percentage, and a kind that isn't named stays 0. If a kind occurs twice the
  // last one counts, so "1-8|1-9" gives 9 and not 17.
  const std::array<int, 4> bonuses[] = {{4, 0, 120, 35}, {4, 1, 0, 35}, {4, 2, 0, 5}, {4, 3, 0, 0}, {1, 100, 9, 0}};
  for (const auto& [line, grade, flat, percent] : bonuses) {
    CheerleaderVo info;
    cheerleaders->getCheerLeadingInfo(line, grade, info);
    EXPECT_EQ(std::pair(info.getAdd(), info.getPer()), std::pair(flat, percent)) << grade;
  }
  // The ids equal min_grade, so each id shows which stage was chosen: the highest one reached.
  // Grade 19 is still in stage 1, 99 is in stage 80 and 100 has a stage to itself. Grades 0 and
  // 101 lie outside the stages and leave the id at 0.
  const std::pair<int, int> stages[] = {{0, 0}, {1, 1}, {19, 1}, {20, 20}, {99, 80}, {100, 100}, {101, 0}};
  for (const auto& [grade, id] : stages) {
    CheerleaderUnlockVo stage;
    cheerleaders->getCheerLockInfo(4, grade, stage);
    EXPECT_EQ(stage.getId(), id) << grade;
  }
  StadiumCheerVo cheer;
  StadiumCheerData::getInstance()->getSCAddInfo(8, 2, 15, cheer);
  EXPECT_EQ(cheer.getId(), 0);
  StadiumCheerData::getInstance()->getSCAddInfo(4, 2, 15, cheer);
  EXPECT_EQ(cheer.getId(), 6);
}

TEST(ItemRules, BuildingTablesAreReadByLevelRangeAndClub) {
  Databases databases(R"(
insert into common_fitness_center_grade (id, type, grade_min) values (1, 3, 1), (10, 3, 10), (11, 3, 11), (99, 3, 0);
insert into common_assistant_coach_center (id, minute, vip) values (1, 90, 4);
insert into common_field (id, club_id, level, field_name) values (5, 20888, 3, '球场');
insert into common_jerseys_info (id, type, club, debris_id, icon) values
  (1, 1, 10, 500, '1203'), (2, 1, 11, 500, 'home'), (3, 2, 0, 600, '');
insert into common_football_class_score (id, question_no, min_seconds, max_seconds, score) values (1, 2, 0, 3000, 10), (2, 2, 3000, 6000, 20);)");
  // The ids repeat grade_min, except for row 99 with grade_min 0, which no level finds. A level
  // takes the row at the start of its bracket: 1 to 9 give row 1, 10 has its own row, and 11 to 19
  // give row 11. From 20 on there is no row here, so the object stays empty.
  const std::pair<int, int> levels[] = {{0, 0}, {1, 1}, {9, 1}, {10, 10}, {11, 11}, {19, 11}, {20, 0}, {21, 0}};
  for (const auto& [level, id] : levels) {
    FitnessCenterVo bracket;
    FitnessCenterData::getInstance()->getFCInfoByTypeAndLevel(3, level, bracket);
    EXPECT_EQ(bracket.getId(), id) << level;
  }
  Dictionary<TaCenterVo> slots;
  TaCenterData::getInstance()->getAllTaCenterData(slots);
  // The table holds minutes and the object seconds: 90 * 60 = 5400.
  EXPECT_EQ(slots.at(1)->getMakePropTime(), 5400);
  StadiumVo stadium;
  // Club and level must both match. The missing level 4 is read first, while the club id is still
  // 0, so a wrong hit would show.
  StadiumData::getInstance()->getStadiumInfoById(20888, 4, stadium);
  EXPECT_EQ(stadium.getClubId(), 0);
  StadiumData::getInstance()->getStadiumInfoById(20888, 3, stadium);
  EXPECT_EQ(stadium.getClubId(), 20888);
  EXPECT_EQ(stadium.getLevel(), 3);

  // Each row holds item, club and expected id. Item 500 belongs to two clubs and is found for
  // those alone. Item 600 is of type 2 with club 0, and its row is found for club 12 as well.
  const std::array<int, 3> kits[] = {{500, 10, 1}, {500, 11, 2}, {500, 12, 0}, {600, 12, 3}};
  for (const auto& [item, club, id] : kits) {
    TeamClothVo kit;
    TeamClothData::getInstance()->getTeamClothInfo(item, club, kit);
    EXPECT_EQ(kit.getId(), id) << item << " of " << club;
  }
  // The column is text but the result is a number, so "1203" becomes 1203 and "home" becomes 0.
  EXPECT_EQ(TeamClothData::getInstance()->getClubClothIcon(10), 1203);
  EXPECT_EQ(TeamClothData::getInstance()->getClubClothIcon(11), 0);

  // The lower bound belongs to a range and the upper one doesn't. At 3000, where the two rows
  // meet, the second one counts, and 6000 is already past the end.
  const std::pair<int, int> scores[] = {{0, 10}, {2999, 10}, {3000, 20}, {6000, 0}};
  for (const auto& [time, points] : scores) {
    FCAnswerScoreVo score;
    FootballClassRank::getInstance()->getAnswerScoreByNoAndTime(2, time, score);
    EXPECT_EQ(score.getScore(), points) << time;
  }
}

TEST(ItemRules, FeaturesOpenAtTheLevelsOfTheirTable) {
  Databases databases(R"(
insert into common_open_level (id, type, level, minlevel, nexttype, jump, desc) values
  (1, 14, 20, 0, 0, -1, ''), (2, 15, 0, 0, 0, -1, ''), (3, 15, 8, 5, 16, 1, '快到了'), (4, 16, -5, 0, 0, -1, ''), (5, 17, 12, 0, 0, 1, '');
insert into common_user_level (level, experience_str) values (1, '0'), (2, '30000000000'), (3, 'x');)");
  auto* open = CommonOpenLevel::getInstance();
  // Type 15 has two rows, and the one with level 0 is passed over in favour of level 8. A negative
  // level is returned as it is, and a type without a row gives 0.
  const std::pair<int, int> levels[] = {{14, 20}, {15, 8}, {16, -5}, {17, 12}, {99, 0}};
  for (const auto& [type, level] : levels) EXPECT_EQ(open->getOpenLevelByType(type), level) << type;
  user().teamInfo.setLevel(10);
  // At level 10 type 14 stays closed, as it needs 20. Type 99 has no row, so its level is 0 and it
  // counts as open.
  const std::pair<int, bool> reached[] = {{14, false}, {15, true}, {16, true}, {99, true}};
  for (const auto& [type, is] : reached) EXPECT_EQ(isOpen(static_cast<Feature>(type)), is) << type;
  // The level lives in the shared user(), so the 10 from above would otherwise still apply to the
  // calls that follow.
  user().teamInfo.setLevel(0);
  EXPECT_EQ(open->getNextHelpStep(15), 16);
  EXPECT_EQ(open->getNextHelpStep(14), 0);
  // The hint shows from minlevel 5 up to and including level 8; one level lower or higher there is
  // none.
  const std::pair<int, const char*> texts[] = {{4, ""}, {5, "快到了"}, {8, "快到了"}, {9, ""}};
  for (const auto& [level, text] : texts) EXPECT_EQ(open->getLevelDesc(level), text) << level;
  // The maximum of level 1 is the experience at which level 2 starts. It is larger than 32 bits
  // can hold, so it has to stay a 64-bit number all the way from the text column. The "x" of level
  // 3 reads as 0.
  EXPECT_EQ(UserLevel::getInstance()->getLevelMaxExp(1), 30000000000);
  EXPECT_EQ(UserLevel::getInstance()->getLevelMinExp(3), 0);
  // Level 1 runs from 0 to 30000000000, so half of that gives 0.5. The upper end gives 0 and not
  // 1, just as a value below the start does.
  const std::pair<long long, float> parts[] = {{-1, 0}, {15000000000, 0.5f}, {30000000000, 0}};
  for (const auto& [experience, part] : parts)
    EXPECT_FLOAT_EQ(UserLevel::getInstance()->getProgress(1, experience).part(), part) << experience;
}

TEST(ItemRules, AnAcademyPlayerReplacesTheTablesPlayerWithTheSameId) {
  Databases databases("insert into common_player_data (player_id, name, image) values (7, '表', 70), (8, '格', 80);");
  // This player goes into the dictionary of the shared user(), not into a table. For id 7 its name
  // wins over the one in the row, but its star of 5 is not carried over. Id 9 is in neither place,
  // so the name set beforehand remains.
  auto own = make<PlayerInstanceVo>();
  own->setPlayerId(7);
  own->setName("青训");
  own->setStar(5);
  user().teensPlayerDic.set(7, own);
  const std::pair<int, const char*> names[] = {{7, "青训"}, {8, "格"}, {9, "谁"}};
  for (const auto& [id, name] : names) {
    PlayerInstanceVo player;
    player.setName("谁");
    ClanData::getInstance()->getPlayerInfoById(id, player);
    EXPECT_EQ(player.getName(), name);
    EXPECT_EQ(player.getStar(), 0);
  }
  // Without this, the player with id 7 would go on hiding the table's row in whatever runs next.
  user().teensPlayerDic.clear();
}

TEST(ItemRules, ListsAreReadInTheOrderOfTheirTables) {
  Databases databases(R"(
insert into common_honor_mall_info (id, type, prop_id, sort) values (1, 1, 7, 1), (2, 1, 8, 3), (3, 2, 9, 9), (4, 1, 7, 5);
insert into common_badge_info (id, name, status, show_status, position) values (1, 'a', 1, 1, 6), (2, 'b', 1, 0, 0), (3, 'c', 0, 1, 0);
insert into common_football_class_knowledge (id, name) values (1, '越位');)");
  Dictionary<HonorMallInfoVo> goods;
  CommonHonorMallData::getInstance()->getHonorMallList(goods);
  // The key is prop_id, and row 3 of type 2 is left out. By falling sort the rows come as 4, 2, 1.
  // Row 1 has the same key as row 4, replaces it and stands at the end, which gives the keys 8, 7
  // and the id 1 under 7.
  EXPECT_EQ(goods.keys(), (Keys{8, 7}));
  EXPECT_EQ(goods.at(7)->getId(), 1);
  Dictionary<BadgeListlVo> badges, shown;
  BadgeInfo::getInstance()->getAllBadges(badges);
  BadgeInfo::getInstance()->getAllNewBadges(shown);
  // Status 1 is needed for both lists, so badge 3 is in neither. The new badges also need
  // show_status 1, which drops badge 2.
  EXPECT_EQ(badges.keys(), (Keys{1, 2}));
  ASSERT_EQ(shown.keys(), Keys{1});
  // The column position ends up in the attribute position; getPosition() is a different value and
  // stays 0.
  EXPECT_EQ(shown.at(1)->getAttPosition(), 6);
  EXPECT_EQ(shown.at(1)->getPosition(), 0);
  FormationSectionVo section;
  // The club isn't part of the row, and the value set here must survive the read.
  section.setClub(9);
  FormationStudyData::getInstance()->getFootballSectionInfoById(1, section);
  EXPECT_EQ(section.getName(), "越位");
  EXPECT_EQ(section.getStatus(), 1);
  EXPECT_EQ(section.getClub(), 9);
}

TEST(ItemRules, BonusesOfTheCulturalTourismAreDescribed) {
  Databases databases(R"(
insert into common_cultural_exchange_info (id, type, level, exp, award) values
  (1, 3, 1, 50, '1-5-30'), (2, 3, 2, 60, '2-5-30|1-7-12'), (3, 3, 3, 70, '');
insert into common_player_data_item (id, item_name) values (5, '射门'), (7, '传球');)");
  const std::string table = files::writableDirectory() + "stadium.xml";
  // In a raw string \n is a backslash and an n, yet the texts expected below contain a real line
  // break, so it is converted on the way. pos4 is the name that the last number of "0-0-25-4"
  // refers to.
  files::writePath(table, R"(<plist><dict><key>ct_stories_add_desc</key><string>%s\n%s +%.1f%%</string>
<key>ct_stories_add_desc2</key><string>%s +%.1f%%</string><key>pos4</key><string>后卫</string></dict></plist>)");
  // The paths are kept so that the end of the test can put them back. The writable directory goes
  // first, so that this stadium.xml is found ahead of any other, and forgetFound() follows each
  // change of the paths.
  const auto paths = files::searchPaths();
  files::addSearchPathFirst(files::writableDirectory());
  files::forgetFound();

  auto* tourism = CulturalTourismData::getInstance();
  // In an award the first number selects the form, 1 for a plain amount and 2 for a percentage;
  // then come the item, which supplies the name, and the amount. "2-5-30|1-7-12" thus gives two
  // lines, with a blank one between them in mode 1. The attribute is the item of the last entry,
  // here 7.
  const struct {
    int level, mode;
    const char* text;
    int attribute;
  } cases[] = {{0, 0, "", -1},
               {1, 0, "射门: + 30", 5},
               {2, 0, "射门: + 30%\n传球: + 12", 7},
               {2, 1, "射门: + 30%\n\n传球: + 12", 7},
               {3, 0, "", -1},
               {4, 0, "", -1}};
  for (const auto& c : cases) {
    // Starts at -1 in every round, because a level with an empty award or without a row leaves it
    // untouched.
    int attribute = -1;
    EXPECT_EQ(tourism->getAddDesc(c.level, 3, c.mode, attribute), c.text) << c.level;
    EXPECT_EQ(attribute, c.attribute) << c.level;
  }
  // Here the type comes first and the level second, the reverse of getAddDesc above: type 3 at
  // level 2 needs 60. A level past the last row needs 0.
  EXPECT_EQ(tourism->getNeedExp(3, 2), 60);
  EXPECT_EQ(tourism->getNeedExp(3, 4), 0);
  // The third number counts tenths of a percent, so 25 is shown as 2.5%, and the fourth picks the
  // text pos4. Exactly four parts are required; fewer, more or none give an empty text.
  EXPECT_EQ(tourism->getAddDesc2("0-0-25-4"), "后卫 +2.5%");
  EXPECT_EQ(tourism->getAddDesc("古城", "0-0-25-4"), "古城\n后卫 +2.5%");
  for (const char* bad : {"", "0-0-25", "0-0-25-4-1"}) EXPECT_EQ(tourism->getAddDesc2(bad), "") << bad;

  files::setSearchPaths(paths);
  files::forgetFound();
}

}  // namespace
