#pragma once
#include "Model/Countries/Stars/StarsLineupModel.h"
#include "Scenes/Countries/Shared/CupLineupView.h"

// The lineup with which the club plays the stars league.
class StarsLineupPage : public CupLineupView<StarsLineupModel> {
 public:
  explicit StarsLineupPage(bool titled);
};

// Shows the lineup for the stars league and, on a second tab, which club plays on which line of the team.
class StarsLineupLayer : public SubLayer {
 public:
  explicit StarsLineupLayer(bool withTeam) : withTeam_(withTeam) {}
  bool init() override;
  void jumpByTag(int tag);

 private:
  enum Tab { Lineup = 1, Team };
  void addTab(Tab tab, const char* pictures, float x);
  void panelCallback(Control* tab) { jumpByTag(tab->tag()); }

  bool withTeam_;
  int current_ = 0;
  ControlButton* tabs_[2] = {};
  Ref<Layer> pages_[2];
};
