#pragma once
#include <string>
#include <vector>

#include "Data/Records/PlayerInstanceVo.h"

// The effects of a breakthrough stage on a player.
namespace breach {

struct Attribute {
  int kind, value, gain;
  bool operator==(const Attribute&) const = default;
};
// Returns the group of attributes that the player's first skill works on, the skill's own attribute first. Returns
// nothing without such a skill.
std::vector<Attribute> attributes(const PlayerInstanceVo& before, const PlayerInstanceVo& after);

int growValue(int growType);
int shownRating(const PlayerInstanceVo& player);

// "changes": the stage's entry in the table, "kind-value#kind-value".
void applyStage(const std::string& changes, PlayerInstanceVo& player);

}  // namespace breach
