/*
 * Finds texts by file name and key. A table is read once and shared by later calls, until files
 * change and all tables are dropped. A key that the first file lacks is looked up in a merged
 * table of the other files with that name, which is built only when such a key is first needed.
 */
#include "Base/StringHelp.h"

#include "Data/CoreHooks.h"
#include "engine/base/dictionary.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/propertylist.h"

namespace {
// The comma expression sets the hook while the program's static objects are initialized; the
// constant exists only to run it.
const bool kGivesTexts = (coreHooks.text = &StringHelp::get, true);

// Looks a key up in the other files of the same name. The first file found may be a translation or an update that lacks
// the key.
std::string fromTablesBehind(const std::string& fileName, std::string_view key) {
  // By file name: the texts of all files with this name, except the first one that is found.
  static TextDictionary<Box<Json::Value>> tables;
  static int version = 0;
  if (files::changedSince(version)) tables.clear();
  if (!tables.at(fileName)) {
    const std::string inFront = files::find(fileName);
    std::vector<std::string> paths;
    for (std::string folder : files::searchPaths()) {
      if (!folder.ends_with('/')) folder += '/';
      paths.push_back(folder.starts_with('/') ? folder + fileName : files::findShipped(folder + fileName));
    }
    paths.push_back(files::findStandIn(fileName));
    Json::Value texts{Json::objectValue};
    for (const std::string& path : paths) {
      // The file in front is skipped, since its table has already been searched. The others are
      // merged in search order, and the first text found for a name stays.
      const auto bytes = path == inFront ? std::nullopt : files::readPath(path);
      const Json::Value table = bytes ? parsePropertyList(*bytes) : Json::Value();
      if (!table.isObject()) continue;
      for (const std::string& name : table.getMemberNames())
        if (!texts.isMember(name)) texts[name] = table[name];
    }
    tables.set(fileName, make<Box<Json::Value>>(texts));
  }
  return text(tables.at(fileName)->value, key);
}

}  // namespace

Ref<StringHelp> StringHelp::createWithFileName(std::string_view fileName) {
  static TextDictionary<StringHelp> tables;
  static int version = 0;
  if (files::changedSince(version)) tables.clear();
  if (StringHelp* known = tables.at(fileName)) return Ref(known);
  auto table = make<StringHelp>();
  table->fileName_ = fileName;
  table->data_ = readPropertyList(fileName);
  // An empty table is kept too, so a missing file is not read again for each text.
  tables.set(table->fileName_, table);
  return table;
}

std::string StringHelp::getStringForKey(std::string_view key) const {
  // Only a table that was read but lacks the key leads to the other files. Without any table the
  // result is "" and nothing is logged here, and a value that is not a string also gives "".
  if (data_.isObject() && !data_.isMember(std::string(key))) {
    std::string behind = fromTablesBehind(fileName_, key);
    if (behind.empty()) logWarnOnce("no text \"" + std::string(key) + "\" in " + fileName_);
    return behind;
  }
  const Json::Value& value = member(data_, key);
  return value.isString() ? value.asString() : "";
}

std::string StringHelp::get(std::string_view fileName, std::string_view key) {
  return createWithFileName(fileName)->getStringForKey(key);
}
