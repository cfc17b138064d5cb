#pragma once
#include "Control/GmControl.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

// A mascot has a default picture where the real ones are not chosen.
inline std::string mascotPicture(const char* name, int type) {
  const std::string real = formatted(name, type);
  return AuditUtil::getInstance()->getResFlag() ? real : GmControl::getImageNameOrDefault("default_" + real, real);
}
