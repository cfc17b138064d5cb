#pragma once
#include "Data/Records/ActivityLotteryVo.h"
#include "Scenes/Common/Pops/Pop.h"

// The player's stakes on each outcome of a match, with the possible winnings.
class ActivityLotteryRecordPop : public Pop {
 public:
  explicit ActivityLotteryRecordPop(const Ref<ActivityLotteryVo>& quiz) : quiz_(quiz) {}
  bool init() override;

 private:
  void addRow(ListView& list, int outcome);
  void addOutcome(Node& row, int outcome);

  Ref<ActivityLotteryVo> quiz_;
};
