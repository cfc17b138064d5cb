/*
 * Gives card code one shared table of texts from cardinfo.xml.
 */
#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable cardText{"cardinfo.xml"};
