/*
 * Names one screen, the ranks of the player collection.
 */
#include "Scenes/Collection/PlayerActiveRankLayer.h"
#include "sample/world/screen.h"

namespace {

const Screen playerRanks{"player collection ranks", +[] { return make<PlayerActiveRankLayer>(); }};

}  // namespace
