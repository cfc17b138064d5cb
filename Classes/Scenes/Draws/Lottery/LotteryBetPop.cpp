/*
 * Lets the player pick one outcome of a match and a number of chips, and hands both to the caller,
 * who sends the bet. The base pop keeps the number and reports its changes through
 * numberChanged(). Choosing an outcome sets betType_, permits the confirmation and restarts the
 * number with the limit of that outcome.
 */
#include "Scenes/Draws/Lottery/LotteryBetPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

int mostToStake(int staked) {
  constexpr int kMostOnAnOutcome = 5000;
  // The limit holds for the sum of the stakes on an outcome: with 4800 staked and 1000 chips, 200
  // more are possible. A negative stake counts as 0 and so can't lift the limit above 5000.
  return std::min(user().teamInfo.getChips(), kMostOnAnOutcome - std::max(staked, 0));
}

}  // namespace

std::string LotteryBetPop::outcomeName(const ActivityLotteryVo& quiz, int outcome) {
  const int type = quiz.getQuizType();
  const bool hasVariants = type == 3 || type == 5 || type == 6;
  return texts::lottery(hasVariants ? formatted("lottery_item_%d_%d_%d", type, quiz.getMinType(), outcome)
                                    : formatted("lottery_item_%d_%d", type, outcome));
}

LotteryBetPop::LotteryBetPop(const Placed& placed, const Ref<ActivityLotteryVo>& quiz, bool mayBePlaced)
    : ActivityLotteryPop(Bet, {}, mostToStake(0)), placed_(placed), quiz_(quiz), mayBePlaced_(mayBePlaced) {}

bool LotteryBetPop::init() {
  if (!ActivityLotteryPop::init()) return false;
  const Size size = board()->size();
  addText(texts::lottery("title2"), 24, size.width / 2, size.height - 45);
  addOutcomes();
  stake_ = addText("", 20, 58, size.height / 2 + 10, 0);
  winnings_ = addText("", 20, 280, size.height / 2 + 10, 0);
  for (Label* label : {stake_, winnings_}) label->setAnchor(0, 0.5f);
  numberChanged();
  allowChoice(false);
  return true;
}

void LotteryBetPop::addOutcomes() {
  WidgetLayer* group = addWidgets(*board());
  const int count = quiz_->outcomeCount();
  const float step = count == 2 ? 220 : 150, top = board()->height() - (count == 6 ? 90 : 120);
  for (int i = 0; i < count; ++i) {
    // Three boxes fit in a row: the fifth, with i = 4, is in the second column of the second row,
    // at x = 70 + 150 = 220.
    const Vec place{70 + step * static_cast<float>(i % 3), top - 50 * static_cast<float>(i / 3)};
    // The tag is the number of the outcome. It starts at 1 because a betType_ of 0 means that
    // nothing is chosen.
    auto* box = group->add(make<CheckBox>(), place, 0, i + 1);
    box->load("help_t1.png", "help_t1.png", "help_t2.png", "help_t2.png", "help_t2.png");
    box->setName(formatted("outcome %d", i + 1));
    box->onChange(this, &LotteryBetPop::selectedStateEvent);
    boxes_.push_back(box);
    addText(outcomeName(*quiz_, i + 1), 20, place.x + 20, place.y, 0)->setAnchor(0, 0.5f);
  }
}

void LotteryBetPop::selectedStateEvent(Widget* chosen) {
  betType_ = chosen->tag();
  for (CheckBox* box : boxes_) {
    box->setSelected(box == chosen);
    // The chosen box takes no touches, so a second tap can't clear it and leave the pop without a
    // choice.
    box->setTouchable(box != chosen);
  }
  allowChoice(true);
  restart(mostToStake(quiz_->outcome(betType_).stake));
}

void LotteryBetPop::numberChanged() {
  // Until init() has made the labels there is nothing to write; init() calls this itself once both
  // exist.
  if (!stake_) return;
  stake_->setText(texts::lottery("betnum2", number()));
  winnings_->setText(
      texts::lottery("incomenum2", ActivityLotteryVo::winningsOf(number(), quiz_->outcome(betType_).odds)));
}
