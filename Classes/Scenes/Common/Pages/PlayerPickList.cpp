/*
 * Fills a PickList with the club's players. If they are outdated, fetch() requests them and leaves
 * build() to the reply; by default a failed request also builds the list, from the players at
 * hand.
 */
#include "Scenes/Common/Pages/PlayerPickList.h"

#include "Control/Doors.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

bool PlayerPickList::fetch() {
  if (!user().getPlayerSyncFlag()) return false;
  squad_.need({this, &PlayerPickList::build}, {this, &PlayerPickList::fetchFailed});
  return true;
}

void PlayerPickList::gather() {
  for (auto [id, player] : user().playerDic) {
    if (player.getRecruit() == 1) continue;
    ensureRating(player);
    const bool locked = isLocked(player);
    // A locked player is scored as not ticked, since showPicks() will drop that tick. The
    // condition tests whether there is a score, so a player with score 0 is still listed.
    if (const Score score = scoreOf(player, !locked && isTicked(id)))
      offer(id, make<ConfigCardItem>(player), *score, locked);
  }
}

Ref<ConfigCardItem> PlayerPickList::itemOf(const Pick& pick) {
  return Ref<ConfigCardItem>(as<ConfigCardItem>(pick.item.get()));
}

void PlayerPickList::showRow(Widget& row, const Pick& pick) { showPlayer(row, itemOf(pick)); }

void PlayerPickList::openCard(const Pick& pick, bool relationsOpen) {
  const Ref<ShownCard> card = ShownCard::withClubBonus(itemOf(pick)->playerVo);
  card->setSelfPlayer(true);
  card->isClickRelation = relationsOpen;
  openScreen("NewCardInfoLayer", card);
}
