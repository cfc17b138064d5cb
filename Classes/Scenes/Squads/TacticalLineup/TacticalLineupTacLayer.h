#pragma once
#include "Scenes/Common/Pages/ScreenPage.h"

// The editor's page with the effects of the campaign's buffs: tactics as cards, and above them the buffs of the team,
// the best buffs of its players, and the sums of all.
class TacticalLineupTacLayer : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void updateUI();
  void showTactics();
  void showSums();
  void keepTouch();
  Widget* root_ = nullptr;
};
