/*
 * Lists the injured players for one bed, with the present patient first and preselected, and hands
 * the chosen id to done_.
 */
#include "Scenes/Grounds/Infirmary/InfirmaryPlayerListLayer.h"

#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Grounds/Infirmary/Injuries.h"

bool InfirmaryPlayerListLayer::init() {
  kind_.empty = "woundemptylist.png";
  kind_.emptyInWindow = true;
  preset({occupant_});
  return setUp("qylb", "injuredRow.json");
}

void InfirmaryPlayerListLayer::gather() {
  for (const auto& player : injuredPlayers(occupant_))
    if (player->getId() != inOtherBed_) offer(player->getId(), make<ConfigCardItem>(*player));
}

void InfirmaryPlayerListLayer::showRow(Widget& row, const Pick& pick) {
  const Ref<ConfigCardItem> item(as<ConfigCardItem>(pick.item.get()));
  showPlayer(row, item, kRoomyRow);
  row.get<TextView>("recovery")->setText(recoveryText(healingLeft(item->playerVo)));
}

void InfirmaryPlayerListLayer::chosen(const Ids& ids) {
  // Without a choice done_ isn't called, and the bed keeps its patient.
  if (!ids.empty()) done_(ids.front());
}
