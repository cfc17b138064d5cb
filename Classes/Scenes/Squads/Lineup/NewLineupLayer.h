#pragma once
#include "Scenes/Squads/Lineup/SquadEditor.h"

class TipItem;

extern const SquadMode kClubMode;

// The editor of the club's own lineup. It is a main tab, but other screens can also open it above themselves.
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
