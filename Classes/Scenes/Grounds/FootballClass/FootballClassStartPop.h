#pragma once
#include "Model/Grounds/FootballClass/FootballClassModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/MatchUpPop.h"

// Finds a robot for a duel at a rank.
class FootballClassStartPop : public MatchUpPop {
 public:
  explicit FootballClassStartPop(int rank) : MatchUpPop("NationPiPeiPop.json", "FootballClassPKAni"), rank_(rank) {}

 private:
  void search() override;
  void onStartCb(FootballClassModel& model);

  int rank_;
  Pending<FootballClassModel> start_;
};
