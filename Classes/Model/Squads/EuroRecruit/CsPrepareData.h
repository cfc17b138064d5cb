#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Squads/EuroSquad/LentOutfit.h"

// Players who are lent to a country's team or offered to it, each with his equipment. Position, club and coaches don't
// affect their ratings.
class CsPrepareData : public Object {
 public:
  // Players have to be added first, then their equipment, then its remoulds.
  void add(const Ref<PlayerInstanceVo>& player);
  void add(const Ref<EquipmentInstanceVo>& piece);
  void add(const Ref<EquipRemouldVo>& line);
  void calcAllPlayerZhanli();
  // Returns the rating; "recompute" false: from the stored power.
  int calcPlayerZhanli(PlayerInstanceVo& player, bool recompute);

  // By "player id-offer id", in the server's order.
  const TextDictionary<PlayerInstanceVo>& players() const { return players_; }
  Ref<LentOutfit> outfitOf(const PlayerInstanceVo& player) const;

 private:
  TextDictionary<PlayerInstanceVo> players_;
  TextDictionary<LentOutfit> outfits_;
};
