#pragma once
#include "Scenes/Grounds/FanShop/FanShopPage.h"

// The stock market, where goods are bought into the warehouse.
class BallfanStock : public FanShopPage {
 public:
  // Called when the player goes back, with the current board and 0 for "any shelf".
  using Left = Call<const Ref<BallfanShopInfoVo>&, int>;
  explicit BallfanStock(const Left& afterClose = {}) : afterClose_(afterClose) {}
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object* sender) override;

 private:
  void requestEnter();
  void requestEnterCb(BallfanBuildingModel& model);
  void takeOffers(const BallfanBuildingModel& model);
  void changeTab(Widget* tab);
  void refreshView();
  void updateCell(Widget& cell, BallfanChuangkouVo& offer);
  void goodsinfoClick(Widget* goods);
  void showInfo(const Ref<BallfanChuangkouVo>& offer);
  void createMsgCell(Widget& line, size_t index);

  void buhuoBtnClick();
  void jiasuBtnClick();
  void hurry(int goods);
  void onJiasuNotifiCBCB();
  void onHuanhuo();
  void change();
  void huanHuoCb(BallfanBuildingModel& model);

  Left afterClose_;
  ListView* list_ = nullptr;
  Widget* detail_ = nullptr;
  CommonTimer* timer_ = nullptr;
  ShopWindows offers_;
  Ref<BallfanChuangkouVo> chosen_;
  int type_ = 0;  // of the goods that are listed; 0: all
  int freeChanges_ = 3, changePrice_ = 0, privilege_ = 0;
};
