#pragma once
#include "Model/Grounds/FitnessCenter/FitnessCenterModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class RankBoard;

// Shows the bonuses that a training feature gives to the team, in one column or two.
class AdditionsPop : public Pop {
 protected:
  void setAdditions(const char* titleKey, const std::string& text, const std::string& second = "");
};

// Shows the bonuses that the fitness centre gives to each starter.
class FitnessCenterAddPop : public AdditionsPop {
 public:
  bool init() override;
};

// The ranking of the fittest clubs, and the awards for the ranks. One response fills both tabs. "Kind" lets other
// rankings with the same form of response use this pop.
class FitnessCenterRankPop : public Pop {
 public:
  struct Kind {
    const char *layout, *title;
    bool (FitnessCenterModle::*request)(Call<>);
  };
  FitnessCenterRankPop() : kind_{"FitnessCenterRankPop.json", "jsph", &FitnessCenterModle::getRankInfo} {}
  explicit FitnessCenterRankPop(const Kind& kind) : kind_(kind) {}
  bool init() override;
  void onEnter() override;

 private:
  enum Tab { kRanks = 101, kAwards = 102 };
  void dress();
  void onRankCb(FitnessCenterModle& model);
  void updateUI();
  void showRow(Widget& row, size_t index);

  Kind kind_;
  Dictionary<PeakRankVo> ranks_;    // by rank
  Dictionary<PeakAwardVo> awards_;  // by index
  Widget *root_ = nullptr, *mine_ = nullptr;
  RankBoard* list_ = nullptr;
  Pending<FitnessCenterModle> request_;
};
