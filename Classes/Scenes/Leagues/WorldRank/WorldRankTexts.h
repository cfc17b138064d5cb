/*
 * Names the text table of the world ranking as a shared constant.
 */
#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable worldRankText{"worldrank.xml"};
