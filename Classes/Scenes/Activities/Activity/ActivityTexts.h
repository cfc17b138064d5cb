/*
 * Names activity.xml as one text table shared by its includers.
 */
#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable activityText{"activity.xml"};
