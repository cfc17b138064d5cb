#pragma once
#include "Base/Unfinished.h"
#include "Data/Records/ActivityLotteryVo.h"
#include "Scenes/Common/Pops/ActivityLotteryPop.h"

// The player chooses an outcome of a match, and the chips that he stakes on it. A bet that he has begun is unfinished
// work, unless "mayBePlaced": the response to his last bet on this match was lost, and he would pay for it twice.
//   LotteryBetPop::show({this, &LotteryPanel::bet}, quiz);  // void bet(int stake, int outcome)
class LotteryBetPop : public ActivityLotteryPop, public Unfinished {
 public:
  using Placed = Call<int, int>;
  static LotteryBetPop* show(const Placed& placed, const Ref<ActivityLotteryVo>& quiz, bool mayBePlaced = false) {
    return Pop::show<LotteryBetPop>(placed, quiz, mayBePlaced);
  }
  static std::string outcomeName(const ActivityLotteryVo& quiz, int outcome);

  LotteryBetPop(const Placed& placed, const Ref<ActivityLotteryVo>& quiz, bool mayBePlaced);
  bool init() override;
  bool isUnfinished() const override { return betType_ > 0 && !mayBePlaced_; }

 private:
  void addOutcomes();
  void selectedStateEvent(Widget* chosen);
  void numberChanged() override;
  void confirm() override { placed_(number(), betType_); }

  Placed placed_;
  Ref<ActivityLotteryVo> quiz_;
  const bool mayBePlaced_;
  int betType_ = 0;  // 0: no outcome is chosen
  std::vector<CheckBox*> boxes_;
  Label *stake_ = nullptr, *winnings_ = nullptr;
};
