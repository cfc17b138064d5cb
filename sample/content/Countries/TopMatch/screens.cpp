/*
 * Names the TopMatch layers and popup as screens, each paired with a function that builds or opens
 * it. Plain layers come from make, the ranks are laid over the home ground, and the rules popup
 * goes through over.
 */
#include "Scenes/Countries/TopMatch/TopMatchFinalLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchMainLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchRankLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchRulerPop.h"
#include "Scenes/Countries/TopMatch/TopMatchYuSaiLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

void openTopMatchRules() { TopMatchRulerPop::show(1); }

// The choice and scores entries build the same layer and differ in the account: the first asks for
// Manager, the second leaves the default. Groups, knock-out and final likewise share one class and
// vary by its constructor argument.
const Screen topMatchScreens[] = {
    {"top match choice", +[] { return make<TopMatchMainLayer>(); }, sample::Account::Manager},
    {"top match scores", +[] { return make<TopMatchMainLayer>(); }},
    {"top match preliminary", +[] { return make<TopMatchYuSaiLayer>(); }},
    {"top match ranks", +[] { return overHomeGround(make<TopMatchRankLayer>()); }},
    {"top match groups", +[] { return make<TopMatchFinalLayer>(TopMatchFinalLayer::Groups); }},
    {"top match knock-out", +[] { return make<TopMatchFinalLayer>(TopMatchFinalLayer::KnockOut); }},
    {"top match final", +[] { return make<TopMatchFinalLayer>(TopMatchFinalLayer::Final); }},
    {"top match rules", &over<openTopMatchRules>}};

}  // namespace
