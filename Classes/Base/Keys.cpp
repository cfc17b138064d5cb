/*
 * Reads the keys and addresses of the build from a JSON file into one shared object, at the first
 * call of keys() or whenever loadKeys() is called. Missing values do not stop the program: they
 * are collected and logged in one warning. A reload assigns to the same object, so references from
 * keys() stay valid but see the new values.
 */
#include "Base/Keys.h"

#include <algorithm>
#include <optional>

#include "Data/NewDatabases.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"

namespace {

std::optional<Keys> all;

Keys read(const std::string& path) {
  const auto bytes = files::readPath(path);
  const Json::Value file = parseJson(bytes.value_or(""));
  const std::string name = path.empty() ? "config/settings.json" : path;
  if (!file.isObject())
    logWarnOnce("the game has no keys and no addresses: " + name + (bytes ? " is not valid JSON" : " is missing"));
  std::string missing;
  const auto miss = [&](const std::string& member) { missing += (missing.empty() ? "" : ", ") + member; };
  const auto setting = [&](const char* member) {
    std::string value = text(file, member);
    if (value.empty()) miss(member);
    return value;
  };
  Keys k;
  k.database = setting("databaseKey");
  // The default replaces a missing key, yet setting() has already noted the member for the
  // warning.
  if (k.database.empty()) k.database = config::kDefaultKey;
  k.script = setting("scriptKey");
  // Keys after the fifth are ignored. With only three in the file, the last two places stay empty
  // and are reported below.
  size_t place = 0;
  for (const Json::Value& key : list(file, "signingKeys"))
    if (place < k.signing.size()) k.signing[place++] = text(key);
  k.escapedJson = number(file, "escapedJson") != 0;
  k.updateBaseUrl = setting("updateBaseUrl");
  k.cdnBaseUrl = setting("cdnBaseUrl");
  k.clickReportBaseUrl = setting("clickReportBaseUrl");
  k.filingSiteUrl = setting("filingSiteUrl");
  k.customerServiceUrl = setting("customerServiceUrl");
  if (std::ranges::count(k.signing, "") > 0) miss("signingKeys (five are needed)");
  // If the file is no JSON object, the first warning has already said so, and listing every member
  // would add nothing.
  if (file.isObject() && !missing.empty()) logWarnOnce(name + " has no value for " + missing);
  return k;
}

}  // namespace

Keys& keys() {
  if (!all) loadKeys(files::find("config/settings.json"));
  return *all;
}

void loadKeys(const std::string& path) { all = read(path); }
