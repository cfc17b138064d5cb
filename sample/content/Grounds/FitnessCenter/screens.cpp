/*
 * Registers the fitness centre and two pops, additions and ranking, each opened by a lambda that a
 * PopStage receives.
 */
#include "Scenes/Grounds/FitnessCenter/FitnessCenterLayer.h"
#include "Scenes/Grounds/FitnessCenter/FitnessCenterPops.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

const Screen fitnessScreens[] = {
    {"fitness centre", +[] { return make<FitnessCenterLayer>(); }},
    {"fitness additions", +[] { return make<PopStage>([] { Pop::show<FitnessCenterAddPop>(); }); }},
    {"fitness ranking", +[] { return make<PopStage>([] { Pop::show<FitnessCenterRankPop>(); }); }}};

}  // namespace
