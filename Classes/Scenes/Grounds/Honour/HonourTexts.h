/*
 * Gives the honour hall one shared table over stadium.xml.
 */
#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable hallText{"stadium.xml"};
