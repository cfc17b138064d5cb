/*
 * Turns an icon number into the club icon's string through AuditUtil.
 */
#pragma once
#include "Util/Phone/AuditUtil.h"

inline std::string peakCrest(int icon) { return AuditUtil::getInstance()->getClubIcon(icon); }
