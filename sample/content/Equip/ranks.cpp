/*
 * Names the equipment collection ranking as a screen, built without arguments.
 */
#include "Scenes/Equip/EquipActiveRankLayer.h"
#include "sample/world/screen.h"

namespace {

const Screen equipmentRanks{"equipment collection ranks", +[] { return make<EquipActiveRankLayer>(); }};

}  // namespace
