#pragma once
#include "Scenes/Squads/Lineup/SquadEditor.h"

class TipItem;

extern const SquadMode kClubMode;

// The club's own lineup: a main tab, and a screen that others push.
class NewLineupLayer : public SquadEditor {
 public:
  NewLineupLayer() : SquadEditor(kClubMode) {}
  void onEnter() override;

 private:
  std::vector<Tab> tabs() const override;
  void madeButtons() override;
  void entered(int tag) override;

  TipItem* cheerTip_ = nullptr;
};
