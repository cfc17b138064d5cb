#pragma once
#include "Data/Records/ActivityLotteryVo.h"
#include "Scenes/Common/Events/ActivityLotteryPop.h"

// The player chooses an outcome of a match, and the chips that he stakes on it.
//   LotteryBetPop::show({this, &LotteryPanel::bet}, quiz);  // void bet(int stake, int outcome)
class LotteryBetPop : public ActivityLotteryPop {
 public:
  using Placed = Call<int, int>;
  static LotteryBetPop* show(const Placed& placed, const Ref<ActivityLotteryVo>& quiz) {
    return Pop::show<LotteryBetPop>(placed, quiz);
  }
  static std::string outcomeName(const ActivityLotteryVo& quiz, int outcome);

  LotteryBetPop(const Placed& placed, const Ref<ActivityLotteryVo>& quiz);
  bool init() override;

 private:
  void addOutcomes();
  void selectedStateEvent(Widget* chosen);
  void numberChanged() override;
  void confirm() override { placed_(number(), betType_); }

  Placed placed_;
  Ref<ActivityLotteryVo> quiz_;
  int betType_ = 0;  // 0: none chosen yet
  std::vector<CheckBox*> boxes_;
  Label *stake_ = nullptr, *winnings_ = nullptr;
};
