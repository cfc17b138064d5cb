#pragma once
#include <json/json.h>

#include <string>
#include <string_view>

#include "engine/base/object.h"

// A text table of the game: an XML property list found by its bare name. Tables stay in memory until files come or go.
//   label->setText(formatted(StringHelp::get("home.xml", "dian"), points));
class StringHelp : public Object {
 public:
  static std::string get(std::string_view fileName, std::string_view key);  // "" for a missing file or key

  static Ref<StringHelp> createWithFileName(std::string_view fileName);  // empty when there is no such file
  std::string getStringForKey(std::string_view key) const;
  const Json::Value& getData() const { return data_; }  // null when no file was read

 private:
  std::string fileName_;
  Json::Value data_;
};
