/*
 * Times the game's player reader against a hand-written SQLite query on the same generated
 * database, once for look-ups by id and once for loading the whole table. The first call of
 * folder() builds the database and points the game's reader at it, so each benchmark calls it
 * before any reading. Plain holds the comparison query, and compare runs both sides in turn and
 * reports the ratio.
 */
#include <benchmark/benchmark.h>
#include <sqlite3.h>

#include <chrono>
#include <filesystem>

#include "Data/Players/PlayerData.h"
#include "engine/base/files.h"
#include "host/desktop/places.h"
#include "sample/maker/content.h"

// Compares two ways to read players: the game's table reader, and plain SQLite with a prepared statement. The counter
// "ratio" is the reader's time divided by that of plain SQLite. It may be 1.5 at most.
namespace {

using Card = PlayerInstanceVo;
constexpr int kPlayers = 5000;

// Row i gets the rating 100 + i % 900, so ratings run from 100 to 999 and each occurs five or six
// times among the 5000 rows. Faults are printed but do not stop the run.
void makeDatabases(const std::string& folder) {
  files::makeFolder(folder);
  files::writePath(folder + "rows.sql", R"(
with recursive n(i) as (select 1 union all select i + 1 from n where i < )" +
                                            std::to_string(kPlayers) + R"()
insert into common_player_data (player_id, name, image, battle_id, desc, grow_type, player_type, club, position,
  comment_base, star, shemen, daiqiu, chuanqiu, road, honor_status)
select i, '球员' || i, i, i, '一名速度很快的边锋', 3, 2, 20888, 7, 100 + i % 900, 5, 70, 80, 90, '招募', 0 from n;
create index player.players on common_player_data (player_id);)");
  // The schema has to come before the rows, which insert into its table and index it.
  const std::string schema = places::sources() + "/sample/world/schema.sql";
  sample::Faults faults;
  sample::makeDatabases({{"common", "schema.sql", schema}, {"bench", "rows.sql", folder + "rows.sql"}}, folder, faults);
  for (const std::string& fault : faults) std::fprintf(stderr, "%s\n", fault.c_str());
  // From here on the game's reader uses the same files that Plain opens. The reopening must follow
  // the change of directory.
  files::setWritableDirectory(folder);
  config::reopen();
}

template <class... M>
void fill(Card& card, sqlite3_stmt* row, M... fields) {
  // The comma fold runs from left to right, so the first field takes column 0, the next column 1,
  // and so on. Fields must therefore be passed in the order of the select list.
  int column = 0;
  const auto read = [&]<class T>(T Card::*field) {
    // Chosen at compile time by the field's type. A text column must not be NULL, because SQLite
    // then returns a null pointer, from which a string cannot be assigned.
    if constexpr (std::is_same_v<T, std::string>)
      card.*field = reinterpret_cast<const char*>(sqlite3_column_text(row, column));
    else
      card.*field = sqlite3_column_int(row, column);
    ++column;
  };
  (read(fields), ...);
}

class Plain {
 public:
  Plain(const std::string& folder, const std::string& rest) {
    // With immutable=1 SQLite takes no locks and looks for no changes, so the file must stay
    // untouched while it is open. The parameter only works together with SQLITE_OPEN_URI.
    sqlite3_open_v2(("file:" + folder + "player.db?immutable=1").c_str(), &database_,
                    SQLITE_OPEN_READONLY | SQLITE_OPEN_URI, nullptr);
    // Has to follow the opening directly, before any statement reads the file.
    sqlite3_key(database_, "907381", 6);
    const std::string sql =
        "select player_id,battle_id,name,desc,image,grow_type,player_type,club,position,comment_base,star,shemen,"
        "daiqiu,chuanqiu,jiewei,dingren,qiangduan,liliang,jishu,sudu,pujiu,vs,zhikong,sex,legend,road,skill1,skill2,"
        "skill3,club_add,disposition,honor_status,honor_star from common_player_data " +
        rest;
    sqlite3_prepare_v2(database_, sql.c_str(), -1, &statement_, nullptr);
  }
  // The statement goes first, since sqlite3_close refuses to close a connection that still has
  // one.
  ~Plain() {
    sqlite3_finalize(statement_);
    sqlite3_close(database_);
  }
  void bind(int id) { sqlite3_bind_int(statement_, 1, id); }
  // Returns false at the end of the rows and also on an error; the card is then left as it was.
  bool next(Card& card) {
    if (sqlite3_step(statement_) != SQLITE_ROW) return false;
    fill(card, statement_, &Card::mPlayerId, &Card::mBattleId, &Card::mName, &Card::mDesc, &Card::mImage,
         &Card::mGrowType, &Card::mPlayerType, &Card::mClub, &Card::mSelfPosition, &Card::mCommentBase, &Card::mStar,
         &Card::mSheMen, &Card::mDaiQiu, &Card::mChuanQiu, &Card::mJieWei, &Card::mDingRen, &Card::mQiangDuan,
         &Card::mLiLiang, &Card::mJiShu, &Card::mSuDu, &Card::mPuJiu, &Card::m1VS1, &Card::mZhiKong, &Card::mSex,
         &Card::mLegend, &Card::mRoad, &Card::mSkillId1, &Card::mSkillId2, &Card::mSkillId3, &Card::mClubAdd,
         &Card::mDisposition, &Card::mHonourStaus, &Card::mHonourStar);
    return true;
  }
  // Needed before the next bind, which SQLite rejects on a statement that has been stepped and not
  // reset.
  void reset() { sqlite3_reset(statement_); }

 private:
  sqlite3* database_ = nullptr;
  sqlite3_stmt* statement_ = nullptr;
};

// Runs both alternately, so that other work of the machine affects both.
template <class Ours, class Theirs>
void compare(benchmark::State& state, Ours ours, Theirs theirs) {
  const auto timed = [](auto& work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
  };
  double one = 0, other = 0;
  for (auto _ : state) {
    const double time = timed(ours);
    // Only our side counts as the benchmark's time, which is why the registrations below need
    // UseManualTime.
    state.SetIterationTime(time);
    one += time;
    other += timed(theirs);
  }
  // Built from the sums of all rounds: 3 s against 2.5 s gives 1.2.
  state.counters["ratio"] = one / other;
}

const std::string& folder() {
  static const std::string path = [] {
    const std::string made = std::filesystem::temp_directory_path().string() + "/players-bench/";
    makeDatabases(made);
    return made;
  }();
  return path;
}

void onePlayerById(benchmark::State& state) {
  Plain plain(folder(), "where player_id = ?");
  const PlayerData::Cards none;
  Card card;
  int id = 0;
  // Counts from 1 to 5000 and starts again, as 5000 % 5000 + 1 is 1. Both sides share the counter:
  // in the first round ours reads 1 to 100 and the plain one 101 to 200.
  const auto next = [&] { return id = id % kPlayers + 1; };
  compare(
      state,
      [&] {
        for (int i = 0; i < 100; ++i) PlayerData::getInstance()->getBwcPlayerInfoById(next(), card, none);
      },
      [&] {
        for (int i = 0; i < 100; ++i) {
          plain.bind(next());
          plain.next(card);
          plain.reset();
        }
      });
}
BENCHMARK(onePlayerById)->UseManualTime();

void allPlayers(benchmark::State& state) {
  Plain plain(folder(), "order by comment_base desc");
  compare(
      state,
      [] {
        // Created inside the timed work, so filling and freeing the cards both count, as they do
        // on the other side.
        PlayerData::Cards cards;
        PlayerData::getInstance()->getAllPlayersNoLimit(cards);
      },
      [&] {
        std::vector<Ref<Card>> cards;
        // Each row needs a card of its own, because the list holds references; the last one made
        // stays unused when next returns false.
        for (auto card = make<Card>(); plain.next(*card); card = make<Card>()) cards.push_back(card);
        plain.reset();
      });
}
BENCHMARK(allPlayers)->UseManualTime();

}  // namespace
