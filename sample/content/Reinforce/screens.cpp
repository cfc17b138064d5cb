/*
 * Declares the training hub and its level-up screen, both built by name without a number.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> hub() { return makeScreen("ReinforceLayer"); }
Ref<Layer> levelUp() { return makeScreen("NewReinforceLayer"); }

const Screen screens[] = {{"training", &hub}, {"training level up", &levelUp}};

}  // namespace
