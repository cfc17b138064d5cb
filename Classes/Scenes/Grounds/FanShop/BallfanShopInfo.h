#pragma once
#include "Model/Grounds/FanShop/BallfanRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows the figures of the fan shop.
class BallfanShopInfo : public Pop {
 public:
  static void show(const BallfanShopInfoVo& board);
  bool init() override;

 private:
  void showShopInfo(const BallfanShopInfoVo& board);
  Widget* root_ = nullptr;
};
