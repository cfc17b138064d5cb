#pragma once
#include "Scenes/Countries/Shared/PipeiPop.h"

// Shown while the matches of a stage are played. After six messages it posts "CsFuzionEntryPop", and stays open until
// it is closed from outside.
class CsFuzionEntryPop : public PipeiPop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void updateTimer();
  Label* message_ = nullptr;
  int step_ = 1;
};

// Shown between two stages, or after the last one: counts down, closes and posts "CsFuzionMatchPop". With Playing it
// counts up from 1, posts "CsFuzionMatchLayerWait" at 30, and stays open until it is closed from outside.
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
  Stage stage_;  // the stage that is over, or Playing
  AtlasLabel* number_ = nullptr;
};
