#pragma once
#include "Scenes/Common/Pops/CountPop.h"

// The player chooses how many goods he gets for his points.
class RechargeForGiftPop : public CountPop {
 public:
  static RechargeForGiftPop* show(Call<int> chosen, int most, int points, Node* parent);  // points: price of one piece
  RechargeForGiftPop(Call<int> chosen, int most, int points) : CountPop(chosen, most), points_(points) {}
  bool init() override;

 private:
  void showCost() override;
  int points_;
};
