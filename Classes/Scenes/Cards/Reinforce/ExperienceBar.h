#pragma once
#include "engine/draw/sprite.h"

// A bar with a player's experience within his level.
class ExperienceBar : public Node {
 public:
  ExperienceBar();
  void show(int experience, int level);
  // Animates the bar from its present value. It runs full once for each new level, but three times at most.
  void rise(int experience, int level, const Call<Node*>& done);

 private:
  ProgressBar* bar_;
  int level_ = 0;
};
