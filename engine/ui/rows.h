#pragma once
#include <vector>

#include "engine/ui/scroll.h"

// A list of any length whose rows all come from one layout file. Only the rows in view exist. A row that leaves the
// view is used again for another index, so the screen sets everything that a row shows, from its records:
//   rows_ = addRows("player.json", {this, &PlayerList::showPlayer});  // void showPlayer(Widget& row, size_t index)
//   rows_->onRow(this, &PlayerList::choose);                          // void choose(size_t index)
//   rows_->onButton("sell", this, &PlayerList::sell);                 // void sell(size_t index)
//   rows_->setCount(players_.size());                                 // and whenever the records change
// The rows are called "player 1", "player 2" ..., after the layout's root.
class RowList : public ScrollView {
 public:
  using Fill = Call<Widget&, size_t>;
  RowList(std::string_view layout, const Fill& fill);
  void setCount(size_t count);  // fills all rows again; the scroll position stays
  void refresh() { stale_ = true; }
  void setMargin(float margin);  // between rows
  void setAcross(size_t rows);   // number of rows side by side

  template <class U, class T, class... P>
  void onRow(U* to, void (T::*method)(P...)) {
    connect("", {to, method});
  }
  template <class U, class T, class... P>
  void onButton(const char* name, U* to, void (T::*method)(P...)) {
    connect(name, {to, method});
  }

  size_t count() const { return count_; }
  Widget* row(size_t index) const;  // null if the row is out of view; after scrolling it may show another index
  void visit(Canvas& canvas) override;

 protected:
  void layOut() const override { const_cast<RowList*>(this)->showRows(); }

 private:
  static constexpr size_t kFree = static_cast<size_t>(-1);
  struct Row {
    Ref<Widget> widget;
    size_t index;
  };
  struct Button {
    std::string name;  // "": the row itself
    Call<size_t> tap;
  };
  void connect(const std::string& name, const Call<size_t>& tap);
  void connect(Widget& row, const Button& button);
  void tapped(Widget* part);
  float step() const { return row_.height + margin_; }
  void showRows();
  Row& rowFor(size_t index);
  void addRow();
  void show(Row& row, size_t index);

  std::string layout_, name_;
  Fill fill_;
  std::vector<Row> rows_;
  std::vector<Button> buttons_;
  Size row_;
  float margin_ = 0;
  size_t count_ = 0, across_ = 1;
  bool stale_ = false, filling_ = false;
};
