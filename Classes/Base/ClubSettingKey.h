#pragma once
#include "Base/ConfigInfo.h"
#include "engine/base/text.h"

// The key of a setting that each club on this phone has for itself.
inline std::string clubSettingKey(std::string_view name) {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  return formatted("%d-%d-%s", config.getLatestServerId(), config.getUid(), name);
}
