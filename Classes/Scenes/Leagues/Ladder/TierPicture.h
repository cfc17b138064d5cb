/*
 * Builds the picture name for a tier, such as ladder_rank_3.png for 3.
 */
#pragma once
#include "engine/base/text.h"

inline std::string tierPicture(int tier) { return formatted("ladder_rank_%d.png", tier); }
