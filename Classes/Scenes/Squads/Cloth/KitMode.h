#pragma once
#include "Base/TextKey.h"
#include "Model/Squads/Cloth/ClothModel.h"

class SquadData;

// Whom the kit screens dress. Every squad chooses among the club's kits; only the club makes and evolves them.
//   struct ClanClothLayer : ClothLayer { ClanClothLayer() : ClothLayer(kClanKits) {} };
struct KitMode {
  SquadData& (*squad)() = nullptr;  // none: the club
  bool (ClothModel::*use)(int debrisId, Call<>) = &ClothModel::use;
  TextKey noEvolving{}, noMaking{};  // what another squad says in place of that

  bool evolves() const { return !squad; }
  int club() const;
  const ClothInfoVo& worn() const;
  bool wears(const ClothInfoVo& kit) const { return kit.getDebrisId() == worn().getDebrisId(); }
  const IntDictionary& bonuses() const;  // tenths of a percent, by kind
};
inline constexpr KitMode kClubKits{};
