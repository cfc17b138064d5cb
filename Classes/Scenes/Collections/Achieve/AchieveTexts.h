/*
 * Names the table that holds the texts about achievements.
 */
#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable achieveText{"achieve.xml"};
