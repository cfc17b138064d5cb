#pragma once
#include "Model/Grounds/FanShop/BallfanBuildingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/PopCallback.h"

// The frame of shop, warehouse and stock market: coins and fans above the back bar, and buttons for the next page, the
// shop's figures and the rules.
class FanShopPage : public SubLayer {
 protected:
  void setUp(std::string_view layout, std::string_view buttonKey, const Tap& onButton);
  void showBottom();
  void takeBoard(const Ref<BallfanShopInfoVo>& board);
  Ticker* addTicker(const Ticker::Fill& fill);
  static CommonTimer* addTimer(Widget& inPlaceOf, const char* formatKey, CommonTimer::Format mode);
  static void askToPay(int diamonds, const std::string& question, const PopCallback& yes);

  Widget* root_ = nullptr;
  Ref<BallfanShopInfoVo> board_;  // null before the first response
  Pending<BallfanBuildingModel> request_;

 private:
  void onSpxx();
  void guizeBtnEvent();

  Widget* bar_ = nullptr;
};
