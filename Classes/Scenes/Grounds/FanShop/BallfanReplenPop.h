#pragma once
#include "Model/Grounds/FanShop/BallfanBuildingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Grounds/FanShop/ShopOrder.h"

// Asks for the amount of an order, and for the price of what is shelved; sends it and tells the screen below.
class BallfanReplenPop : public Pop, private EditBox::Delegate {
 public:
  static void show(const ShopOrder& order) { Pop::show<BallfanReplenPop>(order); }
  static void offerCoins();  // they do not suffice
  explicit BallfanReplenPop(const ShopOrder& order) : order_(order) { order_.amount = order.most(); }
  bool init() override;

 private:
  void addSteppers();
  void showGoods();
  void refreshTAndM();
  void pressed() { saidLimit_ = false; }
  void changeNum(Widget* button);
  void editBoxReturned(EditBox* box) override;
  void modJGBtnClick(Widget* button);
  void setAmount(long long amount);
  void sureBtnClick();
  void sureBtnClickCb(BallfanBuildingModel& model);

  ShopOrder order_;
  Widget* root_ = nullptr;
  EditBox* amount_ = nullptr;
  bool saidLimit_ = false;  // during this press
  Pending<BallfanBuildingModel> request_;
};
