/*
 * Lists the world rank and its awards; both layers are passed through overHomeGround instead of
 * being returned bare.
 */
#include "Scenes/Leagues/WorldRank/MatchesWorldRankLayer.h"
#include "Scenes/Leagues/WorldRank/WorldRankReword.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

const Screen worldRankScreens[] = {{"world rank", +[] { return overHomeGround(make<MatchesWorldRankLayer>()); }},
                                   {"world rank awards", +[] { return overHomeGround(make<WorldRankReword>()); }}};

}  // namespace
