/*
 * Builds the game's databases by running SQL sources over one SQLite connection. The new files are
 * attached to an empty database in memory, filled in one transaction, detached, and renamed to
 * their final names only if no fault was added.
 */
#include <sqlite3.h>

#include <algorithm>
#include <filesystem>

#include "engine/base/text.h"
#include "sample/maker/content.h"
#include "sample/server/tables.h"

namespace sample {
namespace {

struct Writer {
  sqlite3* handle = nullptr;
  ~Writer() { sqlite3_close(handle); }

  // Runs the statements one by one, so that a fault can be reported with its line.
  bool run(const std::string& sql, const std::string& label, Faults& faults) {
    const char* at = sql.c_str();
    while (*at) {
      sqlite3_stmt* statement = nullptr;
      const char* tail = at;
      // Compiles one statement and sets "tail" behind it. For mere spaces or comments the
      // statement stays null with SQLITE_OK, and the loop moves on.
      int code = sqlite3_prepare_v2(handle, at, -1, &statement, &tail);
      while (statement && code == SQLITE_OK && (code = sqlite3_step(statement)) == SQLITE_ROW) code = SQLITE_OK;
      // Copied now, because finalizing can change the connection's message.
      const std::string message = sqlite3_errmsg(handle);
      sqlite3_finalize(statement);
      if (code != SQLITE_OK && code != SQLITE_DONE) {
        const char* start = at;
        while (*start == ' ' || *start == '\n' || *start == '\r' || *start == '\t') ++start;
        const auto line = 1 + std::count(sql.c_str(), start, '\n');
        faults.push_back(formatted("%s:%d: %s: %s", label, line, message, std::string(start).substr(0, 100)));
        // Ends this source only; makeDatabases() goes on with the next one.
        return false;
      }
      at = tail;
    }
    return true;
  }

  std::vector<std::string> column(const std::string& sql) {
    std::vector<std::string> values;
    sqlite3_exec(
        handle, sql.c_str(),
        [](void* into, int, char** cells, char**) {
          static_cast<std::vector<std::string>*>(into)->push_back(cells[0] ? cells[0] : "");
          return 0;
        },
        &values, nullptr);
    return values;
  }
};

}  // namespace

// "folder" must end with a separator, as file names are appended directly.
bool makeDatabases(const Sources& statements, const std::string& folder, Faults& faults) {
  namespace fs = std::filesystem;
  fs::create_directories(folder);
  Writer writer;
  if (sqlite3_open(":memory:", &writer.handle) != SQLITE_OK) return false;
  std::string attach;
  for (const std::string name : kDatabases) {
    const std::string path = folder + name + ".new";
    fs::remove(path);
    attach +=
        attaching(path, name) + formatted(" pragma %s.journal_mode = off; pragma %s.synchronous = off;\n", name, name);
  }
  // The list may already hold faults of earlier steps, so only its growth counts.
  const size_t before = faults.size();
  if (!writer.run(attach + "begin;", "databases", faults)) return false;
  for (const Source& source : statements) writer.run(readSource(source), source.label(), faults);
  // A few tables are in two database files. Their rows are written to the first, and copied to the others here.
  for (const std::string& table : writer.column(
           "select name from (select name from cache.sqlite_master where type = 'table' union all select name from "
           "player.sqlite_master where type = 'table' union all select name from equip.sqlite_master where type = "
           "'table') group by name having count(*) > 1"))
    for (const std::string other : {"player", "equip"})
      if (!writer.column("select 1 from " + other + ".sqlite_master where name = '" + table + "'").empty() &&
          writer.column("select 1 from " + other + "." + table + " limit 1").empty())
        writer.run("insert into " + other + "." + table + " select * from cache." + table, table, faults);
  writer.run("commit;", "databases", faults);
  // Closes the files before they are renamed, which requires the commit above.
  for (const std::string name : kDatabases) writer.run("detach " + name, "databases", faults);
  // After a fault the .new files remain and the existing .db files stay untouched.
  if (faults.size() != before) return false;
  for (const std::string name : kDatabases) fs::rename(folder + name + ".new", folder + name + ".db");
  return true;
}

}  // namespace sample
