#pragma once
#include "Model/Leagues/CrossServer/CrossServerMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Squads/Lineup/SquadView.h"

// The lineup that plays the championship. The player can replace it by the club's present one.
class CrossServerLineup : public SquadView {
 public:
  CrossServerLineup() : SquadView({.ratings = SquadViewKind::Ratings::Board}) {}
  bool init() override;

 private:
  void load() override;
  void onLineViewCb(CrossServerMatchModel& model);
  void saveCallback();
  void onLineViewSaveCb(CrossServerMatchModel& model);
  ShownLineup take(const CrossServerMatchModel& model);

  ControlButton* save_ = nullptr;
  Pending<CrossServerMatchModel> request_;
};
