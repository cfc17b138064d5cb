#pragma once
#include "Scenes/Common/Pages/ScreenPage.h"

// The editor's page with what the campaign's buffs give: the tactics as cards; above them the buffs of the team, the
// best that its players know, and what all of these add up to.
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
