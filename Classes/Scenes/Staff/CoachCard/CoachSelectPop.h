#pragma once
#include "Scenes/Common/Pops/Pop.h"

// One of the twelve formations is chosen for a coach. The id is posted: "SelectCoachFormat" for an empty slot,
// "ResetCoachFormatId" for one that holds a formation.
class CoachSelectPop : public Pop {
 public:
  static constexpr int kFormations = 12;
  // "studied" is in his other slot and cannot be chosen; "own" is in this one, or 0.
  CoachSelectPop(int studied, int own) : studied_(studied), own_(own) {}
  bool init() override;

 private:
  void choose(int formation);
  void selectedStateEvent(Widget* box) { choose(box->tag()); }
  void confirm();

  const int studied_, own_;
  int chosen_ = 0;
  std::vector<CheckBox*> boxes_;
};
