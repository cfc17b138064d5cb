#pragma once
#include "Model/Countries/TopMatch/WorldCupTopMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Countries/Shared/CupRankingsLayer.h"

// Two rankings: that of the group, with its prizes, and that of all clubs, which marks those that advance.
class TopMatchRankLayer : public CupRankingsLayer {
 public:
  TopMatchRankLayer();

 private:
  bool requestRankInfo() override;
  void onGetRankInfoCb(WorldCupTopMatchModel& model) { answered(model); }
  bool hasRank() const override { return rank() > 0 && rank() <= (ranking() == kFirst ? 20 : 100); }
  int rowsToScroll() const override { return ranking() == kFirst ? 0 : 100; }
  CupRankStyle styleOf(const NationRankVo& club) const override;

  Pending<WorldCupTopMatchModel> request_;
};
