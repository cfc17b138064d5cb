/*
 * Names the cup rules popup as a screen opened through over.
 */
#include "Scenes/Cups/CupMatchRulesPop.h"
#include "sample/content/Common/popstage.h"
#include "sample/world/screen.h"

namespace {

void openCupMatchRulesPop() { CupMatchRulesPop::show(); }
const Screen rules{"cup rules", &over<openCupMatchRulesPop>};

}  // namespace
