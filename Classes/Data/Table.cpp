#include "Data/Table.h"

#include <sqlite3.h>

#include <charconv>
#include <unordered_map>

#include "engine/base/files.h"
#include "engine/base/log.h"

namespace config {
namespace {

constexpr const char* kFiles[] = {"cache.db", "player.db", "equip.db"};

struct Connection {
  sqlite3* handle = nullptr;
  std::unordered_map<std::string, sqlite3_stmt*, TextHash, std::equal_to<>> statements;

  void close() {
    for (auto& [sql, statement] : statements) sqlite3_finalize(statement);
    statements.clear();
    sqlite3_close(handle);
    handle = nullptr;
  }
  ~Connection() { close(); }
};

Connection connections[3];
std::string key = "907381";
int ran = 0;

sqlite3* open(Db db) {
  Connection& connection = connections[static_cast<int>(db)];
  if (connection.handle) return connection.handle;
  const std::string path = files::writableDirectory() + kFiles[static_cast<int>(db)];
  // Nothing writes to the file while it is open: the updater puts a new one in its place.
  const std::string uri = "file:" + path + "?immutable=1";
  if (sqlite3_open_v2(uri.c_str(), &connection.handle, SQLITE_OPEN_READONLY | SQLITE_OPEN_URI, nullptr) == SQLITE_OK &&
      sqlite3_key(connection.handle, key.data(), static_cast<int>(key.size())) == SQLITE_OK)
    return connection.handle;
  connection.close();
  logWarnOnce(std::string("cannot open ") + kFiles[static_cast<int>(db)]);
  return nullptr;
}

}  // namespace

int Row::integer(int column) const { return sqlite3_column_int(statement_, column); }

std::string Row::text(int column) const {
  const auto* bytes = reinterpret_cast<const char*>(sqlite3_column_text(statement_, column));
  return bytes ? std::string(bytes, static_cast<size_t>(sqlite3_column_bytes(statement_, column))) : "";
}

void Row::fill(BaseObject& record, std::span<const Field> fields) const {
  for (int column = 0; column < static_cast<int>(fields.size()); ++column)
    std::visit(
        [&]<class T>(T BaseObject::*place) {
          if constexpr (std::is_same_v<T, std::string>)
            record.*place = text(column);
          else
            record.*place = static_cast<T>(integer(column));
        },
        fields[static_cast<size_t>(column)].place);
}

Ran run(Db db, std::string_view sql, std::span<const int> bind, RowCall row) {
  ++ran;
  sqlite3* handle = open(db);
  if (!handle) return Ran::NoOpen;
  auto& statements = connections[static_cast<int>(db)].statements;
  sqlite3_stmt* statement = nullptr;
  if (auto found = statements.find(sql); found != statements.end()) std::swap(statement, found->second);
  if (!statement && sqlite3_prepare_v3(handle, sql.data(), static_cast<int>(sql.size()), SQLITE_PREPARE_PERSISTENT,
                                       &statement, nullptr) != SQLITE_OK) {
    logWarnOnce(format("%s: %s: %s", kFiles[static_cast<int>(db)], sqlite3_errmsg(handle), sql));
    return Ran::NoPrepare;
  }
  for (size_t i = 0; i < bind.size(); ++i) sqlite3_bind_int(statement, static_cast<int>(i) + 1, bind[i]);
  while (sqlite3_step(statement) == SQLITE_ROW && row.call(row.context, Row(statement))) {
  }
  sqlite3_reset(statement);
  sqlite3_clear_bindings(statement);
  // A statement is out of the map while it runs, so that a row may ask the same question again.
  auto [place, fresh] = statements.try_emplace(std::string(sql), statement);
  if (!fresh) std::swap(place->second, statement);
  if (!fresh) sqlite3_finalize(statement);
  return Ran::Done;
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

void reopen() {
  for (Connection& connection : connections) connection.close();
}

int queriesRun() { return ran; }

}  // namespace config
