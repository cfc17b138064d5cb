#pragma once
#include "engine/base/text.h"

inline std::string tierPicture(int tier) { return format("ladder_rank_%d.png", tier); }
