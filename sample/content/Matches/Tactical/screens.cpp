#include "Scenes/Matches/Tactical/TacticalBuyMoralePop.h"
#include "sample/world/screen.h"

namespace {

const Screen tacticalScreens[] = {{"campaign morale", +[] { return make<TacticalBuyMoralePop>(); }}};

}  // namespace
