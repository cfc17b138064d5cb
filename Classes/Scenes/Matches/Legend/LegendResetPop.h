#pragma once
#include "Scenes/Common/Pops/Answer.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks whether to buy another stock of a sold-out entry of the legend shop, for diamonds.
class LegendResetPop : public Pop {
 public:
  static void show(int price, const Answer& yes) { Pop::show<LegendResetPop>(price, yes); }
  LegendResetPop(int price, const Answer& yes) : price_(price), yes_(yes) {}
  bool init() override;

 private:
  void okBtnCallback();

  const int price_;
  const Answer yes_;
};
