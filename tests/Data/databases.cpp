/*
 * Builds throwaway databases for the reader tests and runs lists of readers against them. A
 * Databases object writes its rows to a file, has the sample maker build the databases from schema
 * and rows, and points the writable directory at them until it is destroyed. checkReaders uses
 * such objects for its states with and without data. The writable directory, key and log sink are
 * global, so only one such object can be in effect at a time.
 */
#include "tests/Data/databases.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <sstream>

#include "Data/Table.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "host/desktop/places.h"
#include "sample/maker/content.h"
#include "tests/Data/probe.h"

namespace {

std::string schemaPath() { return places::sources() + "/sample/world/schema.sql"; }

}  // namespace

// The folder name contains characters with a special meaning in URIs, so opening fails if a path
// is not escaped. The process id keeps test processes that run side by side apart.
Databases::Databases(const std::string& rows)
    : folder_(testing::TempDir() + "databases #1 50%25? " + std::to_string(getpid()) + "/"),
      before_(files::writableDirectory()) {
  files::makeFolder(folder_);
  files::writePath(folder_ + "rows.sql", rows);
  sample::Faults faults;
  sample::makeDatabases({{"common", "schema.sql", schemaPath()}, {"test", "rows", folder_ + "rows.sql"}}, folder_,
                        faults);
  EXPECT_EQ(faults, sample::Faults{});
  files::setWritableDirectory(folder_);
  config::reopen();
}

// Reopens in the old directory before the folder is deleted, so that no reader goes on using files
// that are gone.
Databases::~Databases() {
  files::setWritableDirectory(before_);
  config::reopen();
  std::filesystem::remove_all(folder_);
}

// Counts the commas of each "create table" line to get the number of columns: "create table
// common_x (a, b);" gives "insert into common_x values (1,1);". This needs each table on one line
// and no commas inside a column's type.
std::string Databases::ones() {
  std::istringstream schema(files::readPath(schemaPath()).value_or(""));
  std::string all;
  for (std::string line; std::getline(schema, line);) {
    const size_t name = line.find("common_"), columns = line.find('(');
    if (!line.starts_with("create table") || name == std::string::npos) continue;
    const std::string insert = "insert into " + line.substr(name, line.find(' ', name) - name) + " values (1";
    if (all.find(insert) != std::string::npos) continue;  // a table that two databases have
    all += insert;
    for (auto more = std::count(line.begin() + static_cast<long>(columns), line.end(), ','); more > 0; --more)
      all += ",1";
    all += ");\n";
  }
  return all;
}

void checkReaders(std::span<const Operation> operations) {
  const auto findNothing = [&](const std::string& where) {
    for (const Operation& operation : operations) {
      const auto [rows, brought] = operation.run();
      EXPECT_LE(brought, 0) << operation.name << " in " << where;
      // A negative result is accepted only if no row was read.
      EXPECT_TRUE(brought >= 0 || rows == 0) << operation.name << " in " << where;
    }
  };
  std::vector<std::string> warnings;
  setLogSink([&](LogLevel level, const std::string& line) {
    if (level == LogLevel::Warn) warnings.push_back(line);
  });
  {
    Databases ones(Databases::ones());
    for (const Operation& operation : operations) {
      config::reopen();
      const auto [rows, brought] = operation.run();
      EXPECT_GT(rows, 0) << operation.name;
      EXPECT_NE(brought, 0) << operation.name;
    }
    // Checked before the key changes, because the states that follow may log warnings.
    EXPECT_EQ(warnings, std::vector<std::string>());
    config::setKey("000000");
    findNothing("wrongly keyed databases");
    config::setKey("907381");
  }
  {
    Databases empty;
    findNothing("empty databases");
    files::setWritableDirectory("/nowhere/");
    config::reopen();
    findNothing("missing databases");
  }
  // The sink refers to the local list of warnings and must not outlive it.
  setLogSink({});
}
