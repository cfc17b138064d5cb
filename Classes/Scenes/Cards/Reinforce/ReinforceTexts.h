#pragma once
#include "Base/TextTable.h"
#include "Scenes/Common/Pops/CommonTip.h"

inline constexpr TextTable reinforceText{"reinforce.xml"};

inline void reinforceTip(const char* key) { CommonTip::show(reinforceText(key)); }
