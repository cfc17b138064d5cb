#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable reviewText{"stars.xml"};

// Those of the entry screen stand with the activities.
inline constexpr TextTable reviewEntryText{"activity.xml"};
