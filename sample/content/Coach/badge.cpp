/*
 * Names one screen, the coach team, built with false.
 */
#include "Scenes/Coach/CoachInfoPop.h"
#include "sample/world/screen.h"

namespace {

const Screen coachTeamScreen{"coach team", +[] { return make<CoachInfoPop>(false); }};

}  // namespace
