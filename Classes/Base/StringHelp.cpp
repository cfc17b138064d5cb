#include "Base/StringHelp.h"

#include "Data/Given.h"
#include "engine/base/dictionary.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/propertylist.h"

namespace {
const bool kGivesTexts = (given.text = &StringHelp::get, true);
}

Ref<StringHelp> StringHelp::createWithFileName(std::string_view fileName) {
  static TextDictionary<StringHelp> tables;
  static int version = 0;
  if (files::changedSince(version)) tables.clear();
  if (StringHelp* known = tables.at(fileName)) return Ref(known);
  auto table = make<StringHelp>();
  table->fileName_ = fileName;
  table->data_ = readPropertyList(fileName);
  tables.set(table->fileName_, table);
  return table;
}

std::string StringHelp::getStringForKey(std::string_view key) const {
  if (data_.isObject() && !data_.isMember(std::string(key)))
    logWarnOnce("no text \"" + std::string(key) + "\" in " + fileName_);
  const Json::Value& value = member(data_, key);
  return value.isString() ? value.asString() : "";
}

std::string StringHelp::get(std::string_view fileName, std::string_view key) {
  return createWithFileName(fileName)->getStringForKey(key);
}
