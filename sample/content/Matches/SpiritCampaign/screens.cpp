/*
 * Declares the spirit campaign screen, made with no arguments.
 */
#include "Scenes/Matches/SpiritCampaign/FightSpiritPveLayer.h"
#include "sample/world/screen.h"

namespace {

const Screen spiritCampaign{"spirit campaign", +[] { return make<FightSpiritPveLayer>(); }};

}  // namespace
