#pragma once
#include <vector>

#include "Model/Grounds/FanShop/BallfanRecords.h"
#include "engine/ui/rows.h"

// The windows of shop or warehouse, three to a row, in the place of a layout's list. It shows locks, empty windows and
// goods; its owner adds what only his windows have. Their buttons carry the window.
class WindowRows : public Widget {
 public:
  using Finish = Call<Widget&, BallfanChuangkouVo&>;  // gets "Panel_1", "Panel_2" or "Panel_3" of an open window

  static WindowRows* inPlaceOf(Widget& list, std::string_view layout, const Finish& finish);
  WindowRows(std::string_view layout, Size view, const Finish& finish);
  void show(const ShopWindows& windows);

 private:
  void createCell(Widget& row, size_t index);
  void showWindow(Widget& panel, const Ref<BallfanChuangkouVo>& window);
  void suoBtnClick(Widget* lock);

  Finish finish_;
  RowList* rows_;
  std::vector<Ref<BallfanChuangkouVo>> windows_;
};
