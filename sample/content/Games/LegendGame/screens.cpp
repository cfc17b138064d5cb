/*
 * Registers the hub of the legend games, two games, two rankings and two result pops. The hub is
 * built by name through makeInHub, the rest by constructing their classes.
 */
#include "Control/Hubs.h"
#include "Scenes/Games/LegendGame/ActivityHitVolesLayer.h"
#include "Scenes/Games/LegendGame/ActivitySuyaLayer.h"
#include "Scenes/Games/LegendGame/LegendGamePop.h"
#include "Scenes/Games/LegendGame/LegendGameRankPanel.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

// Each game layer is constructed with its own id, so these two must not be swapped.
constexpr int kVolesId = 550205, kTilesId = 550206;

// Call<>() is a default-constructed callback, given because the constructor takes one.
Ref<LegendGamePop> gameResult() { return make<LegendGamePop>(180, Call<>()); }
// Has the same first value as the plain result, 180, so the two pops differ by class and by the
// goods.
Ref<SuyaPop> wonGoods() { return make<SuyaPop>(180, sampleItems(4), Call<>()); }

const Screen legendGameScreens[] = {{"legend games", +[] { return makeInHub("ActivityLegendGameLayer"); }},
                                    {"legend games ranking", +[] { return make<LegendGameRankPanel>(); }},
                                    {"legend games voles", +[] { return make<ActivityHitVolesLayer>(kVolesId); }},
                                    {"legend games tiles", +[] { return make<ActivitySuyaLayer>(kTilesId); }},
                                    {"legend games older ranking", +[] { return make<LegendGameRankLayer>(); }},
                                    {"legend games result", &gameResult},
                                    {"legend games result with goods", &wonGoods}};

}  // namespace
