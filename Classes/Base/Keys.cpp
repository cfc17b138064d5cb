#include "Base/Keys.h"

#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"

Keys& keys() {
  static Keys all = [] {
    const auto bytes = files::read("config/settings.json");
    if (!bytes) logWarn("config/settings.json is missing: no keys, no addresses");
    const Json::Value file = parseJson(bytes.value_or("{}"));
    Keys k;
    k.database = text(file, "databaseKey");
    k.script = text(file, "scriptKey");
    int place = 0;
    for (const Json::Value& key : list(file, "signingKeys"))
      if (place < 5) k.signing[place++] = text(key);
    k.escapedJson = number(file, "escapedJson") != 0;
    k.updateBaseUrl = text(file, "updateBaseUrl");
    k.cdnBaseUrl = text(file, "cdnBaseUrl");
    k.filingSiteUrl = text(file, "filingSiteUrl");
    return k;
  }();
  return all;
}
