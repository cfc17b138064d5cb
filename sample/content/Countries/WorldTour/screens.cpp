/*
 * Names the tour layer as two screens that differ only in the account they run under.
 */
#include "Scenes/Countries/WorldTour/WorldCupTourMainLayer.h"
#include "sample/world/screen.h"

namespace {

const Screen tourScreens[] = {
    {"world tour", +[] { return make<WorldCupTourMainLayer>(); }},
    {"world tour begins", +[] { return make<WorldCupTourMainLayer>(); }, sample::Account::Manager}};

}  // namespace
