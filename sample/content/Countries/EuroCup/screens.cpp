/*
 * Lists named screens for the euro cup: its hub, ladder, scorers, lineup and store. Layers are
 * made directly, while the two pops are opened by small functions that over turns into screens.
 */
#include "Base/Texts.h"
#include "Control/Hubs.h"
#include "Scenes/Countries/EuroCup/CsEuroCupLayer.h"
#include "Scenes/Countries/EuroCup/CsLadderCheckPop.h"
#include "Scenes/Countries/EuroCup/CsLadderLayer.h"
#include "Scenes/Countries/EuroCup/CsLadderPops.h"
#include "Scenes/Countries/EuroCup/CseuLineupLayer.h"
#include "Scenes/Countries/EuroCup/CseuRankLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Passes an empty callback, so an answer to the question starts nothing here.
void askBeforeMatch() { CsLadderCheckPop::show(texts::cseurocup("ladder21"), true, {}); }
void searchInLadder() { Pop::show<CsLadderPop>(); }

// The ladder and its results are the same layer under different accounts. The store is made by its
// name through makeInHub, so its header is not included here.
const Screen euroCupScreens[] = {{"euro cup hub", +[] { return make<CsEuroCupLayer>(); }},
                                 {"euro cup ladder", +[] { return make<CsLadderLayer>(); }, sample::Account::Manager},
                                 {"euro cup ladder results", +[] { return make<CsLadderLayer>(); }},
                                 {"euro cup ladder awards", +[] { return make<CsLadderAwardLayer>(); }},
                                 {"euro cup scorers", +[] { return make<CseuRankLayer>(); }},
                                 {"euro cup lineup", +[] { return make<CseuLineupLayer>(); }},
                                 {"euro cup lineup with jump", +[] { return make<CseuLineupLayer>(true); }},
                                 {"euro cup store", +[] { return makeInHub("CsStoreLayer"); }},
                                 {"euro cup search", &over<&searchInLadder>},
                                 {"euro cup match question", &over<&askBeforeMatch>}};

}  // namespace
