#include "Base/Keys.h"

#include <optional>

#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"

namespace {

std::optional<Keys> all;

Keys read(const std::string& path) {
  const auto bytes = files::readPath(path);
  if (!bytes) logWarn("no keys, no addresses: config/settings.json is missing");
  const Json::Value file = parseJson(bytes.value_or("{}"));
  Keys k;
  k.database = text(file, "databaseKey");
  k.script = text(file, "scriptKey");
  size_t place = 0;
  for (const Json::Value& key : list(file, "signingKeys"))
    if (place < k.signing.size()) k.signing[place++] = text(key);
  k.escapedJson = number(file, "escapedJson") != 0;
  k.updateBaseUrl = text(file, "updateBaseUrl");
  k.cdnBaseUrl = text(file, "cdnBaseUrl");
  k.clickReportBaseUrl = text(file, "clickReportBaseUrl");
  k.filingSiteUrl = text(file, "filingSiteUrl");
  k.customerServiceUrl = text(file, "customerServiceUrl");
  return k;
}

}  // namespace

Keys& keys() {
  if (!all) loadKeys(files::find("config/settings.json"));
  return *all;
}

void loadKeys(const std::string& path) { all = read(path); }
