/*
 * Lists named screens for the stars league: its hub, preparation, lineup, store and search pop.
 * The preparation and its results are one layer under different accounts.
 */
#include "Control/Hubs.h"
#include "Scenes/Countries/Stars/StarsLayer.h"
#include "Scenes/Countries/Stars/StarsLineupLayer.h"
#include "Scenes/Countries/Stars/StarsPrepareLayer.h"
#include "Scenes/Countries/Stars/StarsPreparePops.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

void searchInPreparation() { Pop::show<StarsPreparePop>(); }

// Makes the lineup with its team, then jumps to tag 2, which needs the finished layer.
Ref<StarsLineupLayer> starsTeam() {
  const auto screen = make<StarsLineupLayer>(true);
  screen->jumpByTag(2);
  return screen;
}

// The store is made by name through makeInHub, so its header is not needed here.
const Screen starsScreens[] = {
    {"stars hub", +[] { return make<StarsLayer>(); }},
    {"stars preparation", +[] { return make<StarsPrepareLayer>(); }, sample::Account::Manager},
    {"stars preparation results", +[] { return make<StarsPrepareLayer>(); }},
    {"stars preparation awards", +[] { return make<StarsPrepareAwardLayer>(); }},
    {"stars lineup", +[] { return make<StarsLineupLayer>(false); }},
    {"stars lineup with team", +[] { return make<StarsLineupLayer>(true); }},
    {"stars team", &starsTeam},
    {"stars store", +[] { return makeInHub("StarsStoreLayer"); }},
    {"stars search", &over<&searchInPreparation>}};

}  // namespace
