/*
 * Registers a single screen, the ranking, built without any arguments.
 */
#include "Scenes/Leagues/Rank/MainRankLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<MainRankLayer> ranking() { return make<MainRankLayer>(); }

const Screen screens[] = {{"ranking", &ranking}};

}  // namespace
