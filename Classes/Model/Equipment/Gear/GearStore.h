#pragma once
#include <vector>

#include "Util/Power/EquipPower.h"
#include "Util/Team/SquadData.h"
#include "engine/base/notifications.h"

// A view of one squad's players and their equipment. Its functions make changes that the server has already accepted.
//   clubGear().takeOff(pieceId);
struct GearStore {
  Dictionary<PlayerInstanceVo>& players;
  EquipPower::Pieces& pieces;
  EquipPower::Remoulds& remoulds;
  EquipPower::Souls& souls;
  Dictionary<FightSpiritVo>& spirits;
  void (*changed)(PlayerInstanceVo& player);  // computes the player's power, and notifies the screens
  EquipPower::Rule rule{};                    // how wearers are stored, and how power is counted

  EquipPower power() const { return {pieces, remoulds, souls, rule}; }
  EquipmentInstanceVo* soulOf(long long hostId, int slot) const;
  void playerChanged(long long playerId) const;

  // The player's previous piece goes to the one who wore the new piece, or becomes free if "swaps" is false. No power
  // is computed.
  void wear(long long playerId, long long pieceId, bool swaps = true) const;
  void takeOff(long long pieceId) const;
  void putSoulOn(long long hostId, int slot, long long soulId) const;  // the slot's previous soul becomes free
  void takeSoulOff(long long soulId) const;
  // Replaces all that the player wears. Pieces that the squad doesn't have are ignored.
  void wearSet(long long playerId, const std::vector<long long>& pieceIds) const;

 private:
  void hand(EquipmentInstanceVo& piece, long long playerId) const;
};

GearStore clubGear();
GearStore bestWorldCupGear();

// Returns the equipment of another squad. A change updates only the power of the piece's wearer.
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
