/*
 * Opens the society stadium rules over a PopStage, under the name "contention rules".
 */
#include "Scenes/Contention/SocietyStadiumRulesPop.h"
#include "sample/content/Common/popstage.h"
#include "sample/world/screen.h"

namespace {

void openSocietyStadiumRulesPop() { SocietyStadiumRulesPop::show(); }
const Screen rules{"contention rules", &over<openSocietyStadiumRulesPop>};

}  // namespace
