#pragma once
#include "Model/Grounds/FanShop/BallfanBuildingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Grounds/FanShop/ShopOrder.h"

// Asks for the amount of an order, and for the price when goods are put on a shelf. Sends the order, and notifies the
// screen below.
class BallfanReplenPop : public Pop, private EditBox::Delegate {
 public:
  static void show(const ShopOrder& order) { Pop::show<BallfanReplenPop>(order); }
  static void offerCoins();  // for a player who has too few coins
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
  bool saidLimit_ = false;  // the limit was already reported during this press
  Pending<BallfanBuildingModel> request_;
};
