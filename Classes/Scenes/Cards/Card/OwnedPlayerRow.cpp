/*
 * Fills a list row with the state of one owned player, and opens the card screen for a player
 * given by id.
 */
#include "Scenes/Cards/Card/OwnedPlayerRow.h"

#include "Control/LayerController.h"
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "engine/ui/widget.h"

void showOwnedPlayer(Widget& row, PlayerInstanceVo& player) {
  ensureRating(player);
  showPlayer(row, make<ConfigCardItem>(player), kRoomyRow);
  const bool away = player.getOutStatus() == 1;
  row.get("away")->setVisible(away);
  // Taps are set both ways, so a row that is filled again for a present player works again. A
  // layout may lack some of these buttons, hence find() and the null check.
  for (const char* name : {"head", "lock", "tick"})
    if (auto* button = row.find<Widget>(name)) button->setTouchable(!away);
}

void openOwnedPlayer(long long id) {
  const PlayerInstanceVo* player = user().playerDic.at(id);
  // An id without a record opens nothing.
  if (!player) return;
  const Ref<ShownCard> card = ShownCard::owned(*player);
  // Both flags must be set before the next line, which builds the layer from this card.
  card->showSkinEnable = card->tiliBtEnabled = true;
  LayerController::getInstance()->pushSubLayer(make<NewCardInfoLayer>(*card));
}
