#pragma once
#include "Control/GmControl.h"
#include "Model/Shops/Store/RechargeListModel.h"

// The row of a pack of diamonds. The pack is the user object of the row's button.
class StoreRechargeCell : public Sprite {
 public:
  StoreRechargeCell(const Ref<RechargeVo>& pack, const Tap& buy);
  void showMonthCard(long long secondsLeft, int days);  // hidden again after these seconds

 private:
  Sprite* addIcon(const std::string& picture);
  void onTimerEndCb() { monthCard_->setVisible(false); }

  Node* monthCard_ = nullptr;
};
