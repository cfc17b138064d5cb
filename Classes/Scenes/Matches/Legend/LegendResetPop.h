#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Asks whether to buy another stock of a sold-out entry of the legend shop, for diamonds.
class LegendResetPop : public Pop {
 public:
  static void show(int price, const PopCallback& yes) { Pop::show<LegendResetPop>(price, yes); }
  LegendResetPop(int price, const PopCallback& yes) : price_(price), yes_(yes) {}
  bool init() override;

 private:
  void okBtnCallback();

  const int price_;
  const PopCallback yes_;
};
