// The rows of the sample's tables fit together: each id that a row refers to exists.
#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>

#include "Data/Table.h"
#include "engine/base/files.h"
#include "host/desktop/places.h"
#include "sample/maker/maker.h"
#include "sample/painter/drawing/people.h"

namespace {

// Returns -1 if the statement itself is wrong.
template <class... A>
int count(Db db, std::string_view sql, A... bind) {
  // The statements used here yield one row, whose first column is the result. Because -1 is
  // neither 0 nor positive, a broken statement fails both the tests that expect no bad rows and
  // those that expect some.
  int value = -1;
  config::query(
      db, sql, [&](const config::Row& row) { value = row.integer(0); }, bind...);
  return value;
}

// Points the game's own table code at a freshly made world for the length of one test. The
// directory has to change before config::reopen, in the constructor and in the destructor alike,
// so that the tables are opened from the right place.
class SampleRows : public testing::Test {
 protected:
  SampleRows() {
    EXPECT_EQ(sample::makeWorld(places::sources() + "/sample", world_), std::vector<std::string>{});
    files::setWritableDirectory(world_ + "/db");
    config::reopen();
  }
  ~SampleRows() override {
    files::setWritableDirectory(before_);
    config::reopen();
  }

  // Initialised before the constructor's body sets the new directory; taken any later, it would
  // hold the test's directory and nothing could be restored.
  const std::string before_ = files::writableDirectory();
  const std::string world_ = places::build() + "/world";
};

TEST_F(SampleRows, EveryTableHasRows) {
  for (const Db db : {Db::Cache, Db::Player, Db::Equip}) {
    std::vector<std::string> tables;
    config::query(db, "select name from sqlite_master where type = 'table'",
                  [&](const config::Row& row) { tables.push_back(row.text(0)); });
    // Guards against a database with few or no tables, for which the loop below would check next
    // to nothing.
    EXPECT_GT(tables.size(), 7u);
    for (const std::string& table : tables) EXPECT_GT(count(db, "select count(*) from " + table), 0) << table;
  }
}

TEST_F(SampleRows, NoRowRefersToAMissingOne) {
  // Each statement must count 0. Where several columns refer to the same table,
  // json_each(json_array(...)) turns them into one row per column, so a row with two missing ids
  // counts twice. Conditions such as "pre_pve_match_id > 0" leave out rows that refer to nothing:
  // a first match has no match before it.
  struct {
    Db db;
    const char* lost;  // counts the rows that refer to a missing one
  } const cases[] = {
      {Db::Player,
       "select count(*) from common_player_data d where not exists (select 1 from common_skill_data where id = "
       "d.skill1) or not exists (select 1 from common_player_club where id = d.club) or not exists (select 1 "
       "from common_player_grow_type where type = d.player_type)"},
      {Db::Player,
       "select count(*) from common_player_data d, json_each(json_array(relation1, relation2, equip1, equip2)) r "
       "where not exists (select 1 from common_player_relation where relation_id = r.value)"},
      {Db::Player,
       "select count(*) from common_player_relation r, json_each(json_array(relation1_id, relation2_id)) p where "
       "r.type = 1 and p.value > 0 and not exists (select 1 from common_player_data where player_id = p.value)"},
      {Db::Player,
       "select count(*) from common_player_data_reform r where not exists (select 1 from "
       "common_player_data_reform_add where id = r.reform_id)"},
      {Db::Player,
       "select count(*) from common_team_club c, json_each(json_array(player_id, one, three, five, six)) p where "
       "not exists (select 1 from common_player_data where player_id = p.value)"},
      {Db::Cache,
       "select count(*) from common_player_pve_match m where not exists (select 1 from common_pve_player where id "
       "= m.match_player) or not exists (select 1 from common_player_pve_category where category_id = "
       "m.category_id) or pre_pve_match_id > 0 and not exists (select 1 from common_player_pve_match where "
       "match_id = m.pre_pve_match_id)"},
      {Db::Cache,
       "select count(*) from common_pve_player p where not exists (select 1 from common_formation_info where id = "
       "p.format_id)"},
      {Db::Cache,  // a coach can reach the level of his club
       "select count(*) from common_user_level u where not exists (select 1 from common_coach_level where level = "
       "u.level)"},
  };
  for (const auto& [db, lost] : cases) EXPECT_EQ(count(db, lost), 0) << lost;
  // The opponents are in one database and the players in another, so one statement cannot join
  // them here. The ids are collected first, without repetitions thanks to union, and then looked
  // up singly. Only the first and the eleventh player of each team are checked.
  std::vector<int> ids;
  config::query(Db::Cache,
                "select distinct player1 from common_pve_player union select player11 from common_pve_player",
                [&](const config::Row& row) { ids.push_back(row.integer(0)); });
  for (const int id : ids)
    EXPECT_EQ(count(Db::Player, "select count(*) from common_player_data where player_id = ?", id), 1) << id;
}

// people.cpp lists the numbers of these players, so a new one has to be added there.
TEST_F(SampleRows, EveryPlayerFromNigeriaHasADarkSkin) {
  constexpr painter::Colour kLightestDarkSkin = 0xB97A4A;
  int players = 0;
  config::query(Db::Player, "select player_id from common_player_data where country = 14", [&](const config::Row& row) {
    EXPECT_LE(painter::skinOf(static_cast<unsigned>(row.integer(0))).light, kLightestDarkSkin) << row.integer(0);
    ++players;
  });
  // The expectation on the skin is inside the callback and would never run if no player had
  // country 14, so the test also demands at least one.
  EXPECT_GT(players, 0);
}

// A chapter is a combination of club, category_id and type. The inner select yields one row for
// each chapter with fewer than eight different names, and the outer one counts those. Eight
// matches against seven names would be reported; nine names are fine.
TEST_F(SampleRows, ACareerChapterHasEightOpponents) {
  EXPECT_EQ(count(Db::Cache,
                  "select count(*) from (select 1 from common_player_pve_match group by club, category_id, type "
                  "having count(distinct name) < 8)"),
            0);
}

// Each star allows ten levels, so with 3 stars level 30 passes and level 31 is counted. Places 1,
// 3 and 10 of the team stand for the rest.
TEST_F(SampleRows, NoOpponentIsAboveTheHighestLevelOfHisStars) {
  EXPECT_EQ(count(Db::Cache,
                  "select count(*) from common_pve_player where player_level1 > 10 * player_star1 or "
                  "player_level3 > 10 * player_star3 or player_level10 > 10 * player_star10"),
            0);
}

TEST_F(SampleRows, EveryPaidUpgradeChangesSomething) {
  // Each statement counts upgrades without a gain. The first pairs a growth row with the next star
  // or the next gradation, where the value must be higher. The second finds a reform that adds a
  // skill which the player already has. The third needs a star to cost more stones than it adds to
  // the yield of decomposing: from star 5 to 6 that yield rises by 50 - 15 = 35, so a cost of 35
  // is counted and 36 is not. The amount is read from the fifth character of prop.
  const std::pair<Db, const char*> cases[] = {
      {Db::Player,
       "select count(*) from common_player_grow_base a join common_player_grow_base b on a.type = b.type and (b.star = "
       "a.star + 1 and b.gradation = a.gradation or b.star = a.star and b.gradation = a.gradation + 1) where "
       "b.grow_value <= a.grow_value"},
      {Db::Player,
       "select count(*) from common_player_data d join common_player_data_reform r using (player_id) join "
       "common_player_data_reform_add a on a.id = r.reform_id and a.min_type = 3 "
       "where a.add_value1 in (skill1, skill2, skill3)"},
      {Db::Equip,  // a star's materials, against those that a decomposed piece gives back
       "with back(star, stones) as (values (3, 0), (4, 5), (5, 15), (6, 50), (7, 150), (8, 300), (9, 500), (10, 800)) "
       "select count(*) from common_equipment_star_levelup_cost join back a using (star) "
       "join back b on b.star = new_star "
       "where new_star = a.star + 1 and cast(substr(prop, 5) as integer) <= b.stones - a.stones"},
  };
  for (const auto& [db, idle] : cases) EXPECT_EQ(count(db, idle), 0) << idle;
}

// Ids, orders and text forms on which the game's own code depends.
TEST_F(SampleRows, TheTablesContainTheRowsThatTheCodeNeeds) {
  for (const int id : {10007915, 10007938, 10008660, 10008856, 10021280, 10021498})
    EXPECT_EQ(count(Db::Player, "select count(*) from common_player_data where player_id = ?", id), 1) << id;
  // The number of rows for this player has to be exactly nine; more would fail as well.
  EXPECT_EQ(count(Db::Player, "select count(*) from common_player_collect_add where player_id = 10021280"), 9);
  // With different ids that start at 1, this is 0 only if there is no gap: 1, 2, 4 would give 4 -
  // 3 = 1.
  EXPECT_EQ(count(Db::Player, "select max(id) - count(*) from common_player_data_item"), 0);
  // A formation's name begins with three digits, the outfield players in each line, which must add
  // up to ten: 4, 3 and 3 pass, while 4, 4 and 3 would be counted. SQLite turns the single
  // characters into numbers for the sum.
  EXPECT_EQ(count(Db::Cache,
                  "select count(*) from common_formation_info where substr(name, 1, 1) + substr(name, "
                  "2, 1) + substr(name, 3, 1) != 10"),
            0);
  for (const int item :
       {701, 706, 709, 710, 712, 713, 714, 717, 718, 776, 992, 1031, 1032, 1033, 1045, 1128, 1131, 1156})
    EXPECT_EQ(count(Db::Cache, "select count(*) from common_property where type = ?", item), 1) << item;
  // Both values of jump have to occur, so each is counted on its own; one total could hide that
  // either is absent.
  EXPECT_GT(count(Db::Cache, "select count(*) from common_open_level where jump = -1"), 0);
  EXPECT_GT(count(Db::Cache, "select count(*) from common_open_level where jump = 1"), 0);
  // Both ends of the range belong to it, so rows 9801 and 9999 are checked too.
  EXPECT_EQ(count(Db::Cache,
                  "select count(*) from common_match_log where id between 9801 and 9999 and anim not "
                  "in (8, 9, 11, 12, 13)"),
            0)
      << "a goal without the clip that counts it";
}

}  // namespace
