#pragma once
#include "Model/Matches/PointsMatch/IntegralMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Squads/Lineup/SquadView.h"

// The lineup for the points match. The user can replace it with the club's present lineup.
class IntegralLineupLayer : public SquadView {
 public:
  IntegralLineupLayer();
  bool init() override;

 private:
  void load() override;
  void onLineViewCb(IntegralMatchModel& model);
  void saveCallback();
  void onLineViewSaveCb();

  Pending<IntegralMatchModel> model_;
};
