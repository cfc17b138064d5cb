/*
 * Opens the pops in which the player chooses a number: purchases, exchanges, points, shares and
 * stakes. Each opener is a function without arguments that passes fixed limits and prices, with an
 * empty callback. The table wraps each opener in a PopStage, which runs it from a scheduled call
 * and not while the stage is still being built.
 */
#include "Scenes/Common/Events/ActivityComForGiftPop.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Draws/Lottery/LotteryBetPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

void askQuantity() { ActivityComForGiftPop::show({}, 20, {.price = 40, .coin = Currency::Diamond}); }
void askQuantityForGoods() {
  GoodsList cost;
  // Puts two entries in the list from a single sampleItem call, so both refer to the same item,
  // 717 with a count of 10.
  cost.assign(2, sampleItem(717, 10));
  ActivityComForGiftPop::show({}, 5, cost);
}
void askExchange() { ActivityLotteryPop::showExchange({}, 300); }
void askShares() { ActivityLotteryPop::showSnatch({}, 60, goodsIcon(*sampleItem(717, 10), {.counts = true})); }
void askBet() {
  // Only the quiz type and the home odds are set; the other fields keep their defaults.
  auto quiz = make<ActivityLotteryVo>();
  quiz->setQuizType(1);
  quiz->setHomeWinOdds(1.85);
  LotteryBetPop::show({}, quiz);
}

// The plus sign turns each lambda, which captures nothing, into a plain function pointer.
const Screen numberPops[] = {{"number of purchases", +[] { return make<PopStage>(&askQuantity); }},
                             {"number of exchanges", +[] { return make<PopStage>(&askQuantityForGoods); }},
                             {"number of legend points", +[] { return make<PopStage>(&askExchange); }},
                             {"number of shares", +[] { return make<PopStage>(&askShares); }},
                             {"number of chips staked", +[] { return make<PopStage>(&askBet); }}};

}  // namespace
