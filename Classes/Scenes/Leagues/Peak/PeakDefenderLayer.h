#pragma once
#include "Model/Leagues/Peak/PeakModel.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Squads/Lineup/ClubSquadView.h"

// The opponent of a challenge. It closes when the match begins, so that the player comes back to the arena.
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

// A picture over a shade that takes every touch; who shows it also closes it.
class PeakBattlePop : public Pop {
 public:
  bool init() override { return setUp({.board = "df_img5.png"}); }
};
