#pragma once
#include <vector>

#include "Util/Power/EquipPower.h"
#include "Util/Team/SquadData.h"
#include "engine/base/notifications.h"

// A view of one squad's players and of what they wear, and the changes to it that the server has accepted.
//   clubGear().takeOff(pieceId);
struct GearStore {
  Dictionary<PlayerInstanceVo>& players;
  EquipPower::Pieces& pieces;
  EquipPower::Remoulds& remoulds;
  EquipPower::Souls& souls;
  Dictionary<FightSpiritVo>& spirits;
  void (*changed)(PlayerInstanceVo& player);  // computes his power anew, and tells the screens
  EquipPower::Rule rule{};                    // who wears a piece, and what it is worth

  EquipPower power() const { return {pieces, remoulds, souls, rule}; }
  EquipmentInstanceVo* soulOf(long long hostId, int slot) const;
  void playerChanged(long long playerId) const;

  // What he wore in its place goes to whoever had the piece, or is free again. Nobody is recomputed.
  void wear(long long playerId, long long pieceId, bool swaps = true) const;
  void takeOff(long long pieceId) const;
  void putSoulOn(long long hostId, int slot, long long soulId) const;  // the one that was there is free again
  void takeSoulOff(long long soulId) const;
  // In place of all that he wears; pieces that the squad does not have are left out.
  void wearSet(long long playerId, const std::vector<long long>& pieceIds) const;

 private:
  void hand(EquipmentInstanceVo& piece, long long playerId) const;
};

GearStore clubGear();
GearStore bestWorldCupGear();

// That of any other squad. A change concerns only who wears the piece.
//   GearStore nationGear() { return squadGear<NationUserData>({.slotsAddUp = false}); }
template <class Data>
GearStore squadGear(const EquipPower::Rule& rule = {}) {
  SquadData& squad = *Data::getInstance();
  const auto changed = [](PlayerInstanceVo& player) {
    Data::getInstance()->rate(player);
    notifications::post("updatePlayer", &player);
  };
  return {squad.playerDic,
          squad.equipmentDic,
          squad.equipRemouldDic,
          squad.equipSoulDic,
          squad.fightSpiritDic,
          changed,
          rule};
}
