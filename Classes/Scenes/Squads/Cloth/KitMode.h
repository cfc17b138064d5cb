#pragma once
#include "Base/TextKey.h"
#include "Model/Squads/Cloth/ClothModel.h"

class SquadData;

// Whom the kit screens dress. Only the club makes and evolves kits.
//   struct ClanClothLayer : ClothLayer { ClanClothLayer() : ClothLayer(kClanKits) {} };
struct KitMode {
  SquadData& (*squad)() = nullptr;  // none: the club
  bool (ClothModel::*use)(int debrisId, Call<>) = &ClothModel::use;
  TextKey noEvolving{}, noMaking{};  // what another squad says in place of that
  // A list of its own, asked for whenever the bag is opened; none: the squad chooses among the club's kits.
  Dictionary<ClothInfoVo>& (*ownKits)() = nullptr;
  bool (ClothModel::*bag)(Call<>) = &ClothModel::bag;
  bool answerDresses = true;  // the answer to "use" has put the kit on; else the screen does, as it does for the club

  bool evolves() const { return !squad; }
  int club() const;
  Dictionary<ClothInfoVo>& kits() const;
  void takeBag(const ClothModel& model) const;
  void dress(ClothInfoVo& kit) const;  // with the bonuses and powers that follow
  const ClothInfoVo& worn() const;
  bool wears(const ClothInfoVo& kit) const { return kit.getDebrisId() == worn().getDebrisId(); }
  const IntDictionary& bonuses() const;  // tenths of a percent, by kind
};
inline constexpr KitMode kClubKits{};

inline constexpr int kKitBonuses[] = {99, 1, 2, 4, 8, 0, 20888, 21000};  // kinds, as the hub's labels 1 to 8 show them
