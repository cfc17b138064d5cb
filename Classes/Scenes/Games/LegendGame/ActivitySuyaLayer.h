#pragma once
#include "Scenes/Games/LegendGame/MiniGameLayer.h"

// The game of tiles: the best and today's scores, and the game.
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
