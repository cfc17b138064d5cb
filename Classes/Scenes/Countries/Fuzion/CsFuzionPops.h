#pragma once
#include "Scenes/Countries/Shared/PipeiPop.h"

// While the matches of a stage are played: six messages, then it posts "CsFuzionEntryPop" and waits to be closed.
class CsFuzionEntryPop : public PipeiPop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void updateTimer();
  Label* message_ = nullptr;
  int step_ = 1;
};

// Between two stages, or after the last one: counts down, posts "CsFuzionMatchPop" and goes.
class CsFuzionMatchPop : public PipeiPop {
 public:
  enum Stage { First = 2, Second = 3, Final = 4 };
  CsFuzionMatchPop(int seconds, Stage stage) : seconds_(seconds), stage_(stage) {}
  bool init() override;
  void onEnter() override;

 private:
  void updateTimer();
  int seconds_;
  Stage stage_;  // that is over
  AtlasLabel* number_ = nullptr;
};
