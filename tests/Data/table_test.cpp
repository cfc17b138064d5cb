/*
 * Checks how records are filled from JSON and how the config functions deal with id lists, odd
 * databases, endless queries and repeated questions. The record tests need no database. The others
 * build a Databases object whose statements add what the case calls for, and replacing that object
 * also makes remembered values invalid.
 */
#include "Data/Table.h"

#include <gtest/gtest.h>

#include "Data/NewDatabases.h"
#include "Data/Players/SkillData.h"
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/SkillVo.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "tests/Data/databases.h"

namespace {

// Level starts at -1 while a missing member is read as 0, which tells a field that was skipped
// from one that was read and found empty.
struct SampleVo : BaseObject {
  FIELD(int, DebrisId)
  FIELD(int, Level, -1)
  FIELD(long long, Coin)
  FIELD(std::string, Name)
};
// FIELDS derives the JSON name from the field's own, so DebrisId is read from "debrisId". The last
// entry shows a field filled from a member with another name.
constexpr FieldOf<SampleVo> kSample[] = {FIELDS(SampleVo, DebrisId, Level, Coin), {"title", &SampleVo::mName}};

TEST(Record, ARecordToleratesMissingMembersAndOtherTypes) {
  SampleVo record;
  read(record, parseJson(R"({"debrisId":"41","coin":"5000000000","title":7})"), kSample);
  EXPECT_EQ(record.getDebrisId(), 41);
  EXPECT_EQ(record.getLevel(), 0);
  EXPECT_EQ(record.getCoin(), 5000000000LL);
  EXPECT_EQ(record.getName(), "7");
  // The number does not fit an int and is held at the greatest one instead of wrapping round to a
  // negative level.
  read(record, parseJson(R"({"level":3000000000})"), kSample);
  EXPECT_EQ(record.getLevel(), 2147483647);
  read(record, parseJson("[1]"), kSample);
  EXPECT_EQ(record.getName(), "");
}

using ListOfSample = decltype(kSample);
static_assert(std::is_constructible_v<Fields<SampleVo>, ListOfSample&>);
static_assert(!std::is_constructible_v<Fields<GoodsExVo>, ListOfSample&>, "a list fills another record than its own");

TEST(Record, APartOfAFieldListCanBeReadAlone) {
  SampleVo record;
  const Json::Value answer = parseJson(R"({"debrisId":41,"level":3,"coin":7,"title":"a"})");
  // The field named is left out by before and included by from, so the two parts cover the list
  // without overlap.
  read(record, answer, Fields(kSample).before(&SampleVo::mCoin));
  EXPECT_EQ(record.getLevel(), 3);
  EXPECT_EQ(record.getCoin(), 0);
  // Without this the 3 from the first part would hide whether the second part leaves Level alone.
  record = {};
  read(record, answer, Fields(kSample).from(&SampleVo::mCoin));
  EXPECT_EQ(record.getLevel(), -1);
  EXPECT_EQ(record.getName(), "a");
}

TEST(Record, APackageReleasesItsContents) {
  Weak<GoodsExVo> inner;
  {
    auto package = make<GoodsExVo>();
    EXPECT_TRUE(package->propList.empty());
    auto content = make<GoodsExVo>();
    package->propList.set(0, content);
    // A weak reference does not keep the content alive. Both owners, the local and the package's
    // list, end with the block.
    inner = content;
  }
  EXPECT_FALSE(inner);
}

TEST(Config, OnlyListsOfDecimalIdsAreAccepted) {
  EXPECT_EQ(config::idList("3,17,-4"), (std::vector<int>{3, 17, -4}));
  // The last number exceeds an int, and an empty list is refused as well.
  for (const char* bad : {"", "3,", "3 or 1=1", "99999999999", "(3)"}) EXPECT_FALSE(config::idList(bad)) << bad;
}

constexpr const char* kEndless =
    "create view player.endless as"
    " with recursive n(i) as (select 1 union all select i + 1 from n) select i from n;";

// Tables and indexes pass. The other statements add something that SQLite would run or compute by
// itself during a plain read.
TEST(Config, ADatabaseWithTriggersViewsOrComputedColumnsIsRejected) {
  const struct {
    const char* statements;
    bool readable;
  } cases[] = {{"create table cache.a (b int); create index cache.c on a (b);", true},
               {"create table cache.a (b int); create trigger cache.t after insert on a begin select 1; end;", false},
               {"create table cache.a (b int, c text as (zeroblob(b)));", false},
               {kEndless, false}};
  for (const auto& [statements, readable] : cases) {
    const Databases databases(statements);
    EXPECT_EQ(config::areReadable(files::writableDirectory()), readable) << statements;
  }
  const Databases databases;
  const std::string file = files::writableDirectory() + "equip.db";
  // The path still exists afterwards, but as a folder, so a check for existence alone would not
  // notice.
  files::removeTree(file);
  files::makeFolder(file);
  EXPECT_FALSE(config::areReadable(files::writableDirectory())) << "a folder";
}

TEST(Config, AnEndlessQueryIsStopped) {
  const Databases databases(kEndless);
  // The maximum needs the last row of a view that has none. The 0 is what a stopped query yields.
  EXPECT_EQ(config::integer(Db::Player, "select max(i) from endless"), 0);
}

TEST(Recalled, AValueIsReadOnceForEachKeyUntilTheDatabasesChange) {
  SkillData& skills = *SkillData::getInstance();
  for (const int quality : {3, 5}) {
    const Databases databases("insert into common_skill_data (id, quality) values (7, " + std::to_string(quality) +
                              ");");
    const int before = config::queriesRun();
    for (int time = 0; time < 2; ++time) {
      EXPECT_EQ(skills.getSkillQualityById(7), quality);
      EXPECT_EQ(skills.getSkillQualityById(8), 0);
    }
    // One query for each id. The second round runs none, so the 0 for the missing id 8 is
    // remembered too.
    EXPECT_EQ(config::queriesRun() - before, 2);
  }
}

}  // namespace
