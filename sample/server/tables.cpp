/*
 * Runs SQL over the config databases through one in-memory SQLite connection, to which each
 * database file found in the folder is attached. The first query opens the connection, and the
 * destructor closes it. Results become JSON: an array of rows, or the error message as a text.
 */
#include "sample/server/tables.h"

#include <sqlite3.h>

#include "Base/Keys.h"
#include "engine/base/files.h"
#include "engine/base/text.h"

namespace sample {

std::string attaching(const std::string& path, const std::string& database) {
  // Doubled quotes keep a path such as "it's.db" inside its SQL literal.
  return formatted("attach '%s' as %s key '%s';", replaceAll(path, "'", "''"), database,
                   replaceAll(keys().database, "'", "''"));
}

Tables::~Tables() { sqlite3_close(handle_); }

void Tables::open() {
  sqlite3_open(":memory:", &handle_);
  for (const std::string name : kDatabases) {
    const std::string path = folder_ + name + ".db";
    if (!files::isFile(path)) continue;
    sqlite3_exec(handle_, attaching(path, name).c_str(), nullptr, nullptr, nullptr);
  }
  // Holds for the whole connection, so a statement that would write fails in query().
  sqlite3_exec(handle_, "pragma query_only = on", nullptr, nullptr, nullptr);
}

Json::Value Tables::query(const std::string& sql) {
  if (!handle_) open();
  sqlite3_stmt* statement = nullptr;
  if (sqlite3_prepare_v2(handle_, sql.c_str(), -1, &statement, nullptr) != SQLITE_OK) return sqlite3_errmsg(handle_);
  Json::Value rows{Json::arrayValue};
  while (sqlite3_step(statement) == SQLITE_ROW) {
    Json::Value& row = rows.append(Json::objectValue);
    for (int column = 0; column < sqlite3_column_count(statement); ++column) {
      const char* name = sqlite3_column_name(statement, column);
      const int type = sqlite3_column_type(statement, column);
      // NULL gets no key in the row; numbers become doubles, even integers.
      if (type == SQLITE_TEXT)
        row[name] = reinterpret_cast<const char*>(sqlite3_column_text(statement, column));
      else if (type != SQLITE_NULL)
        row[name] = sqlite3_column_double(statement, column);
    }
  }
  // Repeats an error that ended the steps early, so that incomplete rows are not returned.
  if (sqlite3_finalize(statement) != SQLITE_OK) return sqlite3_errmsg(handle_);
  return rows;
}

}  // namespace sample
