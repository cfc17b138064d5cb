#pragma once
#include "Model/Matches/PointsMatch/IntegralMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Squads/Lineup/SquadView.h"

// The lineup that plays the points match; the club's present one can take its place.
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
