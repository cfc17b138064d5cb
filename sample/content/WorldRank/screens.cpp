/*
 * Lists the world rank and its awards. Both layers are created directly and placed over the home
 * ground by overHomeGround().
 */
#include "Scenes/WorldRank/MatchesWorldRankLayer.h"
#include "Scenes/WorldRank/WorldRankReword.h"
#include "sample/content/Common/popstage.h"
#include "sample/world/screen.h"

namespace {

const Screen worldRankScreens[] = {{"world rank", +[] { return overHomeGround(make<MatchesWorldRankLayer>()); }},
                                   {"world rank awards", +[] { return overHomeGround(make<WorldRankReword>()); }}};

}  // namespace
