#pragma once
#include "Base/StringHelp.h"
#include "Data/Items/SouvenirData.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

inline std::string souvenirText(const std::string& key) { return StringHelp::get("souvenir.xml", key); }
inline std::string souvenirText(const std::string& key, int number) { return format(souvenirText(key), number); }

inline std::string largePicture(const SouvenirVo& souvenir) {
  return AuditUtil::getInstance()->getSouvenirIcon(souvenir.getPic(), true);
}
