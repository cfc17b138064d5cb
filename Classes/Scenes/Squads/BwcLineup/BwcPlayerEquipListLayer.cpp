/*
 * Opens the equipment list for a best world cup player and puts the details of a picked item,
 * shown in the kBestWorldCupGear mode, on top of it.
 */
#include "Scenes/Squads/BwcLineup/BwcPlayerEquipListLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"

namespace {

const Door bwcEquipDoor{"BwcPlayerEquipListLayer",
                        [](const PlayerEquipListLayer::Wish& wish) { return make<BwcPlayerEquipListLayer>(wish); }};

}  // namespace

void BwcPlayerEquipListLayer::showInfo(const Pick& pick) {
  LayerController::getInstance()->pushSubLayer(
      make<GoodsInfoLayer>(*itemOf(pick), GoodsInfoLayer::Wish{.mode = &kBestWorldCupGear}));
}
