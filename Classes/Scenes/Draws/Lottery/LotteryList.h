#pragma once
#include "Model/Draws/Lottery/ActivityLotteryModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Draws/Lottery/ActivityLotteryItem.h"

// The cards of the matches, with the bets on open matches and the claims of ended ones. After a claim it posts
// "updateEndListData" with the match, and "updateLabel" with the player's new results.
class LotteryList : public MixedRowList {
 public:
  LotteryList(ActivityLotteryItem::Kind kind, Size size);
  void show(const Dictionary<ActivityLotteryVo>& quizzes);
  int countReady() const;  // number of matches with winnings to claim

  Call<> onBuyChips;  // called when a player without chips wants to bet, and agrees to buy some

 private:
  void showCard(Widget& row, size_t index);
  void doLotteryBet(ActivityLotteryVo& quiz);
  void showRecord(ActivityLotteryVo& quiz);
  void getLotteryBet(int stake, int outcome);
  void getLotteryBetCb(ActivityLotteryModel& model);
  void requestGetLotteryAward(ActivityLotteryVo& quiz);
  void getLotteryAwardCb(ActivityLotteryModel& model);

  ActivityLotteryItem::Kind kind_;
  std::vector<Ref<ActivityLotteryVo>> quizzes_;
  Ref<ActivityLotteryVo> chosen_;  // match in the open LotteryBetPop
  struct {
    Ref<ActivityLotteryVo> quiz;
    int stake = 0, outcome = 0;
  } sent_;                       // what the open request is about
  Ref<ActivityLotteryVo> lost_;  // match of the last bet that was sent, if its response was lost; otherwise null
  Pending<ActivityLotteryModel> model_;
};
