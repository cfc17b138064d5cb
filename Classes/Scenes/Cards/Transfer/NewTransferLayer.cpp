/*
 * Holds the two transfer pages, players and equipment, as tabs, and defines a door that makes the
 * layer on request.
 */
#include "Scenes/Cards/Transfer/NewTransferLayer.h"

#include "Control/Doors.h"
#include "Scenes/Cards/Transfer/TransferEquipLayer.h"
#include "Scenes/Cards/Transfer/TransferPlayerLayer.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

const Door transferDoor{"NewTransferLayer", [](int) { return Ref<Layer>(make<NewTransferLayer>()); }};

}  // namespace

bool NewTransferLayer::init() {
  setTabs({{kPlayers, "qycc", pageOf<TransferPlayerLayer>()}, {kEquipment, "zbcc", pageOf<TransferEquipLayer>()}},
          {.background = "rl_bkg.jpg", .swipes = true});
  add(make<Sprite>("title_bg_1.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() + 51);
  return true;
}

void NewTransferLayer::onEnter() {
  // The equipment page may not have been made yet; if it has, its visit begins before the tabs
  // enter.
  if (auto* equipment = pageIfMade<TransferEquipLayer>(kEquipment)) equipment->beginVisit();
  TabHost::onEnter();
}
