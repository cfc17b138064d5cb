/*
 * Names the lottery pages as screens. The main page and results open by door name, the shop inside
 * its hub, and the stakes popup is built directly.
 */
#include "Control/Hubs.h"
#include "Scenes/Draws/Lottery/ActivityLotteryRecordPop.h"
#include "sample/world/screen.h"

namespace {

// The popup is handed a hand-filled quiz with home odds of 9.5 and a home stake of 20.
Ref<Layer> lotteryStakes() {
  auto quiz = make<ActivityLotteryVo>();
  quiz->setQuizType(2);
  quiz->setMinType(1);
  quiz->setHomeWinOdds(9.5);
  quiz->setHomeBetNum(20);
  return make<ActivityLotteryRecordPop>(quiz);
}

const Screen lotteryScreens[] = {{"lottery", +[] { return makeScreen("ActivityLotteryLayer"); }},
                                 {"lottery results", +[] { return makeScreen("ActivityLotteryResultLayer"); }},
                                 {"lottery stakes", &lotteryStakes},
                                 {"lottery shop", +[] { return makeInHub("ActivityLotteryStoreLayer"); }}};

}  // namespace
