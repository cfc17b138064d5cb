#pragma once
#include "Util/Power/EquipPower.h"

// The equipment of a lent player. Players and equipment of different clubs may have the same ids, so each player has an
// outfit of his own.
struct LentOutfit : Object {
  static constexpr EquipPower::Rule kRule{.identification = false, .wholeBoost = true};
  EquipPower power() const { return {pieces, remoulds, souls, kRule}; }

  EquipPower::Pieces pieces;
  EquipPower::Remoulds remoulds;
  EquipPower::Souls souls;  // always empty: souls are not lent with the player
};
