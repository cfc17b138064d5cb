#pragma once
#include "Model/Leagues/Summit/SummitMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Squads/Lineup/SquadView.h"

// The lineup that plays the summit. The player can replace it by the club's present one.
class SummitLineupLayer : public SquadView {
 public:
  SummitLineupLayer();
  bool init() override;

 private:
  void load() override;
  void onLineViewCb(SummitMatchModel& model);
  void saveCallback();
  void onLineViewSaveCb();

  Pending<SummitMatchModel> model_;
};
