#pragma once
#include "Scenes/Common/Pages/MainTab.h"

class StoreRechargePanel;
class StoreVipPanel;
class TipItem;

// The privileges of VIP players, and the packages of diamonds.
class VipLayer : public MainTab {
 public:
  explicit VipLayer(int enterType = 0);  // 1: opened over another screen
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;
  void jumpToTag(int page);  // 0 privileges, 1 diamonds

 private:
  void panelCallback(Control* tab);
  void kefuBtnCallback();
  void jumpByNotice(int code);
  void refreshTip();

  int enterType_, page_ = 1000;
  ControlButton *tabs_[2]{}, *service_ = nullptr;
  TipItem *tabTip_ = nullptr, *serviceTip_ = nullptr;
  // Each panel is created when it is first shown. Only one of them at a time is a child of this layer.
  Ref<StoreVipPanel> privileges_;
  Ref<StoreRechargePanel> recharge_;
};
