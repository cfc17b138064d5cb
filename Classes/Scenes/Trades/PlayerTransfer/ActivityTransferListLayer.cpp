/*
 * Two lists for choosing one player, which pass the id of the choice to the callback from their
 * constructor. ActivityTransferListLayer filters and rates owned cards and reports a card's id.
 * TransferRelationListLayer offers players from the table of pairs and reports a player's id
 * instead. Both get the earlier choice as a preset tick.
 */
#include "Scenes/Trades/PlayerTransfer/ActivityTransferListLayer.h"

#include "Control/Doors.h"
#include "Scenes/Cards/Reinforce/PlayerUse.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Trades/PlayerTransfer/TransferredPlayer.h"
#include "Util/Players/PlayerScores.h"

ActivityTransferListLayer::ActivityTransferListLayer(const Dictionary<ActivityTransferVo>& pairs, long long chosen,
                                                     const Call<long long>& done)
    : pairs_(pairs), done_(done) {
  preset({chosen});
}

bool ActivityTransferListLayer::init() {
  kind_ = {.unticks = true, .empty = "emptylist5.png"};
  return setUp("qylb", "playerRow.json");
}

// An empty score keeps a player out of the list. He needs 4 to 8 stars and a pair in this
// activity, and must not be in the academy, playing elsewhere, out or locked. Squad players pass,
// but isLocked() holds them back.
PlayerPickList::Score ActivityTransferListLayer::scoreOf(const Card& player, bool ticked) const {
  constexpr int kLeastStar = 4, kMostStar = 8;
  if (player.getStar() < kLeastStar || player.getStar() > kMostStar || !pairs_.has(player.getPlayerId())) return {};
  if (isOfAcademy(player) || playsElsewhere(player) || player.getOutStatus() != 0 || player.getLockStatus() != 0)
    return {};
  return PlayerScores::getMajorPlayerScore(ticked, player.getPosition() > 0, player.getSex(), player.getStar(),
                                           player.getPlayerId());
}

void ActivityTransferListLayer::showRow(Widget& row, const Pick& pick) {
  PlayerPickList::showRow(row, pick);
  // A locked row has no tick to set, so its box is hidden.
  row.get("tick")->setVisible(!pick.locked);
  row.get<TextView>("value")->setText(ratingText(itemOf(pick)->playerVo.getZonghe()));
}

// The ids are empty if the player removed the tick; then the caller keeps its earlier choice.
void ActivityTransferListLayer::chosen(const Ids& ids) {
  if (!ids.empty()) done_(ids.front());
}

TransferRelationListLayer::TransferRelationListLayer(const Dictionary<ActivityTransferVo>& pairs, int chosen,
                                                     const Call<long long>& done)
    : pairs_(pairs), done_(done) {
  preset({chosen});
}

bool TransferRelationListLayer::init() {
  kind_ = {.unticks = true, .empty = "emptylist5.png"};
  return setUp("qylb", "playerRow.json");
}

// The key of a pair serves as the id of the row, so it is what chosen() reports. The card shown
// comes from the pair's first player.
void TransferRelationListLayer::gather() {
  for (auto [playerId, pair] : pairs_) offer(playerId, playerOfTable(pair.getFromId()));
}

// The items come from gather(), which has no owned cards, so the row is filled from the table's
// data.
void TransferRelationListLayer::showRow(Widget& row, const Pick& pick) {
  const Ref<ConfigCardItem> item(as<ConfigCardItem>(pick.item.get()));
  showPlayer(row, item);
  row.get<TextView>("value")->setText(ratingText(item->playerVo.getZonghe()));
}

void TransferRelationListLayer::showInfo(const Pick& pick) {
  const Ref<ShownCard> card = ShownCard::withClubBonus(as<ConfigCardItem>(pick.item.get())->playerVo);
  card->setSelfPlayer(true);
  openScreen("NewCardInfoLayer", card);
}

void TransferRelationListLayer::chosen(const Ids& ids) {
  if (!ids.empty()) done_(ids.front());
}
