#pragma once
#include "Base/ConfigInfo.h"
#include "engine/base/text.h"

// Under this key the settings hold when the account last opened the help, in seconds of the server's clock.
inline std::string helpVisitKey() {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  return format("%d-%d-coach", config.getLatestServerId(), config.getUid());
}
