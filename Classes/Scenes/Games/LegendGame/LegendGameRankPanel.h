#pragma once
#include "Model/Games/LegendGame/ActivityLegendGameModel.h"
#include "Net/Pending.h"
#include "Scenes/Games/Shared/GameRankLayer.h"

// The ranking over all games of the legends.
class LegendGameRankPanel : public GameRankLayer {
 public:
  LegendGameRankPanel() : GameRankLayer({.first = {230, 50}, .width = 65, .step = 96, .origin = "2"}) {}
  bool init() override;

 private:
  void requestRankList() override;
  void rankListCb(ActivityLegendGameModel& model);

  Pending<ActivityLegendGameModel> model_;
};

// A LegendGameRankPanel whose rows are a little further to the right.
class LegendGameRankLayer : public LegendGameRankPanel {
 public:
  bool init() override;
};
