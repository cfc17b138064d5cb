/*
 * Gives other code two text tables, each bound to its XML file.
 */
#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable careerText{"career.xml"};
inline constexpr TextTable careerPopText{"popup.xml"};
