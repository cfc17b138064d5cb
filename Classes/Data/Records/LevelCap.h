#pragma once

// The highest level of a player, or of a piece of equipment, with so many stars.
constexpr int levelCap(int star) { return star * 10; }

inline constexpr int kHighestStar = 12;  // of anything that has stars; more than these are never drawn
