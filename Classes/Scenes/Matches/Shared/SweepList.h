#pragma once
#include <vector>

#include "Data/Records/GoodsVo.h"
#include "engine/ui/scroll.h"

// Adds a row to a list for each sweep, 0.7 s apart, and changes the title's picture to "finished" after the last row.
//   sweeps_ = add(make<SweepList>(list, title, SweepList::MakeRow{this, &ResultPop::makeRow}));
//   void ResultPop::makeRow(size_t index) {
//     Widget* row = sweeps_->appendRow({475, 130}, 117, "current_count", index + 1);
//     SweepList::addGoods(*row, drops_[index]);
//   }
//   sweeps_->reveal(drops_.size());
// The list and the title must exist as long as this node.
class SweepList : public Node {
 public:
  using MakeRow = Call<size_t>;  // gets the index of the sweep; may add no row
  SweepList(ListView* list, ImageView* title, const MakeRow& makeRow) : list_(list), title_(title), makeRow_(makeRow) {}

  void reveal(size_t count);
  void showAtOnce(size_t count);  // the title does not change

  // Appends a row with a line at its bottom. "headingKey": a text of "matchresult.xml" with a gap in its middle for the
  // number.
  Widget* appendRow(Size size, float headingY, const char* headingKey, long long number);
  // Adds the icons side by side in the middle of the row, or a text if there are no goods.
  template <class Records>
  static void addGoods(Widget& row, const Records& records) {
    std::vector<const GoodsVo*> goods;
    for (const auto& record : records) goods.push_back(&*record);
    addIcons(row, goods);
  }

 private:
  static void addIcons(Widget& row, const std::vector<const GoodsVo*>& goods);
  void restart(size_t count);
  void showNext();
  void followList();
  void goOn();

  ListView* list_;
  ImageView* title_;
  MakeRow makeRow_;
  size_t shown_ = 0, count_ = 0;
};
