/*
 * Opens the activity centre by its door and lays it over the home ground.
 */
#include "Control/Doors.h"
#include "sample/content/Activity/overground.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> activityCentre() { return overHomeGround(makeScreen("ActivityLayer")); }

const Screen activityScreens[] = {{"activity centre", &activityCentre}};

}  // namespace
