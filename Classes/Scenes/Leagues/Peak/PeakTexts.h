/*
 * Gives the arena's pages their text table and club crests.
 */
#pragma once
#include "Base/TextTable.h"
#include "Util/Phone/AuditUtil.h"

inline constexpr TextTable peakText{"match.xml"};

inline std::string peakCrest(int icon) { return AuditUtil::getInstance()->getClubIcon(icon); }
