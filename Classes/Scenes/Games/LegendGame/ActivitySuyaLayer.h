#pragma once
#include "Scenes/Games/LegendGame/MiniGameLayer.h"

// The start screen of the tile game, with the best and today's score.
class ActivitySuyaLayer : public MiniGameLayer {
 public:
  explicit ActivitySuyaLayer(int activityId);
  bool init() override;
  void onEnter() override;

 private:
  void showRules();
  Ref<MiniGame> makeGame() override;
  void showScores(int best, int lowest) override;

  AtlasLabel* best_ = nullptr;
};
