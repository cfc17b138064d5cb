#pragma once
#include <vector>

#include "Data/Records/GoodsVo.h"
#include "engine/ui/scroll.h"

// Lets a list grow by one row for each sweep, 0.7 s apart, and turns its title to "finished" after the last.
//   sweeps_ = add(make<SweepList>(list, title, SweepList::MakeRow{this, &ResultPop::makeRow}));
//   void ResultPop::makeRow(size_t index) {
//     Widget* row = sweeps_->appendRow({475, 130}, 117, "current_count", index + 1);
//     SweepList::addGoods(*row, drops_[index]);
//   }
//   sweeps_->reveal(drops_.size());
// The list and the title belong to the node that holds this one.
class SweepList : public Node {
 public:
  using MakeRow = Call<size_t>;  // may append nothing
  SweepList(ListView* list, ImageView* title, const MakeRow& makeRow) : list_(list), title_(title), makeRow_(makeRow) {}

  void reveal(size_t count);
  void showAtOnce(size_t count);  // the title stays as it is

  // A line at its foot, and a heading of "matchresult.xml" that leaves room for the number in its middle.
  Widget* appendRow(Size size, float headingY, const char* headingKey, long long number);
  // Side by side in the middle of the row; without any it says so.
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
