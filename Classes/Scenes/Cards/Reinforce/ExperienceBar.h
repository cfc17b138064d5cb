#pragma once
#include "engine/draw/sprite.h"

// How far a player has come within his level.
class ExperienceBar : public Node {
 public:
  ExperienceBar();
  void show(int experience, int level);
  // From what it shows now, running full once for each new level, three times at most.
  void rise(int experience, int level, const Call<Node*>& done);

 private:
  ProgressBar* bar_;
  int level_ = 0;
};
