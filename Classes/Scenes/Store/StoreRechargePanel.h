/*
 * Declares a page of package cards whose buttons share one handler.
 */
#pragma once
#include "Scenes/Common/Pages/ScreenPage.h"

// The packages of diamonds.
class StoreRechargePanel : public ScreenPage {
 public:
  bool init() override;

 private:
  void addPackage(Widget& row, int place);
  void buy();
};
