/*
 * Offers the texts of society.xml through one shared table.
 */
#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable societyText{"society.xml"};
