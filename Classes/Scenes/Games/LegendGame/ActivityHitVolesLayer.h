#pragma once
#include "Scenes/Games/LegendGame/MiniGameLayer.h"

// The start screen of the vole game, with the best, the lowest and today's score.
class ActivityHitVolesLayer : public MiniGameLayer {
 public:
  explicit ActivityHitVolesLayer(int activityId);
  bool init() override;

 private:
  BitmapLabel* addScore(const char* picture, float x, const char* name);
  void showRules();
  Ref<MiniGame> makeGame() override;
  void showScores(int best, int lowest) override;

  BitmapLabel *best_ = nullptr, *lowest_ = nullptr;
};
