#pragma once
#include <map>

#include "engine/ui/scroll.h"

// A list whose rows are built by code and can differ in height. Only the visible rows exist. "fill" gets each new row
// as an empty panel, as wide as the list. If all rows are alike, use a RowList.
//   list_ = add(make<MixedRowList>(Size{570, 400}, MixedRowList::Fill(this, &Offers::showOffer)));
//   list_->setRows(offers_.size(), 130);  // void showOffer(Widget& row, size_t index)
// The names of the rows are "row 1", "row 2" ...
class MixedRowList : public ScrollView {
 public:
  using Fill = Call<Widget&, size_t>;
  MixedRowList(Size size, const Fill& fill);

  // Builds all rows again, and keeps the scroll position.
  void setRows(const std::vector<float>& heights);
  void setRows(size_t count, float height) { setRows(std::vector<float>(count, height)); }
  void refresh() { stale_ = true; }
  void visit(Canvas& canvas) override;

 protected:
  // For derived classes that fill the rows themselves. They call setFill() in their constructor, since their method
  // can't be bound before the base exists.
  explicit MixedRowList(Size size) : MixedRowList(size, {}) {}
  void setFill(const Fill& fill) { fill_ = fill; }
  void layOut() const override { const_cast<MixedRowList*>(this)->showRows(); }

 private:
  void showRows();
  void build(size_t index);

  Fill fill_;
  std::vector<float> ends_;  // distance from the top of the list to the end of each row
  std::map<size_t, Ref<Widget>> rows_;
  bool stale_ = false, filling_ = false;
};
