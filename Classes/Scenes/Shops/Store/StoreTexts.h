/*
 * Names the two text tables that the store reads from.
 */
#pragma once
#include <string>

#include "Base/TextTable.h"

inline constexpr TextTable storeText{"store.xml"};
inline constexpr TextTable priceText{"worldrank.xml"};  // of the rows
