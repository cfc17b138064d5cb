#pragma once
#include <array>

#include "Data/Records/PlayerInstanceVo.h"

// The eleven of an opponent, in the order of their places.
struct PlayerBattleVo : BaseObject {
  FIELD(int, FormationId)
  std::array<PlayerInstanceVo, 11> players;
};
