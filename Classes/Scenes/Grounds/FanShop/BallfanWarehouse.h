#pragma once
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Grounds/FanShop/FanShopPage.h"
#include "Scenes/Grounds/FanShop/WindowRows.h"

// The fan shop's warehouse, from which goods go onto the shelves.
class BallfanWarehouse : public FanShopPage {
 public:
  bool init() override;
  void onEnter() override;
  // "shelf" is filled by the next shelving; 0: any. Without a board it keeps the one that it has.
  void updateInfo(const Ref<BallfanShopInfoVo>& board, int shelf);

 private:
  void requestEnter();
  void awaitGoods();
  void requestEnterCb(BallfanBuildingModel& model);
  void finishWindow(Widget& panel, BallfanChuangkouVo& window);
  void showTopInfo(const Ref<BallfanChuangkouVo>& window);
  void goodsinfoClick(Widget* goods);
  void shangjiaBtnClick();
  void onShelved();
  void onAnswerLost() { shelf_ = 0; }  // it may be filled
  void jinhuoBtnClick();
  void onJinhuo();

  WindowRows* windows_ = nullptr;
  Widget* detail_ = nullptr;
  LabelCoin* price_ = nullptr;
  Ref<BallfanChuangkouVo> shown_;
  int shelf_ = 0, privilege_ = 0;
  bool isArriving_ = false;  // something that was ordered
  Pending<BallfanBuildingModel> poll_;
};
