#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable settingText{"setting.xml"};
