/*
 * Lets the player use experience cards: add() works out the limit, the pop returns a number to
 * addExpCallback(), and the answer updates the user's data before "teaminfo" is posted and used_
 * is called.
 */
#include "Scenes/Common/Goods/ExpCards.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Pops/ActivityLotteryPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Clock/Moments.h"
#include "Util/Team/UserData.h"

int ExpCards::days() {
  const std::string& end = user().getExpCardTime();
  return Util::checkTimeStatus(end) ? 0 : Util::getDayCount(end);
}

void ExpCards::add(Call<> used) {
  constexpr int kMostDays = 99;
  used_ = std::move(used);
  // At most 99 days can be stored: with 95 days left and 10 cards held, 4 can be used.
  const int held = user().getExpCardNum(), most = std::min(kMostDays - days(), held);
  if (most < 1)
    CommonTip::show(texts::reinforce(held < 1 ? "notEnoughProperty" : "expCardMax"));
  else
    ActivityLotteryPop::showExpCards({this, &ExpCards::addExpCallback}, most, days());
}

void ExpCards::addExpCallback(int count) {
  // Kept for the answer, which subtracts it from the cards held.
  if (model_.ask(this, &ExpCards::onUseExpCardCb, &LineupListModel::useExpUpCard, count)) count_ = count;
}

void ExpCards::onUseExpCardCb(LineupListModel& model) {
  user().setExpCardTime(model.getCardTime());
  user().setExpCardNum(user().getExpCardNum() - count_);
  notifications::post("teaminfo");
  used_();
}
