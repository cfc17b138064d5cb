#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Offers to restore the hero's morale, once or whenever it is used up. Posts "buyMorale" with the choice.
class TacticalBuyMoralePop : public Pop {
 public:
  enum Choice { Once = 0, Always = 1 };
  static TacticalBuyMoralePop* show() { return Pop::show<TacticalBuyMoralePop>(); }
  bool init() override;

 private:
  void okBtnCallback(Control* button);
};
