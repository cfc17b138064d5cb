#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Lets the player choose one of the twelve formations for a coach. The callback gets the formation's id.
class CoachSelectPop : public Pop {
 public:
  static constexpr int kFormations = 12;
  // "studied" is the formation in the coach's other slot, which cannot be chosen. "own" is the formation in this slot,
  // or 0.
  CoachSelectPop(Call<int> chosen, int studied, int own) : call_(chosen), studied_(studied), own_(own) {}
  bool init() override;

 private:
  void choose(int formation);
  void selectedStateEvent(Widget* box) { choose(box->tag()); }
  void confirm();

  const Call<int> call_;
  const int studied_, own_;
  int chosen_ = 0;
  std::vector<CheckBox*> boxes_;
};
