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

// Between two stages, or after the last one: counts down, posts "CsFuzionMatchPop" and goes. While matches are played
// it counts up from 1, posts "CsFuzionMatchLayerWait" at 30 and waits to be closed.
class CsFuzionMatchPop : public PipeiPop {
 public:
  enum Stage { Playing, Waiting, First, Second, Final };
  CsFuzionMatchPop(int seconds, Stage stage) : seconds_(stage == Playing ? 1 : seconds), stage_(stage) {}
  bool init() override;
  void onEnter() override;

 private:
  void updateTimer();
  void countUp();
  int seconds_;
  Stage stage_;  // that is over, or "Playing"
  AtlasLabel* number_ = nullptr;
};
