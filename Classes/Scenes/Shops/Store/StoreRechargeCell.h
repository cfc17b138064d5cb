#pragma once
#include "Control/GmControl.h"
#include "Model/Shops/Store/RechargeListModel.h"

// The row of a pack of diamonds. Its button carries the pack as its user object.
class StoreRechargeCell : public Sprite {
 public:
  StoreRechargeCell(const Ref<RechargeVo>& pack, const Tap& buy);
  void showMonthCard(long long secondsLeft, int days);  // until that time is over

 private:
  Sprite* addIcon(const std::string& picture);
  void onTimerEndCb() { monthCard_->setVisible(false); }

  Node* monthCard_ = nullptr;
};
