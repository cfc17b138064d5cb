/*
 * Makes both entries with one factory, so the locked look has to come from the Newcomer account.
 */
#include "Scenes/Grounds/TrainHub/TrainMainLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<TrainMainLayer> trainingHub() { return make<TrainMainLayer>(); }

const Screen hubScreens[] = {{"training hub", &trainingHub},
                             {"training hub locked", &trainingHub, sample::Account::Newcomer}};

}  // namespace
