#pragma once
#include <string>

#include "engine/scene/geometry.h"

inline constexpr Color kChampionColor{255, 168, 0};

// The name of a cross-server champion is orange wherever it stands.
//   name->setColor(clubNameColor(rank.getUid()));
Color clubNameColor(const std::string& uid, Color otherwise = colors::white);
