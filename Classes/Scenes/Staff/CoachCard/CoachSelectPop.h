#pragma once
#include "Scenes/Common/Pops/Pop.h"

// One of the twelve formations is chosen for a coach. The call back gets its id.
class CoachSelectPop : public Pop {
 public:
  static constexpr int kFormations = 12;
  // "studied" is in his other slot and cannot be chosen; "own" is in this one, or 0.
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
