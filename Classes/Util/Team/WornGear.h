#pragma once
#include "Data/Items/FightSpiritData.h"
#include "Data/Records/EquipmentInstanceVo.h"

struct PlayerInstanceVo;

// What a squad's players wear, when they take each other's place. A piece goes with its soul.
struct WornGear {
  Dictionary<EquipmentInstanceVo>& pieces;
  Dictionary<Dictionary<Box<long long>>>& souls;
  Dictionary<FightSpiritVo>& spirits;

  void exchange(const PlayerInstanceVo& first, const PlayerInstanceVo& second) const;
  void takeOff(const PlayerInstanceVo& player) const;  // he keeps his fight spirits
  void takeSpiritsOff(const PlayerInstanceVo& player) const;

 private:
  void hand(EquipmentInstanceVo& piece, long long wearer) const;
  std::vector<EquipmentInstanceVo*> wornBy(const PlayerInstanceVo& player) const;
};
