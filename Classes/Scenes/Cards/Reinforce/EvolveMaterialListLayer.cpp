/*
 * Narrows the club's players down to the copies that may be used up for one player's next star.
 */
#include "Scenes/Cards/Reinforce/EvolveMaterialListLayer.h"

#include "Scenes/Cards/Reinforce/PlayerUse.h"
#include "Util/Players/PlayerUtil.h"

EvolveMaterialListLayer::EvolveMaterialListLayer(const Card& player, const Ids& placed, const Call<const Ids&>& then)
    : uid_(player.getId()), playerId_(player.getPlayerId()), star_(player.getStar()), then_(then) {
  kind_ = {.most = 2, .unticks = true};
  preset(placed);
}

// An empty score keeps a player off the list. Everyone who passes gets the same 0, so the score
// sets no order among the copies.
EvolveMaterialListLayer::Score EvolveMaterialListLayer::scoreOf(const Card& player, bool) const {
  if (player.getId() == uid_ || player.getPlayerId() != playerId_ || player.getStar() != star_) return {};
  if (isBusy(player) || player.getOutStatus() != 0) return {};
  if (player.getHonourStaus() != 0 || player.getHonorId() != 0 ||
      PlayerUtil::getInstance()->getBindHonourPlayerId(player.getId()) > 0)
    return {};
  return 0;
}
