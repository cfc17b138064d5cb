#pragma once
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Grounds/FanShop/FanShopPage.h"
#include "Scenes/Grounds/FanShop/WindowRows.h"

// The fan shop's warehouse, from which goods go onto the shelves.
class BallfanWarehouse : public FanShopPage {
 public:
  bool init() override;
  void onEnter() override;
  // "shelf" is where the next goods are put; 0: on any shelf. Without a board the current one stays.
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
  void onAnswerLost() { shelf_ = 0; }  // the shelf may have been filled
  void jinhuoBtnClick();
  void onJinhuo();

  WindowRows* windows_ = nullptr;
  Widget* detail_ = nullptr;
  LabelCoin* price_ = nullptr;
  Ref<BallfanChuangkouVo> shown_;
  int shelf_ = 0, privilege_ = 0;
  bool isArriving_ = false;  // whether ordered goods are on their way
  Pending<BallfanBuildingModel> poll_;
};
