#pragma once

// Returns the highest level of a player or a piece of equipment with this number of stars.
constexpr int levelCap(int star) { return star * 10; }

inline constexpr int kHighestStar = 12;  // of anything that has stars; more are never shown
