/*
 * Gives the ladder's text table and picture names such as ladder_rank_3.png for tier 3.
 */
#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable ladderText{"ladder.xml"};

inline std::string tierPicture(int tier) { return format("ladder_rank_%d.png", tier); }
