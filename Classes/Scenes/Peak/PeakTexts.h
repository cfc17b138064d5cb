/*
 * Fetches texts from match.xml with their arguments filled in, and crests by icon number.
 */
#pragma once
#include "Base/TextKey.h"
#include "Util/Phone/AuditUtil.h"

template <class... A>
std::string peakText(const char* key, const A&... arguments) {
  return TextKey{"match.xml", key}.text(arguments...);
}

inline std::string peakCrest(int icon) { return AuditUtil::getInstance()->getClubIcon(icon); }
