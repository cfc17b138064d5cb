#pragma once
#include "Model/Grounds/FanShop/BallfanRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// The fan shop's board.
class BallfanShopInfo : public Pop {
 public:
  static void show(const BallfanShopInfoVo& board);
  bool init() override;

 private:
  void showShopInfo(const BallfanShopInfoVo& board);
  Widget* root_ = nullptr;
};
