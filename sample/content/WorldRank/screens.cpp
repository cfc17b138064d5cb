#include "Scenes/WorldRank/MatchesWorldRankLayer.h"
#include "Scenes/WorldRank/WorldRankReword.h"
#include "sample/world/screen.h"

namespace {

const Screen worldRankScreens[] = {{"world rank", +[] { return make<MatchesWorldRankLayer>(); }},
                                   {"world rank awards", +[] { return make<WorldRankReword>(); }}};

}  // namespace
