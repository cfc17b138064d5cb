#pragma once
#include "Model/Leagues/WorldRank/WorldRankModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The awards for the ranks at the end of a season.
class WorldRankReword : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onGetWorldRankRewardListCb(WorldRankRewardModel& model);
  void showRow(Widget& row, size_t index);

  std::vector<Ref<WorldRankAwardVo>> bands_;
  RowList* rows_ = nullptr;
  Pending<WorldRankRewardModel> request_;
};
