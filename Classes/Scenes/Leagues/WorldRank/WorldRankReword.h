#pragma once
#include "Model/Leagues/WorldRank/WorldRankModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// What the places of the world ranking win at the end of a season.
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
