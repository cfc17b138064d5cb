#pragma once
#include "Model/Matches/Tactical/TacticalAdvanceModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// The ranking of the clubs that have fought for a stronghold, stage by stage, with the prizes.
class TacticalMatchRankPop : public Pop {
 public:
  explicit TacticalMatchRankPop(int block) : block_(block) {}
  bool init() override;
  void onEnter() override;

 private:
  using Ranks = Dictionary<TacticalMatchRankVo>;
  void onGetRankListInfoCb(TacticalAdvanceModle& model);
  int stageBeside(int step) const;  // the stage after the last is the first
  void showStage(int stage);
  void addRank(TacticalMatchRankVo& rank);
  void arrowBtnCallback(Widget* button);
  void chooseBtnCallback(Widget* button) { showStage(button->tag()); }
  void prizeBtnCallback(Widget* button);

  const int block_;
  int stage_ = 0;
  Dictionary<Ranks> stages_;
  Widget* root_ = nullptr;
  Pending<TacticalAdvanceModle> request_;
};
