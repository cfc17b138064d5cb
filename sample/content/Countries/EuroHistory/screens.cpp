/*
 * Lists named screens for the euro history: the main layer, the result pop and the lottery wheel.
 */
#include "Scenes/Countries/EuroHistory/CsHistoryLayer.h"
#include "Scenes/Countries/EuroHistory/CsHistoryResultPop.h"
#include "Scenes/Countries/EuroHistory/CsLotteryLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Hands the pop a ready result and an empty callback, so no match has to be played first.
void openHistoryResult() {
  Pop::show<CsHistoryResultPop>(CsHistoryResultPop::Result{"雏鹰之夏", "半决赛", 20, false}, Call<>());
}

const Screen historyScreens[] = {{"euro history", +[] { return make<CsHistoryLayer>(); }},
                                 {"euro history result", &over<&openHistoryResult>},
                                 {"euro history wheel", +[] { return make<CsLotteryLayer>(); }}};

}  // namespace
