#pragma once
#include "Model/Leagues/Peak/PeakModel.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Squads/Lineup/ClubSquadView.h"

// The opponent of a challenge. The screen closes when the match begins, so that the player then returns to the arena.
class PeakDefenderLayer : public ClubSquadView {
 public:
  PeakDefenderLayer() : ClubSquadView({.coach = SquadViewKind::Coach::None, .stamina = false}) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void load() override;
  void change();
  void onDefender(PeakModel& model);
  void startMatch();
  void onMatchCb() { leftItemCb(this); }

  ControlButton* change_ = nullptr;
  Pending<PeakModel> request_;
};

// A picture over a shade that blocks all touches. The screen that shows the pop also has to close it.
class PeakBattlePop : public Pop {
 public:
  bool init() override { return setUp({.board = "df_img5.png"}); }
};
