#pragma once
#include "Model/Collections/Collection/PlayerAchieveModle.h"
#include "Net/Pending.h"
#include "Scenes/Collections/Collection/AchieveRankLayer.h"

// Ranks the clubs by the value of their player collection.
class PlayerActiveRankLayer : public AchieveRankLayer {
 public:
  bool init() override;

 private:
  bool requestRanks(int type) override;
  void showOwnColumns(Widget& row, const AchieveRankVo& club) override;

  Pending<PlayerAchieveModle> model_;
};
