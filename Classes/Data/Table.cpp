#include "Data/Table.h"

#include <sqlite3.h>

#include <algorithm>
#include <charconv>
#include <filesystem>
#include <unordered_map>

#include "Data/NewDatabases.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/text.h"

namespace config {
namespace {

constexpr const char* kFiles[] = {"cache.db", "player.db", "equip.db"};

// Identifies a prepared statement: the number of its Select, and the rest of its text.
struct StatementKey {
  int select;
  std::string sql;
};
struct StatementLook {
  int select;
  std::string_view sql;
};
struct StatementHash {
  using is_transparent = void;
  size_t operator()(const auto& key) const {
    return std::hash<std::string_view>{}(key.sql) + static_cast<size_t>(key.select);
  }
};
struct StatementEqual {
  using is_transparent = void;
  bool operator()(const auto& a, const auto& b) const { return a.select == b.select && a.sql == b.sql; }
};

struct Connection {
  sqlite3* handle = nullptr;
  // A statement is null here while it runs, so that a row's callback can run the same query.
  std::unordered_map<StatementKey, sqlite3_stmt*, StatementHash, StatementEqual> statements;

  void close() {
    for (auto& [key, statement] : statements) sqlite3_finalize(statement);
    statements.clear();
    sqlite3_close_v2(handle);  // closes at once, or when the last running statement ends
    handle = nullptr;
  }
  ~Connection() { close(); }
};

Connection connections[3];
std::string key = kDefaultKey;
// Number of steps between two checks of a running statement, and of checks until it is stopped.
constexpr int kOftenEnough = 1'000'000, kMostLooks = 50;
thread_local int looks = 0;
int ran = 0;
int rows = 0;
int openings = 0;
std::string opened;  // paths and dates of the files that reopenIfOther() found

// The file can be opened as immutable, since the updater never writes to it, but replaces it.
sqlite3* openFile(const std::string& path) {
  std::string escaped = path;
  for (const auto& [sign, code] : {std::pair{"%", "%25"}, {"#", "%23"}, {"?", "%3f"}})
    escaped = replaceAll(escaped, sign, code);
  const std::string uri = "file:" + escaped + "?immutable=1";
  sqlite3* handle = nullptr;
  if (sqlite3_open_v2(uri.c_str(), &handle, SQLITE_OPEN_READONLY | SQLITE_OPEN_URI | SQLITE_OPEN_NOMUTEX, nullptr) ==
          SQLITE_OK &&
      sqlite3_key(handle, key.data(), static_cast<int>(key.size())) == SQLITE_OK) {
    sqlite3_progress_handler(
        handle, kOftenEnough, [](void*) { return static_cast<int>(++looks > kMostLooks); }, nullptr);
    return handle;
  }
  sqlite3_close_v2(handle);
  return nullptr;
}

std::string faultOf(sqlite3* handle) {
  const std::string fault = sqlite3_errmsg(handle);
  const bool isUnreadable = sqlite3_errcode(handle) == SQLITE_NOTADB;
  return fault + (isUnreadable ? " (it is damaged, or databaseKey in config/settings.json is not its key)" : "");
}

sqlite3* open(Db db) {
  Connection& connection = connections[static_cast<int>(db)];
  const char* file = kFiles[static_cast<int>(db)];
  if (!connection.handle) connection.handle = openFile(files::writableDirectory() + file);
  if (!connection.handle) logWarnOnce(std::string("cannot open ") + file);
  return connection.handle;
}

}  // namespace

bool areReadable(const std::string& folder) {
  // Finds everything that would run code by itself, such as triggers, views and generated columns.
  constexpr const char* kOthers =
      "select 1 from sqlite_master where sql not like 'create table%' and sql not like 'create index%'"
      " and sql not like 'create unique index%' union all select 1 from sqlite_master as one,"
      " pragma_table_xinfo(one.name) as part where one.type = 'table' and part.hidden <> 0";
  return std::ranges::all_of(kFiles, [&](const char* file) {
    std::error_code error;
    if (!std::filesystem::exists(folder + file, error)) return true;
    sqlite3* handle = openFile(folder + file);
    const auto refuse = [](void*, int, char**, char**) { return 1; };
    const bool reads = sqlite3_exec(handle, kOthers, refuse, nullptr, nullptr) == SQLITE_OK;
    const bool hasOthers = sqlite3_errcode(handle) == SQLITE_ABORT;  // "refuse" was called
    if (!reads)
      logInfo("%s is refused: %s", file, hasOthers ? "it contains more than tables and indexes" : faultOf(handle));
    sqlite3_close_v2(handle);
    return reads;
  });
}

int Row::integer(int column) const { return sqlite3_column_int(statement_, column); }

std::string Row::text(int column) const {
  const auto* bytes = reinterpret_cast<const char*>(sqlite3_column_text(statement_, column));
  return bytes ? std::string(bytes, static_cast<size_t>(sqlite3_column_bytes(statement_, column))) : "";
}

void Row::fill(BaseObject& record, std::span<const Field> fields) const {
  int column = 0;
  for (const Field& field : fields) {
    std::visit(
        [&]<class T>(T BaseObject::*place) {
          if constexpr (std::is_same_v<T, std::string>)
            record.*place = text(column);
          else if constexpr (std::is_same_v<T, bool>)
            record.*place = integer(column) == 1;
          else
            record.*place = static_cast<T>(integer(column));
        },
        field.place);
    ++column;
  }
}

Select::Select(const char* table, std::span<const Field> fields) {
  static int last = 0;
  number = ++last;
  for (const Field& field : fields) text += (text.empty() ? "select " : ",") + columnName(field.name);
  text += std::string(" from ") + table + " ";
}

Ran run(Db db, const Select* select, std::string_view sql, std::span<const int> bind, RowCall row) {
  ++ran;
  sqlite3* handle = open(db);
  if (!handle) return Ran::NoOpen;
  auto& statements = connections[static_cast<int>(db)].statements;
  const StatementLook look{select ? select->number : 0, sql};
  auto found = statements.find(look);
  // A statement is taken out of the cache while it runs. If a row's callback runs the same query, that one prepares a
  // second statement. The first to end is put back, the other is freed.
  sqlite3_stmt* statement = found != statements.end() ? std::exchange(found->second, nullptr) : nullptr;
  if (!statement) {
    const std::string whole = (select ? select->text : "") + std::string(sql);
    if (sqlite3_prepare_v3(handle, whole.data(), static_cast<int>(whole.size()), SQLITE_PREPARE_PERSISTENT, &statement,
                           nullptr) != SQLITE_OK) {
      logWarnOnce(formatted("%s: %s: %s", kFiles[static_cast<int>(db)], faultOf(handle), whole));
      return Ran::NoPrepare;
    }
    found = statements.try_emplace({look.select, std::string(sql)}, nullptr).first;
  }
  sqlite3_stmt*& home = found->second;
  const int before = openings;
  looks = 0;
  for (size_t i = 0; i < bind.size(); ++i) sqlite3_bind_int(statement, static_cast<int>(i) + 1, bind[i]);
  while (sqlite3_step(statement) == SQLITE_ROW) {
    ++rows;
    if (!row.call(row.context, Row(statement))) break;
  }
  if (openings != before || home) {  // the file was closed meanwhile, or a row's callback has stored the same statement
    sqlite3_finalize(statement);
  } else {
    sqlite3_reset(statement);
    home = statement;
  }
  return Ran::Done;
}

bool one(Db db, const Select& select, std::span<const Field> fields, BaseObject& record, std::string_view where,
         std::span<const int> bind) {
  bool found = false;
  auto fill = [&](const Row& row) { row.fill(record, fields), found = true; };
  run(db, &select, where, bind, {&fill, [](void* context, const Row& row) {
                                   (*static_cast<decltype(fill)*>(context))(row);
                                   return false;
                                 }});
  return found;
}

std::optional<std::vector<int>> idList(std::string_view ids) {
  std::vector<int> all;
  for (size_t at = 0; at <= ids.size();) {
    const size_t end = std::min(ids.find(',', at), ids.size());
    int value = 0;
    const auto [stop, error] = std::from_chars(ids.data() + at, ids.data() + end, value);
    if (error != std::errc() || stop != ids.data() + end) return std::nullopt;
    all.push_back(value);
    at = end + 1;
  }
  return all;
}

void setKey(const std::string& next) {
  key = next;
  reopen();
}

void reopenIfOther() {
  std::string now;
  std::error_code missing;
  for (const char* file : kFiles) {
    const auto path = std::filesystem::canonical(files::writableDirectory() + file, missing);
    if (missing) continue;
    const auto changed = static_cast<long long>(last_write_time(path, missing).time_since_epoch().count());
    now += path.native() + " " + std::to_string(changed) + "\n";
  }
  if (now == opened) return;
  reopen();
  opened = now;
}

void reopen() {
  opened.clear();
  ++openings;
  for (Connection& connection : connections) connection.close();
}

int opening() { return openings; }

int queriesRun() { return ran; }
int rowsRead() { return rows; }

}  // namespace config
