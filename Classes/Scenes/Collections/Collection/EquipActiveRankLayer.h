#pragma once
#include "Model/Equipment/Equip/EquipAchieveModle.h"
#include "Net/Pending.h"
#include "Scenes/Collections/Collection/AchieveRankLayer.h"

// The clubs by the points of their equipment collection, with what each rank wins.
class EquipActiveRankLayer : public AchieveRankLayer {
 public:
  bool init() override;

 private:
  bool requestRanks(int type) override;
  void showOwnColumns(Widget& row, const AchieveRankVo& club) override;

  Pending<EquipAchieveModle> model_;
};
