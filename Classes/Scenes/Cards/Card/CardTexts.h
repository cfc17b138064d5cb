/*
 * Names the text tables of "reinforce.xml" and "popup.xml" for constant expressions.
 */
#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable cardWord{"reinforce.xml"};

inline constexpr TextTable cardMessage{"popup.xml"};
