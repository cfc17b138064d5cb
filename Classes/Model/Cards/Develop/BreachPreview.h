#pragma once
#include <string>
#include <vector>

#include "Data/Records/PlayerInstanceVo.h"

// What a breakthrough stage does to a player.
namespace breach {

struct Attribute {
  int kind, value, gain;
  bool operator==(const Attribute&) const = default;
};
// The group of attributes that his first skill works on, the skill's own first; none without such a skill.
std::vector<Attribute> attributes(const PlayerInstanceVo& before, const PlayerInstanceVo& after);

int growValue(int growType);
int shownRating(const PlayerInstanceVo& player);

// "changes": the stage's "kind-value#kind-value".
void applyStage(const std::string& changes, PlayerInstanceVo& player);

}  // namespace breach
