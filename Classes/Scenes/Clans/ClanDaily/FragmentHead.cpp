/*
 * Shows a fragment whose tap builds a one-star card of its player and opens that in the card
 * screen.
 */
#include "Scenes/Clans/ClanDaily/FragmentHead.h"

#include "Control/Doors.h"
#include "Data/Players/PlayerData.h"
#include "Util/Team/UserData.h"

FragmentHead::FragmentHead(const Ref<ConfigDebrisItem>& item) : playerId_(item->debrisVo.getDebrisId()) {
  setConfigData(item, false);
  setName("fragment");
  onTap(this, &FragmentHead::showCardInfo);
}

void FragmentHead::showCardInfo() {
  // An id of 0 or less stands for no player, so the tap does nothing.
  if (playerId_ <= 0) return;
  const auto card = make<ConfigCardItem>();
  PlayerInstanceVo& player = card->playerVo;
  PlayerData::getInstance()->getPlayerInfoById(playerId_, player);
  player.setStar(1);
  player.setZonghe(user().getNackedPlayerZhanli(player));
  openScreen("NewCardInfoLayer", card);
}
