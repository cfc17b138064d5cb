#pragma once
#include <array>

#include "Data/Records/PlayerInstanceVo.h"

// The eleven players of an opponent, in the order of their positions.
struct PlayerBattleVo : BaseObject {
  FIELD(int, FormationId)
  std::array<PlayerInstanceVo, 11> players;
};
