#pragma once

// The highest level of a player, or of a piece of equipment, with so many stars.
constexpr int levelCap(int star) { return star * 10; }
