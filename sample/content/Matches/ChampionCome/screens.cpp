/*
 * Lists the champion's visit, a layer made directly, and its awards, a pop shown for 600101
 * through over.
 */
#include "Scenes/Matches/ChampionCome/ChampionComeAwardPop.h"
#include "Scenes/Matches/ChampionCome/ChampionComeLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

void showChampionAwards() { Pop::show<ChampionComeAwardPop>(600101); }

const Screen championScreens[] = {{"champion visit", +[] { return make<ChampionComeLayer>(); }},
                                  {"champion awards", &over<showChampionAwards>}};

}  // namespace
