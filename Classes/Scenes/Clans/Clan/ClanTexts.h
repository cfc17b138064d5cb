#pragma once
#include <string>

#include "Base/TextTable.h"

// A text of the clan; with arguments it serves as their format.
inline constexpr TextTable clanText{"clanNew.xml"};
