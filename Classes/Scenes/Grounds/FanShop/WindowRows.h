#pragma once
#include <vector>

#include "Model/Grounds/FanShop/BallfanRecords.h"
#include "engine/ui/rows.h"

// The windows of shop or warehouse, three in a row, in place of a list of the layout. Shows locks, empty windows and
// goods; the "Finish" callback adds what differs between shop and warehouse. The buttons have their window as user
// object.
class WindowRows : public Widget {
 public:
  using Finish = Call<Widget&, BallfanChuangkouVo&>;  // called with "Panel_1", "Panel_2" or "Panel_3" of an open window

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
