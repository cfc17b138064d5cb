#pragma once
#include "Data/Items/FightSpiritData.h"
#include "Data/Records/EquipmentInstanceVo.h"

struct PlayerInstanceVo;

// Moves equipment and fight spirits when players of a squad replace each other. A piece keeps its soul.
struct WornGear {
  Dictionary<EquipmentInstanceVo>& pieces;
  Dictionary<Dictionary<Box<long long>>>& souls;
  Dictionary<FightSpiritVo>& spirits;

  void exchange(const PlayerInstanceVo& first, const PlayerInstanceVo& second) const;
  void takeOff(const PlayerInstanceVo& player) const;  // only the equipment; his fight spirits stay
  void takeSpiritsOff(const PlayerInstanceVo& player) const;

 private:
  void hand(EquipmentInstanceVo& piece, long long wearer) const;
  std::vector<EquipmentInstanceVo*> wornBy(const PlayerInstanceVo& player) const;
};
