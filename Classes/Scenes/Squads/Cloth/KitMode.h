#pragma once
#include "Base/TextKey.h"
#include "Model/Squads/Cloth/ClothModel.h"

class SquadData;

// The squad whose kit is shown and changed. Only the club's own kits can be made and evolved.
//   struct ClanClothLayer : ClothLayer { ClanClothLayer() : ClothLayer(kClanKits) {} };
struct KitMode {
  SquadData& (*squad)() = nullptr;  // null: the club's own team
  bool (ClothModel::*use)(int debrisId, Call<>) = &ClothModel::use;
  TextKey noEvolving{}, noMaking{};  // messages of a squad that can't evolve or make kits
  // The squad's own list of kits, loaded whenever the bag opens. Null: the squad wears the club's kits.
  Dictionary<ClothInfoVo>& (*ownKits)() = nullptr;
  bool (ClothModel::*bag)(Call<>) = &ClothModel::bag;
  bool answerDresses = true;  // the response to "use" updates the worn kit; otherwise the screen does, as for the club

  bool evolves() const { return !squad; }
  int club() const;
  Dictionary<ClothInfoVo>& kits() const;
  void takeBag(const ClothModel& model) const;
  void dress(ClothInfoVo& kit) const;  // puts the kit on and recomputes bonuses and powers
  const ClothInfoVo& worn() const;
  bool wears(const ClothInfoVo& kit) const { return kit.getDebrisId() == worn().getDebrisId(); }
  const IntDictionary& bonuses() const;  // tenths of a percent, by kind
};
inline constexpr KitMode kClubKits{};

// Kinds, in the order of the kit hub's labels 1 to 8.
inline constexpr int kKitBonuses[] = {99, 1, 2, 4, 8, 0, 20888, 21000};
