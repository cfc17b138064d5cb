#pragma once
#include "Data/Records/ActivityLotteryVo.h"
#include "Scenes/Common/Pops/Pop.h"

// What the player has staked on each outcome of a match, and what that would bring.
class ActivityLotteryRecordPop : public Pop {
 public:
  explicit ActivityLotteryRecordPop(const Ref<ActivityLotteryVo>& quiz) : quiz_(quiz) {}
  bool init() override;

 private:
  void addRow(ListView& list, int outcome);
  void addOutcome(Node& row, int outcome);

  Ref<ActivityLotteryVo> quiz_;
};
