/*
 * Keeps lent or offered players and their outfits in two dictionaries under the same keys, and
 * rates each player from his own power and his outfit. Pieces find their players by offer and
 * wearer, remoulds by owner and piece, so whatever is added before its counterpart is dropped.
 * Ratings are computed on request, not while adding.
 */
#include "Model/Squads/EuroRecruit/CsPrepareData.h"

#include <numeric>

#include "Util/Power/PlayerPower.h"
#include "Util/Team/EuroCupData.h"

namespace {

// The offer is part of the key, so card 7001 in offers 12 and 15 gives two entries, 7001-12 and
// 7001-15.
std::string keyOf(const PlayerInstanceVo& player) {
  return formatted("%lld-%d", player.getId(), player.getProvideId());
}

}  // namespace

void CsPrepareData::add(const Ref<PlayerInstanceVo>& player) {
  players_.set(keyOf(*player), player);
  outfits_.set(keyOf(*player), make<LentOutfit>());
}

// A piece without a wearer belongs to all players of its offer.
void CsPrepareData::add(const Ref<EquipmentInstanceVo>& piece) {
  for (auto [key, player] : players_)
    if (piece->getProvideId() == player.getProvideId() && (piece->getPid() == 0 || piece->getPid() == player.getId()))
      outfits_.at(key)->pieces.set(piece->getId(), piece);
}

void CsPrepareData::add(const Ref<EquipRemouldVo>& line) {
  for (auto [key, player] : players_)
    if (LentOutfit& outfit = *outfits_.at(key); line->getUid() == player.getUid() && outfit.pieces.has(line->getId()))
      outfit.remoulds.need(line->getId()).set(line->getType(), line);
}

void CsPrepareData::calcAllPlayerZhanli() {
  for (auto [key, player] : players_) calcPlayerZhanli(player, true);
}

int CsPrepareData::calcPlayerZhanli(PlayerInstanceVo& player, bool recompute) {
  if (recompute) {
    const power::Kinds<int> own = power::developedOf(player, {}, {});
    power::Kinds<double> shares{};
    // Null for a player who was never added; then only his own power counts.
    const LentOutfit* outfit = outfits_.at(keyOf(player));
    player.setZhanLi(std::accumulate(own.begin(), own.end(), 0) +
                     (outfit ? outfit->power().ofPlayer(player.getId(), shares) : 0));
  }
  // The wound rate goes into the rating but not into the stored power, so the rating can follow a
  // new rate without a recompute.
  const float fit = power::percent(EuroCupData::getInstance()->woundRate(player));
  player.setZonghe(power::rating(power::whole(static_cast<float>(player.getZhanLi()) * fit)));
  return player.getZonghe();
}

Ref<LentOutfit> CsPrepareData::outfitOf(const PlayerInstanceVo& player) const {
  return Ref<LentOutfit>(outfits_.at(keyOf(player)));
}
