#pragma once
#include "Model/Grounds/FitnessCenter/FitnessCenterModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class RankBoard;

// What the fitness centre adds to each starter.
class FitnessCenterAddPop : public Pop {
 public:
  bool init() override;
};

// The fittest clubs, and what their ranks win. One answer fills both tabs.
class FitnessCenterRankPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  enum Tab { kRanks = 101, kAwards = 102 };
  void dress();
  void onRankCb(FitnessCenterModle& model);
  void updateUI();
  void showRow(Widget& row, size_t index);

  Dictionary<PeakRankVo> ranks_;    // by rank
  Dictionary<PeakAwardVo> awards_;  // by place
  Widget *root_ = nullptr, *mine_ = nullptr;
  RankBoard* list_ = nullptr;
  Pending<FitnessCenterModle> request_;
};
