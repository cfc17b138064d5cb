/*
 * Fills a pick list with youth players and hands the picked one to the done_ callback. gather
 * offers each player under his id, and the later steps find him again by that id through youthOf.
 */
#include "Scenes/Staff/Teens/TeensPlayerListLayer.h"

#include <algorithm>

#include "Control/LayerController.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Staff/Teens/TeensCardInfoLayer.h"

TeensPlayerListLayer::TeensPlayerListLayer(TeensSquad players, long long tickedId, const Done& done)
    : players_(std::move(players)), done_(done) {
  if (tickedId > 0) preset({tickedId});
}

// The id must belong to a player in players_, since the search result is used directly.
TeensPlayerVo* TeensPlayerListLayer::youthOf(long long id) const {
  return std::ranges::find(players_, id, [](const auto& youth) { return youth->id(); })->get();
}

// A ticked player of quality 4 gets 104 and an unticked one of quality 5 gets 5, so the tick
// outweighs quality while qualities stay below 100.
void TeensPlayerListLayer::gather() {
  for (const Ref<TeensPlayerVo>& youth : players_)
    offer(youth->id(), make<ConfigCardItem>(youth->playerInstance),
          isTicked(youth->id()) * 100 + youth->getPlayerQuality());
}

void TeensPlayerListLayer::showRow(Widget& row, const Pick& pick) {
  showPlayer(row, Ref<ConfigCardItem>(as<ConfigCardItem>(pick.item.get())));
}

void TeensPlayerListLayer::showInfo(const Pick& pick) {
  LayerController::getInstance()->pushSubLayer(
      make<TeensCardInfoLayer>(*youthOf(pick.id), TeensCardInfoLayer::WithEquipment));
}

void TeensPlayerListLayer::chosen(const Ids& ids) {
  if (!ids.empty() && ids[0] > 0) done_(youthOf(ids[0]));
}
