#pragma once
#include "Model/Equipment/Equip/EquipAchieveModle.h"
#include "Net/Pending.h"
#include "Scenes/Collections/Collection/AchieveRankLayer.h"

// Ranks the clubs by the points of their equipment collection, and shows the reward of each rank.
class EquipActiveRankLayer : public AchieveRankLayer {
 public:
  bool init() override;

 private:
  bool requestRanks(int type) override;
  void showOwnColumns(Widget& row, const AchieveRankVo& club) override;

  Pending<EquipAchieveModle> model_;
};
