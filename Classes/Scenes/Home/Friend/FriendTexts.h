/*
 * Gives access to the texts of friend.xml through one table shared by all users of this header.
 */
#pragma once
#include <string>

#include "Base/TextTable.h"

inline constexpr TextTable friendText{"friend.xml"};
