#pragma once
#include <json/json.h>

#include <string>

struct sqlite3;

namespace sample {

inline constexpr const char* kDatabases[] = {"cache", "player", "equip"};

// Returns the statement that opens the file as this database, with the key from the settings.
std::string attaching(const std::string& path, const std::string& database);

// The config tables of a made world, as the server reads them: each is found by its name alone.
class Tables {
 public:
  explicit Tables(std::string folder) : folder_(std::move(folder)) {}
  ~Tables();
  Tables(const Tables&) = delete;

  Json::Value query(const std::string& sql);  // a list of rows, or a text that says what is wrong

 private:
  void open();
  std::string folder_;
  sqlite3* handle_ = nullptr;
};

}  // namespace sample
