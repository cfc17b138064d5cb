#pragma once
#include "Base/ConfigInfo.h"
#include "engine/base/text.h"

// Returns the key of a setting that is saved for each club on this phone separately.
inline std::string clubSettingKey(std::string_view name) {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  return formatted("%d-%d-%s", config.getLatestServerId(), config.getUid(), name);
}
