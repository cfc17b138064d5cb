/*
 * Shows the ladder, its pops, its awards and its shop. The layers are made directly, while the two
 * pops need a PopStage that runs their show call. The ladder and its result are the same layer,
 * told apart by the account.
 */
#include "Scenes/Ladder/LadderAwardLayer.h"
#include "Scenes/Ladder/LadderRankPop.h"
#include "Scenes/Ladder/LadderStartPop.h"
#include "Scenes/Ladder/MatchesLadderLayer.h"
#include "Scenes/Store/NewStoreLayer.h"
#include "sample/content/Common/popstage.h"
#include "sample/world/screen.h"

namespace {

const Screen ladderScreens[] = {
    {"ladder", +[] { return make<MatchesLadderLayer>(); }},
    {"ladder result", +[] { return make<MatchesLadderLayer>(); }, sample::Account::Manager},
    {"ladder match-up", +[] { return make<PopStage>([] { Pop::show<LadderStartPop>(); }); }},
    {"ladder ranks", +[] { return make<PopStage>([] { LadderRankPop::show(nullptr); }); }},
    {"ladder awards", +[] { return make<LadderAwardLayer>(); }},
    {"ladder shop", +[] { return make<NewStoreLayer>(NewStoreLayer::Ladder); }}};

}  // namespace
