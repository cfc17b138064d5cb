#pragma once
#include "Base/TextTable.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/base/text.h"

inline constexpr TextTable helpText{"newhelp.xml"};
inline void helpToast(const std::string& key) { CommonTip::show(helpText(key)); }
