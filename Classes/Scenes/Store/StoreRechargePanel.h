#pragma once
#include "engine/ui/scroll.h"

// The packages of diamonds.
class StoreRechargePanel : public WidgetLayer {
 public:
  bool init() override;

 private:
  void addPackage(Widget& row, int place);
  void buy();
};
