#pragma once
#include "Scenes/Common/Events/CountPop.h"

// Asks how many goods are to be had for points, and posts "RechargeForGiftDuiHuan" with the count.
class RechargeForGiftPop : public CountPop {
 public:
  static RechargeForGiftPop* show(int most, int points, Node* parent);  // points: the price of one
  RechargeForGiftPop(int most, int points) : CountPop(most), points_(points) {}
  bool init() override;

 private:
  void showCost() override;
  int points_;
};
