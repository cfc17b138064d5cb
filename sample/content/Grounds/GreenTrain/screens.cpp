/*
 * Makes the green training page directly, while the ranking goes through PopStage, whose callback
 * shows the pop with the argument 1. The plus before a lambda turns it into a plain function
 * pointer, which works because it captures nothing.
 */
#include "Scenes/Grounds/GreenTrain/GreenTrainingLayer.h"
#include "Scenes/Grounds/GreenTrain/GreenTrainingRank.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

const Screen greenScreens[] = {
    {"green training", +[] { return make<GreenTrainingLayer>(); }},
    {"green training ranking", +[] { return make<PopStage>([] { Pop::show<GreenTrainingRank>(1); }); }}};

}  // namespace
