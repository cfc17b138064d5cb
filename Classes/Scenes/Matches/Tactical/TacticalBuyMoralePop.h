#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Offers to restore the hero's morale, once or whenever it is used up. "buy" gets the choice.
class TacticalBuyMoralePop : public Pop {
 public:
  enum Choice { Once = 0, Always = 1 };
  static TacticalBuyMoralePop* show(Call<int> buy) { return Pop::show<TacticalBuyMoralePop>(buy); }
  explicit TacticalBuyMoralePop(Call<int> buy) : buy_(buy) {}
  bool init() override;

 private:
  void okBtnCallback(Control* button);

  const Call<int> buy_;
};
