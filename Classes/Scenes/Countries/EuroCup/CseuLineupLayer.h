#pragma once
#include "Model/Countries/EuroCup/CseuLineupModel.h"
#include "Scenes/Countries/Shared/CupLineupView.h"

// The lineup with which the club plays the euro cup.
class CseuLineupLayer : public CupLineupView<CseuLineupModel> {
 public:
  // "jumps" adds a button that leads to the screen for changing the lineup.
  explicit CseuLineupLayer(bool jumps = false)
      : CupLineupView(&CseuLineupModel::lineupManage, &CseuLineupModel::lineupSync), jumps_(jumps) {}
  bool init() override;

 private:
  void jumpCallback();
  bool jumps_;
};
