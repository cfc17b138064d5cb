/*
 * Makes the league lineup page, with no setup of its own.
 */
#include "Scenes/League/MatchLiansaiLineup.h"
#include "sample/world/screen.h"

namespace {

const Screen leagueLineup{"league lineup", +[] { return make<MatchLiansaiLineup>(); }};

}  // namespace
