/*
 * Lists the ladder's screens by name, each with a function that builds it on demand. Layers are
 * made directly, pops are opened from a callback handed to PopStage, and the shop is made by its
 * class name inside a hub.
 */
#include "Control/Hubs.h"
#include "Scenes/Leagues/Ladder/LadderAwardLayer.h"
#include "Scenes/Leagues/Ladder/LadderRankPop.h"
#include "Scenes/Leagues/Ladder/LadderStartPop.h"
#include "Scenes/Leagues/Ladder/MatchesLadderLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// The first two entries build the same layer and differ only in the account they ask for.
const Screen ladderScreens[] = {
    {"ladder", +[] { return make<MatchesLadderLayer>(); }},
    {"ladder result", +[] { return make<MatchesLadderLayer>(); }, sample::Account::Manager},
    {"ladder match-up", +[] { return make<PopStage>([] { Pop::show<LadderStartPop>(); }); }},
    {"ladder ranks", +[] { return make<PopStage>([] { LadderRankPop::show(nullptr); }); }},
    {"ladder awards", +[] { return make<LadderAwardLayer>(); }},
    {"ladder shop", +[] { return makeInHub("MatchesLadderStoreLayer"); }}};

}  // namespace
