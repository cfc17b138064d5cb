/*
 * Shows matches as cards and carries out what the player taps on them. A bet goes from the card to
 * LotteryBetPop, then to the server, and its response changes the match record that the card
 * shares; a claim skips the pop. Both kinds of request use one model_, and sent_ remembers which
 * match the response belongs to.
 */
#include "Scenes/Draws/Lottery/LotteryList.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Draws/Lottery/ActivityLotteryRecordPop.h"
#include "Scenes/Draws/Lottery/LotteryBetPop.h"
#include "Util/Team/UserData.h"

LotteryList::LotteryList(ActivityLotteryItem::Kind kind, Size size) : MixedRowList(size), kind_(kind) {
  setFill({this, &LotteryList::showCard});
  setName("quizzes");
}

void LotteryList::show(const Dictionary<ActivityLotteryVo>& quizzes) {
  quizzes_.clear();
  // The list refers to the records themselves and doesn't copy them, so a stake or status set
  // after a response is seen by whoever else holds the match.
  for (auto [id, quiz] : quizzes) quizzes_.emplace_back(&quiz);
  setRows(quizzes_.size(), ActivityLotteryItem::kHeight);
}

int LotteryList::countReady() const {
  constexpr int kReady = 1;
  return static_cast<int>(
      std::ranges::count_if(quizzes_, [](const auto& quiz) { return quiz->getAwardStatus() == kReady; }));
}

void LotteryList::showCard(Widget& row, size_t index) {
  const auto card = row.add(make<ActivityLotteryItem>(quizzes_[index], kind_));
  card->setX((row.width() - card->width()) / 2);
  card->onBet = {this, &LotteryList::doLotteryBet};
  card->onRecord = {this, &LotteryList::showRecord};
  card->onClaim = {this, &LotteryList::requestGetLotteryAward};
}

void LotteryList::showRecord(ActivityLotteryVo& quiz) { Pop::show<ActivityLotteryRecordPop>(Ref(&quiz)); }

// ---- a bet

void LotteryList::doLotteryBet(ActivityLotteryVo& quiz) {
  if (user().teamInfo.getChips() <= 0)
    return void(CsCommonPop::show(texts::lottery("buychiptitle"), texts::lottery("buychipdes"), onBuyChips));
  chosen_ = Ref(&quiz);
  // The last argument is true if the previous bet on this same match got no clear answer.
  LotteryBetPop::show({this, &LotteryList::getLotteryBet}, chosen_, lost_ == chosen_);
}

void LotteryList::getLotteryBet(int stake, int outcome) {
  // The callback tests for failure itself, because a lost response has to be noted. What was sent
  // is stored only if the request went out, so a refused one doesn't overwrite the details that an
  // open request still needs.
  if (outcome >= 1 && model_.send(this, &LotteryList::getLotteryBetCb, &ActivityLotteryModel::getBetLottery,
                                  chosen_->getId(), stake, outcome))
    sent_ = {chosen_, stake, outcome};
}

void LotteryList::getLotteryBetCb(ActivityLotteryModel& model) {
  // This comes before the return on failure. A request that never left says nothing about an
  // earlier bet, so lost_ stays as it is; otherwise a code below 1 marks the match, and a code of
  // 1 or more clears the mark.
  if (!model.isUnsent()) lost_ = model.getCode() < 1 ? sent_.quiz : nullptr;
  if (CommonTip::showFailure(model)) return;
  sent_.quiz->addStake(sent_.outcome, sent_.stake);
  sent_.quiz->setBetType(sent_.outcome);
  CommonTip::show(texts::lottery("betSuccess"));
}

// ---- a claim

void LotteryList::requestGetLotteryAward(ActivityLotteryVo& quiz) {
  if (model_.ask(this, &LotteryList::getLotteryAwardCb, &ActivityLotteryModel::getLotteryAward, quiz.getId()))
    sent_ = {.quiz = Ref(&quiz)};
}

void LotteryList::getLotteryAwardCb(ActivityLotteryModel& model) {
  constexpr int kClaimed = 2;
  // The status is set before the refresh and the notifications, so that the cards and the
  // listeners already find the match claimed.
  sent_.quiz->setAwardStatus(kClaimed);
  refresh();
  notifications::post("updateEndListData", sent_.quiz);
  notifications::post("updateLabel", model.resLogVo);
}
