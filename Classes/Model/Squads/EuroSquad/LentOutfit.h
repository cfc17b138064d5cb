#pragma once
#include "Util/Power/EquipPower.h"

// What a lent player wears. Players and equipment of different clubs may have the same ids, so each has his own.
struct LentOutfit : Object {
  static constexpr EquipPower::Rule kRule{.identification = false, .wholeBoost = true};
  EquipPower power() const { return {pieces, remoulds, souls, kRule}; }

  EquipPower::Pieces pieces;
  EquipPower::Remoulds remoulds;
  EquipPower::Souls souls;  // they don't come with him
};
