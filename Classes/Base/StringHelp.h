#pragma once
#include <json/json.h>

#include <string>
#include <string_view>

#include "engine/base/object.h"

// A text table of the game: an XML property list that is found by its file name, without a folder. Tables stay in
// memory until files are added or removed.
//   label->setText(formatted(StringHelp::get("home.xml", "dian"), points));
class StringHelp : public Object {
 public:
  static std::string get(std::string_view fileName, std::string_view key);  // "" for a missing file or key

  static Ref<StringHelp> createWithFileName(std::string_view fileName);  // an empty table if there is no such file
  std::string getStringForKey(std::string_view key) const;
  const Json::Value& getData() const { return data_; }  // null when no file was read

 private:
  std::string fileName_;
  Json::Value data_;
};
