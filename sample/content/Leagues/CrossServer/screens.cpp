/*
 * Shows the stages of the cross-server competition, from the hub through the groups to the final,
 * with its awards, lineup and ranking. Most are layers made in place. The ranking is a pop, so it
 * is opened through over.
 */
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Leagues/CrossServer/CrossServerAward.h"
#include "Scenes/Leagues/CrossServer/CrossServerJuesaiLayer.h"
#include "Scenes/Leagues/CrossServer/CrossServerLayer.h"
#include "Scenes/Leagues/CrossServer/CrossServerLineup.h"
#include "Scenes/Leagues/CrossServer/CrossServerRankPop.h"
#include "Scenes/Leagues/CrossServer/CrossServerRuweiLayer.h"
#include "Scenes/Leagues/CrossServer/CrossServerTaotaiLayer.h"
#include "Scenes/Leagues/CrossServer/CrossServerXiaozuLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

Ref<CrossServerXiaozuLayer> crossServerTable() {
  // The same layer serves the fixtures and the table: the fixtures entry makes it with 1 and
  // leaves its tab alone, this one makes it with 3 and then changes the tab.
  const auto groups = make<CrossServerXiaozuLayer>(3);
  // The tabs are found by name and used at once, so the constructor must already have added them
  // under exactly this name.
  groups->find<GroupTabs>("group tabs")->select(GroupTabs::kTable);
  return groups;
}

// Wraps the call because over takes a function without arguments, and the number 3 has to be fixed
// somewhere.
void openCrossServerRanking() { CrossServerRankPop::show(3); }

const Screen crossServerScreens[] = {{"cross-server hub", +[] { return make<CrossServerLayer>(); }},
                                     {"cross-server qualifying", +[] { return make<CrossServerRuweiLayer>(); }},
                                     {"cross-server fixtures", +[] { return make<CrossServerXiaozuLayer>(1); }},
                                     {"cross-server table", &crossServerTable},
                                     {"cross-server knock-out", +[] { return make<CrossServerTaotaiLayer>(1); }},
                                     {"cross-server final", +[] { return make<CrossServerJuesaiLayer>(); }},
                                     {"cross-server awards", +[] { return make<CrossServerAward>(); }},
                                     {"cross-server lineup", +[] { return make<CrossServerLineup>(); }},
                                     {"cross-server ranking", &over<openCrossServerRanking>}};

}  // namespace
