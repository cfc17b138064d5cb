#pragma once
#include "Model/Countries/Fuzion/CsFuzionModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// The ranking of the fuzion, and below it the rank of the player's club.
class CsFuRankPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onRankInfoCb(CsFuzionModel& model);
  void showRow(Widget& row, size_t index);

  Pending<CsFuzionModel> request_;
  Dictionary<FuzionRankVo> ranks_;
  RowList* rows_ = nullptr;
  Widget* own_ = nullptr;
};
