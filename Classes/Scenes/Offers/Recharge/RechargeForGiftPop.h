#pragma once
#include "Scenes/Common/Events/CountPop.h"

// Asks how many goods are to be had for points.
class RechargeForGiftPop : public CountPop {
 public:
  static RechargeForGiftPop* show(Call<int> chosen, int most, int points, Node* parent);  // points: the price of one
  RechargeForGiftPop(Call<int> chosen, int most, int points) : CountPop(chosen, most), points_(points) {}
  bool init() override;

 private:
  void showCost() override;
  int points_;
};
