/*
 * Declares a list screen whose two pages take turns in the rows inherited from FeatureList.
 */
#pragma once
#include "Scenes/Home/FeatureList.h"

class LabelCoin;
class TipItem;

// VIP levels, and the packages of diamonds.
class VipLayer : public FeatureList {
 public:
  explicit VipLayer(int enterType = 0) : enterType_(enterType) {}
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;
  void jumpToTag(int page);  // 0 levels, 1 packages

 private:
  void panelCallback(Control* tab);
  void kefuBtnCallback();
  void jumpByNotice(Object* code);
  void showDiamonds();
  void refreshTip();
  void fillLevels();
  void fillPackages();
  void buy(Widget* button);

  // 1000 is no page, so the first jumpToTag(0) is not mistaken for a repeat and does fill the
  // list.
  int enterType_, page_ = 1000;  // type 1: opened over another screen
  ControlButton *tabs_[2]{}, *service_ = nullptr;
  TipItem *tabTip_ = nullptr, *serviceTip_ = nullptr;
  LabelCoin* diamonds_ = nullptr;
};
