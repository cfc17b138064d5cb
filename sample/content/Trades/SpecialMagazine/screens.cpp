/*
 * Lists the magazine, its players, its text and its ranks. The magazine comes from makeScreen(),
 * the players' layer is created directly, and the two pops open through over<>.
 */
#include "Control/Doors.h"
#include "Scenes/Trades/SpecialMagazine/SpecialMagazineEditPop.h"
#include "Scenes/Trades/SpecialMagazine/SpecialMagazinePlayerLayer.h"
#include "Scenes/Trades/SpecialMagazine/SpecialMagazineRankPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

void openMagazineText() { SpecialMagazineEditPop::show({}); }
void openMagazineRanks() {
  Dictionary<SMRankAwardVo> awards;
  // The award shrinks by 100 per rank, from 900 for rank 1 to 400 for rank 6. The dictionary
  // starts empty, so need() has to supply each entry.
  for (int rank = 1; rank <= 6; ++rank) awards.need(rank).goods.set(0, sampleItem(714, 1000 - 100 * rank));
  SpecialMagazineRankPop::show(awards, 400, nullptr);
}

const Screen magazineScreens[] = {
    {"magazine", +[] { return makeScreen("SpecialMagazineLayer", 5306); }},
    {"magazine players",
     +[] {
       return Ref<Layer>(make<SpecialMagazinePlayerLayer>(IntDictionary(), 0, SpecialMagazinePlayerLayer::Chosen()));
     }},
    {"magazine text", &over<openMagazineText>},
    {"magazine ranks", &over<openMagazineRanks>},
};

}  // namespace
