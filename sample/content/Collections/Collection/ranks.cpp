/*
 * Names the two rank screens of the collection, one for players and one for equipment, both built
 * without arguments.
 */
#include "Scenes/Collections/Collection/EquipActiveRankLayer.h"
#include "Scenes/Collections/Collection/PlayerActiveRankLayer.h"
#include "sample/world/screen.h"

namespace {

const Screen playerRanks{"player collection ranks", +[] { return make<PlayerActiveRankLayer>(); }};
const Screen equipmentRanks{"equipment collection ranks", +[] { return make<EquipActiveRankLayer>(); }};

}  // namespace
