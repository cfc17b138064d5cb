#pragma once
#include <json/json.h>

#include <string>

struct sqlite3;

namespace sample {

inline constexpr const char* kDatabases[] = {"cache", "player", "equip"};

// Returns the statement that opens the file as this database, with the key from the settings.
std::string attaching(const std::string& path, const std::string& database);

// The config tables of a world that makeWorld() has made. All three databases are open, so that a table is found by its
// name alone.
class Tables {
 public:
  explicit Tables(std::string folder) : folder_(std::move(folder)) {}
  ~Tables();
  Tables(const Tables&) = delete;

  Json::Value query(const std::string& sql);  // returns an array of rows, or a text that says what is wrong

 private:
  void open();
  std::string folder_;
  sqlite3* handle_ = nullptr;
};

}  // namespace sample
