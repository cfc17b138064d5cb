#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Squads/EuroSquad/LentOutfit.h"

// Players who are lent to a country's team or offered to it, each with what he wears. They count by themselves: neither
// place nor club nor coaches matter.
class CsPrepareData : public Object {
 public:
  void add(const Ref<PlayerInstanceVo>& player);  // first, then what they wear, then its remoulds
  void add(const Ref<EquipmentInstanceVo>& piece);
  void add(const Ref<EquipRemouldVo>& line);
  void calcAllPlayerZhanli();
  int calcPlayerZhanli(PlayerInstanceVo& player, bool recompute);  // the rating; false: from the power he has

  const TextDictionary<PlayerInstanceVo>& players() const { return players_; }  // "player-offer", as they were listed
  Ref<LentOutfit> outfitOf(const PlayerInstanceVo& player) const;

 private:
  TextDictionary<PlayerInstanceVo> players_;
  TextDictionary<LentOutfit> outfits_;
};
