/*
 * Binds each of the two squads to its store, its requests and its list of pieces, so that one
 * screen can serve both.
 */
#include "Scenes/Equipment/Gear/GearMode.h"

#include "Control/Doors.h"

// The picker names its return type, since a lambda converts only to a function pointer with the
// same return type.
const GearMode kClubGear{
    .dataType = 0,
    .store = &clubGear,
    .wear = &EquipmentModel::replaceEquipWithPositionAndId,
    .unload = &EquipmentModel::equipUnload,
    .applySet = &WardrobeModel::applyWardrobe,
    .picker = [](const PlayerEquipListLayer::Wish& wish) -> Ref<Layer> { return make<PlayerEquipListLayer>(wish); },
    .ownPieces = true};

const GearMode kBestWorldCupGear{
    .dataType = 1,
    .store = &bestWorldCupGear,
    .wear = &EquipmentModel::replaceBwcEquipWithPositionAndId,
    .unload = &EquipmentModel::bwcEquipUnload,
    .applySet = &WardrobeModel::bestApplyWardrobe,
    .picker = [](const PlayerEquipListLayer::Wish& wish) { return makeScreen("BwcPlayerEquipListLayer", wish); },
    .ownPieces = false};
