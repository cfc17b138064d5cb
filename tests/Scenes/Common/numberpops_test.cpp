/*
 * Opens the pops in which a player chooses a number and checks the number shown, its cost and what
 * the opener hears. The fixture's layer records the choice through callbacks, so -1 afterwards
 * means that no callback came. The last test sets the modes of a timer label side by side instead.
 */
#include "Scenes/Common/Events/ActivityComForGiftPop.h"
#include "Scenes/Common/Labels/GoodsTimer.h"
#include "Scenes/Draws/Lottery/LotteryBetPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

struct Asker : Layer {
  void take(int chosen) { number = chosen; }
  void bet(int stake, int on) { number = stake, outcome = on; }
  int number = -1, outcome = 0;
};

class NumberPops : public GameTest {
 protected:
  void SetUp() override { asker_ = show(make<Asker>()); }
  Call<int> chosen() const { return {asker_, &Asker::take}; }
  Asker* asker_ = nullptr;
};

TEST_F(NumberPops, AHeldButtonRaisesTheNumberUpToItsMaximum) {
  ActivityComForGiftPop::show(chosen(), 37, {.price = 2000000000, .coin = Currency::Diamond});
  // The touch is held, not tapped: the number goes from 1 to 11 and 21 while it lasts, then stops
  // at 37.
  node<Widget>("btn_add_ten")->sendTouch(TouchEvent::Began);
  step(0.25f);
  EXPECT_EQ(text("lab_num"), "11");
  step(0.2f);
  EXPECT_EQ(text("lab_num"), "21");
  step(1);
  // 37 times 2000000000 needs more than 32 bits.
  EXPECT_EQ(text("cost"), "74000000000");
  node<Widget>("btn_add_ten")->sendTouch(TouchEvent::Ended);
  tap("btn_duihuan");
  EXPECT_EQ(asker_->number, 37);
}

TEST_F(NumberPops, ATypedQuantityStaysInRange) {
  ActivityComForGiftPop::show(chosen(), 37, {.price = 3, .text = {texts::activity, "ls_cost_num"}, .buys = false});
  // Input is moved to the nearest end of 1 to 37, so 250 gives 37 and 0 gives 1.
  for (const auto& [typed, count] : {std::pair{"250", "37"}, {"0", "1"}, {"4", "4"}}) {
    type("typed count", typed);
    EXPECT_EQ(text("lab_num"), count);
  }
  EXPECT_EQ(text("lab_cost"), "消耗 12 个文字");
  tap("btn_close");
  EXPECT_EQ(asker_->number, -1);
}

TEST_F(NumberPops, AQuantityOfZeroCannotBeBought) {
  ActivityComForGiftPop::show(chosen(), 0, {.price = 5, .coin = Currency::Diamond});
  tap("btn_add");
  tap("btn_duihuan");
  EXPECT_EQ(asker_->number, -1);
  EXPECT_TRUE(has("btn_duihuan"));
}

TEST_F(NumberPops, TheHeldDiamondsLimitTheNumberThatCanBeChosen) {
  user().teamInfo.setDiamond(95);
  ActivityLotteryPop::showChips(chosen());
  // At 2 diamonds each, 95 pay for 47 and leave one over.
  EXPECT_EQ(text("most"), "47");
  type("typed number", "12");
  EXPECT_EQ(text("sum"), "24");
  tap("cancel");
  ActivityLotteryPop::showRefills(chosen(), 20, 30);
  tap("ok");
  EXPECT_TRUE(shows("请输入购买数量"));
  // This number does not fit into 32 bits. It must still end at 9, since 95 diamonds pay for nine
  // at 10 each.
  type("typed number", "99999999999");
  EXPECT_EQ(text("sum"), "90");
  tap("ok");
  EXPECT_EQ(asker_->number, 9);
}

TEST_F(NumberPops, ABetNeedsAnOutcomeAndCountsWhatIsStaked) {
  user().teamInfo.setChips(3000);
  auto quiz = make<ActivityLotteryVo>();
  quiz->setQuizType(1);
  quiz->setDrawBetNum(4200);
  quiz->setDrawOdds(2.5);
  LotteryBetPop::show({asker_, &Asker::bet}, quiz);
  EXPECT_FALSE(canTap("number"));
  tap("outcome 2");
  // The 4200 in the quiz and these 800 make 5000, so the 3000 chips are not the limit.
  EXPECT_EQ(text("most"), "800");
  type("typed number", "3");
  // 3 times 2.5 is 7.5, shown as 8.
  EXPECT_TRUE(shows("可赢：8"));
  tap("ok");
  EXPECT_EQ(asker_->number, 3);
  EXPECT_EQ(asker_->outcome, 2);
}

TEST_F(NumberPops, TheTextOfAGoodsTimerFollowsItsMode) {
  for (const auto& [mode, shown] : {std::pair{GoodsTimer::Discount, "折扣剩余 1天01:01:01"},
                                    {GoodsTimer::MailDays, "2 天后过期"},
                                    {GoodsTimer::Advertising, "01:01:01"}}) {
    auto* timer = asker_->add(make<GoodsTimer>(mode), 320, 400);
    timer->setName("timer");
    // 90061 seconds are 1 day, 1 hour, 1 minute and 1 second. The mail mode rounds up to 2 days,
    // and the advertising mode drops the day.
    timer->setFinishTime(SchedulerUtil::getInstance()->serverTime + 90061);
    EXPECT_EQ(text("timer"), shown);
    timer->remove();
  }
}

}  // namespace
