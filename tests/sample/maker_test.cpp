/*
 * Runs sample::makeWorld on small sample folders and checks the faults it returns and the files it
 * leaves. A test puts its content in place with write, calls make, and reads results with made or,
 * for databases, with countRows. Several tests then change the content and make again into the
 * same world folder, since a second run must notice changes, repeat faults and drop what is no
 * longer there. The exact texts and order of the faults are part of what is checked.
 */
#include "sample/maker/maker.h"

#include <gtest/gtest.h>
#include <sqlite3.h>
#include <unistd.h>

#include <filesystem>

#include "Base/Keys.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/propertylist.h"
#include "engine/net/unpack.h"
#include "host/desktop/places.h"

namespace {

using Faults = std::vector<std::string>;

// Gives each test an empty folder that is removed afterwards. The process id in its name keeps
// test processes that run at the same time apart.
class MakerTest : public testing::Test {
 protected:
  // A run that was broken off may have left files behind, and makeWorld would treat them as its
  // earlier output. folder_ can be used here because members are initialized before the body runs.
  MakerTest() { std::filesystem::remove_all(folder_); }
  ~MakerTest() override { std::filesystem::remove_all(folder_); }

  // Names that begin with "world/" go straight into the sample folder, others into one area of its
  // content: "A/texts.tsv" becomes sample/content/Area/A/texts.tsv. Faults name files relative to
  // that area.
  void write(const std::string& name, const std::string& bytes) {
    files::makeFolder(
        std::filesystem::path(folder_ + "sample/" + (name.starts_with("world/") ? "" : "content/Area/") + name)
            .parent_path());
    ASSERT_TRUE(
        files::writePath(folder_ + "sample/" + (name.starts_with("world/") ? "" : "content/Area/") + name, bytes));
  }
  Faults make() { return sample::makeWorld(folder_ + "sample", folder_ + "world"); }
  // A missing file gives "(none)", so its absence can be compared like any other text.
  std::string made(const std::string& name) { return files::readPath(folder_ + "world/" + name).value_or("(none)"); }

  const std::string folder_ = testing::TempDir() + "sample-maker-" + std::to_string(getpid()) + "/";
};

TEST_F(MakerTest, TheTextsOfAllFeaturesAreMerged) {
  write("A/texts.tsv", "title.xml\tkits\t球衣 <1>\nbutton.xml\tok\t确定\n");
  // The file gets a backslash and an n, which must become a real line break. The line with # is
  // skipped, and repeating the same text for "ok" is no fault.
  write("B/texts.tsv", "# shared\ntitle.xml\tlines\t一\\n二\nbutton.xml\tok\t确定\n");
  EXPECT_EQ(make(), Faults{});
  const Json::Value titles = parsePropertyList(made("files/title.xml"));
  EXPECT_EQ(titles["kits"], "球衣 <1>");
  EXPECT_EQ(titles["lines"], "一\n二");
}

TEST_F(MakerTest, ContradictoryContentIsReportedWithFileAndLine) {
  write("A/texts.tsv", "button.xml\tok\t确定\n");
  write("B/texts.tsv", "button.xml\tok\t好的\n");
  write("B/answers/1037.json", "{");
  write("B/rows.sql", "\n\ninsert into nowhere values (1);");
  const Faults faults = make();
  ASSERT_EQ(faults.size(), 3u);
  EXPECT_EQ(faults[0], "B/texts.tsv:1: button.xml \"ok\" has another text in A/texts.tsv:1");
  EXPECT_EQ(faults[1], "B/answers/1037.json: is no JSON");
  EXPECT_TRUE(faults[2].starts_with("B/rows.sql:3: no such table")) << faults[2];
  EXPECT_EQ(make(), faults) << "a fault must not be forgotten by the next run";
}

TEST_F(MakerTest, APictureThatIsListedTwiceOrInTwoSizesIsReported) {
  write("A/pictures.tsv",
        "a.png\tpanel\t10\t10\nb.png\tpanel\t10\t10\nbuy_%dt.png\tbutton\t90\t40\t买\nuse_%dbt.png\tbutton\t90\t40\n");
  write("B/pictures.tsv",
        "a.png\tpanel\t10\t20\nb.png\tpanel\t10\t10\nbuy_3t.png\tbutton\t90\t40\t\toff\nuse_2bt.png\tbutton\t80\t40\n");
  EXPECT_EQ(make(),
            (Faults{"B/pictures.tsv:1: the picture a.png is another one in A/pictures.tsv:1",
                    "B/pictures.tsv:2: the picture b.png has this line in A/pictures.tsv:2 too",
                    "B/pictures.tsv:4: the picture use_2bt.png has another size as use_%dbt.png in A/pictures.tsv:4"}));
}

TEST_F(MakerTest, FaultsInResponsesAreReportedWithFileAndLine) {
  write("A/answers/1037.json", R"({"code":200})");
  write("B/answers.lua", "\nanswer[1037] = {}");
  write("C/answers/kits.lua", "function helper() end");
  write("D/answers.lua", "\n\nanswer[1] = = 2");
  // The copy creates only the last folder of its target, so the one above it must exist.
  files::makeFolder(folder_ + "sample/world");
  std::filesystem::copy(places::sources() + "/sample/world/club", folder_ + "sample/world/club");
  EXPECT_EQ(make(),
            (Faults{"B/answers.lua:2: the answer to 1037 is in A/answers/1037.json too",
                    "C/answers/kits.lua:1: helper must be local", "D/answers.lua:3: unexpected symbol near '='"}));
  // The faults from above are still in place, and in the second pass cards.lua is still broken as
  // well. Yet one fault is expected: a broken library is reported alone. The second run must
  // report it again.
  for (const std::string library : {"cards", "server"}) {
    write("world/club/" + library + ".lua", "\nlocal = 1");
    const std::string place = "world/club/" + library + ".lua:2: ";
    for (int run = 0; run < 2; ++run) {
      const Faults faults = make();
      ASSERT_EQ(faults.size(), 1u) << library;
      EXPECT_TRUE(faults[0].starts_with(place)) << faults[0];
    }
  }
}

// Returns the number of rows, or -1 if any step fails. Opening succeeds even with a wrong key,
// because the file is first read when the statement is prepared; an empty key skips sqlite3_key.
// Finalizing a null statement does nothing, so the cleanup serves every outcome.
int countRows(const std::string& path, const std::string& key) {
  sqlite3* database = nullptr;
  sqlite3_stmt* statement = nullptr;
  int count = -1;
  if (sqlite3_open_v2(path.c_str(), &database, SQLITE_OPEN_READONLY, nullptr) == SQLITE_OK &&
      (key.empty() || sqlite3_key(database, key.data(), static_cast<int>(key.size())) == SQLITE_OK) &&
      sqlite3_prepare_v2(database, "select count(*) from common_help_info", -1, &statement, nullptr) == SQLITE_OK &&
      sqlite3_step(statement) == SQLITE_ROW)
    count = sqlite3_column_int(statement, 0);
  sqlite3_finalize(statement);
  sqlite3_close(database);
  return count;
}

TEST_F(MakerTest, DatabasesOpenOnlyWithTheirKey) {
  write("world/schema.sql",
        "create table cache.common_help_info (id integer);\n"
        "create table equip.common_help_info (id integer);\ncreate table player.other (id integer);");
  // The insert names no database: the rows must arrive in both that have this table, which is why
  // each counts 2.
  write("A/rows.sql", "insert into common_help_info values (1), (2);");
  EXPECT_EQ(make(), Faults{});
  for (const char* name : {"cache", "equip"}) {
    const std::string path = folder_ + "world/db/" + name + ".db";
    EXPECT_EQ(countRows(path, "907381"), 2) << name;
    EXPECT_EQ(countRows(path, "907382"), -1) << name;
    EXPECT_EQ(countRows(path, ""), -1) << name;
  }
  // keys() is shared by the whole process, so the usual values are put back at the end for the
  // tests that follow.
  const Keys usual = keys();
  keys().database = "123456";
  EXPECT_EQ(make(), Faults{});
  EXPECT_EQ(countRows(folder_ + "world/db/cache.db", "123456"), 2) << "the key in the settings has changed";
  keys() = usual;
}

TEST_F(MakerTest, AnUndoneChangeLeavesNoRows) {
  const std::string rows = "insert into common_help_info values (1);";
  write("world/schema.sql", "create table cache.common_help_info (id integer);");
  write("A/rows.sql", rows);
  write("A/texts.tsv", "button.xml\tok\t确定");
  EXPECT_EQ(make(), Faults{});
  // The rows are valid but the broken text line makes the run fail. When both are undone, the
  // database must hold 1 row again, not the 2 of the failed run.
  write("A/rows.sql", rows + rows);
  write("A/texts.tsv", "button.xml");
  EXPECT_EQ(make().size(), 1u);
  write("A/rows.sql", rows);
  write("A/texts.tsv", "button.xml\tok\t确定");
  EXPECT_EQ(make(), Faults{});
  EXPECT_EQ(countRows(folder_ + "world/db/cache.db", "907381"), 1);
}

TEST_F(MakerTest, ChangedPackagesGetANewVersionAndRemovedFilesDisappear) {
  write("world/schema.sql", "create table cache.a (id integer);");
  write("A/cloth.json", "{}");
  write("A/Script/main.lua", "x = 1");
  EXPECT_EQ(make(), Faults{});
  // Each version file names the folder that holds its package, and that folder repeats the
  // version. After the change only the scripts move to a new folder and the old one goes; the data
  // keeps its version, though cloth.json was removed.
  const std::string data = made("serve/kq/db/android/version");
  const std::string scripts = made("serve/app/kq/lua/android/version");
  EXPECT_EQ(made("serve/app/kq/lua/android/" + scripts + "/version"), scripts);
  write("A/Script/main.lua", "x = 22");
  std::filesystem::remove(folder_ + "sample/content/Area/A/cloth.json");
  EXPECT_EQ(make(), Faults{});
  EXPECT_EQ(made("serve/kq/db/android/version"), data);
  EXPECT_NE(made("serve/app/kq/lua/android/version"), scripts);
  EXPECT_EQ(made("serve/app/kq/lua/android/" + scripts + "/version"), "(none)");
  EXPECT_EQ(made("files/cloth.json"), "(none)");
}

TEST_F(MakerTest, TheGamesOwnDatabasesAndScriptsReplaceTheSamplesInThePackages) {
  write("world/schema.sql", "create table cache.a (id integer);");
  write("A/Script/main.lua", "sample");
  write("A/Script/pitch.lua", "sample");
  const std::string own = folder_ + "own/";
  // The second pass changes only the game's own files, which must be enough for new packages.
  for (const std::string content : {"own", "newer"}) {
    files::makeFolder(own + "Script");
    files::writePath(own + "cache.db", content);
    files::writePath(own + "Script/main.lua", content);
    EXPECT_EQ(sample::makeWorld(folder_ + "sample", folder_ + "world", own), Faults{});
    // Follows the version file to the package, unpacks it and returns one file from it.
    const auto packed = [&](const std::string& place, const std::string& name) {
      const std::string folder = "serve/" + place + "/android/", into = folder_ + place + "/";
      files::makeFolder(into);
      EXPECT_EQ(unpack({folder_ + "world/" + folder + made(folder + "version") + "/1.zip", into}), Unpacked::Whole);
      return files::readPath(into + name).value_or("(none)");
    };
    EXPECT_EQ(packed("kq/db", "cache.db"), content);
    EXPECT_EQ(packed("app/kq/lua", "Script/main.lua"), content);
    EXPECT_EQ(packed("app/kq/lua", "Script/pitch.lua"), "sample");
    EXPECT_EQ(made("db/cache.db"), content) << "the sample server uses the same tables";
  }
}

TEST_F(MakerTest, AShortLayoutIsConvertedToALayoutFile) {
  write("A/layouts/row.txt", R"(// a row
panel row 600x120 #00000080
  button buy 520,60.5 buy_1t.png buy_2t.png slice !touch
    text cost -5,46 18 left top "5 \"x\"" #FFE08A tag=3
  digits 10,0 num.png cell=8x15 first=/
  like buy sell 300,60 picture=sell.png
    text cost "9"
    image more 1,2
)");
  EXPECT_EQ(make(), Faults{});
  const Json::Value expected = parseJson(R"({"kind": "panel", "name": "row", "w": 600, "h": 120,
    "background": "#00000080", "children": [
      {"kind": "button", "name": "buy", "x": 520, "y": 60.5, "picture": "buy_1t.png", "pressed": "buy_2t.png",
       "slice": true, "touch": false, "children": [
         {"kind": "text", "name": "cost", "x": -5, "y": 46, "fontSize": 18, "anchor": [0.0, 1.0], "text": "5 \"x\"",
          "color": "#FFE08A", "tag": 3}]},
      {"kind": "digits", "x": 10, "y": 0, "strip": "num.png", "cell": [8, 15], "first": "/"},
      {"kind": "button", "name": "sell", "x": 300, "y": 60, "picture": "sell.png", "pressed": "buy_2t.png",
       "slice": true, "touch": false, "children": [
         {"kind": "text", "name": "cost", "x": -5, "y": 46, "fontSize": 18, "anchor": [0.0, 1.0], "text": "9",
          "color": "#FFE08A", "tag": 3},
         {"kind": "image", "name": "more", "x": 1, "y": 2}]}]})");
  // Both sides are parsed and written again, so spacing and the order of members do not matter.
  EXPECT_EQ(compactJson(parseJson(made("files/row.json"))), compactJson(expected));

  // The last fault has no line number, as the second panel at the outer level concerns the whole
  // file.
  write("A/layouts/row.txt", "panel\n  imgae glow 1,2 glow.pgn\n  like nobody x\npanel\n");
  EXPECT_EQ(make(), (Faults{"A/layouts/row.txt:2: unknown word \"glow.pgn\"",
                            "A/layouts/row.txt:3: the widget to copy is not beside this one",
                            "A/layouts/row.txt: one widget must contain all others"}));
}

}  // namespace
