/*
 * Moves pieces and souls between the players of one squad, directly in the dictionaries that the
 * view refers to. Pieces change wearer through hand(), so that their souls are updated with them.
 * The wearer is reached through rule.wearer, a pointer to member, so one code serves squads that
 * store it in different fields. Power is computed by playerChanged(), which has to follow the
 * moves; wear() leaves that call to its caller.
 */
#include "Model/Equipment/Gear/GearStore.h"

#include <algorithm>
#include <set>

#include "Data/Items/CommonEquipmentSoul.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/BwcUserData.h"

namespace {

// Sets only the soul's side of the link; the host's slot table is changed separately. Three zeros
// make the soul free.
void linkSoul(EquipmentInstanceVo& soul, long long hostId, long long wearer, int slot) {
  soul.setSoulEquipId(hostId);
  soul.setSoulPayerId(wearer);
  soul.setSoulPosition(slot);
}

}  // namespace

GearStore clubGear() {
  UserData& club = user();
  return {club.playerDic,
          club.equipmentDic,
          club.equipRemouldDic,
          club.equipSoulDic,
          club.fightSpiritDic,
          [](PlayerInstanceVo& player) { playerChanged(player); },
          {}};
}

GearStore bestWorldCupGear() { return squadGear<BwcUserData>(); }

EquipmentInstanceVo* GearStore::soulOf(long long hostId, int slot) const {
  const auto* slots = souls.at(hostId);
  const Box<long long>* soulId = slots ? slots->at(slot) : nullptr;
  return soulId ? pieces.at(soulId->value) : nullptr;
}

void GearStore::playerChanged(long long playerId) const {
  if (PlayerInstanceVo* player = players.at(playerId)) changed(*player);
}

// Gives the piece to a player, or to nobody (0). Its soul follows, and is removed if nobody wears the piece.
void GearStore::hand(EquipmentInstanceVo& piece, long long playerId) const {
  piece.*rule.wearer = playerId;
  CommonEquipmentSoul::getInstance()->exchangeSoulEquipData(playerId, piece.getId(), pieces, souls);
}

void GearStore::wear(long long playerId, long long pieceId, bool swaps) const {
  EquipmentInstanceVo* piece = pieces.at(pieceId);
  if (!piece) return;
  // Runs before the new piece moves, while its old wearer is still known. If 7 wears A and 9 wears
  // B of the same category, wear(7, B) gives A to 9, then B to 7.
  for (auto [id, worn] : pieces)
    if (id != pieceId && worn.*rule.wearer == playerId && worn.getCategory() == piece->getCategory())
      hand(worn, swaps ? piece->*rule.wearer : 0);
  hand(*piece, playerId);
}

void GearStore::takeOff(long long pieceId) const {
  EquipmentInstanceVo* piece = pieces.at(pieceId);
  if (!piece) return;
  // Read first, because hand() overwrites it with 0.
  const long long wearer = piece->*rule.wearer;
  hand(*piece, 0);
  playerChanged(wearer);
}

void GearStore::putSoulOn(long long hostId, int slot, long long soulId) const {
  const EquipmentInstanceVo* host = pieces.at(hostId);
  EquipmentInstanceVo* soul = pieces.at(soulId);
  if (!host || !soul) return;
  // Freed before the new link is set: if the slot already has this same soul, the reverse order
  // would leave it unlinked.
  if (EquipmentInstanceVo* before = soulOf(hostId, slot)) linkSoul(*before, 0, 0, 0);
  linkSoul(*soul, hostId, host->*rule.wearer, slot);
  souls.need(hostId).set(slot, make<Box<long long>>(soulId));
  playerChanged(host->*rule.wearer);
}

void GearStore::takeSoulOff(long long soulId) const {
  EquipmentInstanceVo* soul = pieces.at(soulId);
  if (!soul) return;
  // The soul's own fields tell whose power changes and which slot to empty, so they are used
  // before linkSoul() clears them.
  const long long wearer = soul->getSoulPayerId();
  if (auto* slots = souls.at(soul->getSoulEquipId())) slots->remove(soul->getSoulPosition());
  soul->*rule.wearer = 0;
  linkSoul(*soul, 0, 0, 0);
  playerChanged(wearer);
}

void GearStore::wearSet(long long playerId, const std::vector<long long>& pieceIds) const {
  // Former wearers lose power too. The set has each player once, however many pieces moved, and is
  // worked through after the last move.
  std::set<long long> concerned{playerId};
  for (auto [id, piece] : pieces) {
    if (std::ranges::count(pieceIds, id)) {
      concerned.insert(piece.*rule.wearer);
      hand(piece, playerId);
    } else if (piece.*rule.wearer == playerId) {
      hand(piece, 0);
    }
  }
  for (const long long id : concerned) playerChanged(id);
}
