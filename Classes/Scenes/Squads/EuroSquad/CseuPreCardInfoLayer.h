#pragma once
#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"

// What a lent player wears. Players and equipment of different clubs may have the same ids, so each has his own.
struct LentOutfit : Object {
  EquipPower::Pieces pieces;
  EquipPower::Remoulds remoulds;
  EquipPower::Souls souls;  // they don't come with him
  EquipPower power() const { return {pieces, remoulds, souls, kRule}; }
  static constexpr EquipPower::Rule kRule{.identification = false, .wholeBoost = true};
};
GearStore lentGear();  // of the player whose card was opened last

// The card of a player who is lent to the country's team, or offered to it: only to look at.
class CseuPreCardInfoLayer : public CardScreen {
 public:
  CseuPreCardInfoLayer(const ConfigCardItem& card, const Ref<LentOutfit>& outfit);
  PlayerInstanceVo* livePlayer() const override;

 private:
  void addPages() override;
};
