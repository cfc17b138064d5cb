#pragma once
#include <map>

#include "engine/ui/scroll.h"

// A list whose rows are built by code and may differ in height. Only the rows in view exist; each comes as an empty
// panel as wide as the list. Rows that are all alike belong in a RowList.
//   list_ = add(make<MixedRowList>(Size{570, 400}, MixedRowList::Fill(this, &Offers::showOffer)));
//   list_->setRows(offers_.size(), 130);  // void showOffer(Widget& row, size_t index)
// The rows are called "row 1", "row 2" ...
class MixedRowList : public ScrollView {
 public:
  using Fill = Call<Widget&, size_t>;
  MixedRowList(Size size, const Fill& fill);

  // All rows are built anew; the list stays where it is.
  void setRows(const std::vector<float>& heights);
  void setRows(size_t count, float height) { setRows(std::vector<float>(count, height)); }
  void refresh() { stale_ = true; }
  void visit(Canvas& canvas) override;

 protected:
  // For a list that fills its rows itself: a call back to it cannot be made before its base stands.
  explicit MixedRowList(Size size) : MixedRowList(size, {}) {}
  void setFill(const Fill& fill) { fill_ = fill; }
  void layOut() const override { const_cast<MixedRowList*>(this)->showRows(); }

 private:
  void showRows();
  void build(size_t index);

  Fill fill_;
  std::vector<float> ends_;  // of each row, from the top
  std::map<size_t, Ref<Widget>> rows_;
  bool stale_ = false, filling_ = false;
};
