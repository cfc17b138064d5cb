#pragma once
#include <string>

#include "engine/scene/geometry.h"

inline constexpr Color kChampionColor{255, 168, 0};

// Returns the colour of a club's name: orange for champions of the competitions across servers, "otherwise" for all
// others.
//   name->setColor(clubNameColor(rank.getUid()));
Color clubNameColor(const std::string& uid, Color otherwise = colors::white);
