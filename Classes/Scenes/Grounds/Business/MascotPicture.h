#pragma once
#include "Control/GmControl.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

// Returns the mascot's picture, or a default picture while the app does not show the real ones.
inline std::string mascotPicture(const char* name, int type) {
  const std::string real = formatted(name, type);
  return AuditUtil::getInstance()->getResFlag() ? real : GmControl::getImageNameOrDefault("default_" + real, real);
}
