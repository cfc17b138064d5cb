/*
 * Sets up a count pop that steps by one either way and prices the chosen count in points.
 */
#include "Scenes/Offers/Recharge/RechargeForGiftPop.h"

RechargeForGiftPop* RechargeForGiftPop::show(Call<int> chosen, int most, int points, Node* parent) {
  constexpr int kOverScreen = 20;
  return over(parent, make<RechargeForGiftPop>(chosen, most, points), kOverScreen);
}

bool RechargeForGiftPop::init() {
  static constexpr Step kSteps[] = {{"btn_sub", -1}, {"btn_add", 1}};
  return setUpCount({.layout = "RechanrgeForGiftPop.json", .steps = kSteps, .boxWidth = 276});
}

// 1LL makes the product 64 bits wide, so a large count cannot overflow int.
void RechargeForGiftPop::showCost() { root_->get<TextView>("lab_jifen_num")->setText(1LL * points_ * count()); }
