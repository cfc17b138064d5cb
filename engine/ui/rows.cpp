/*
 * Shows a long list with few widgets: showRows() works out which indexes are in view, frees the
 * rows outside that range and has the others filled by fill_. The setters only store a value and
 * set stale_, and the work waits until the list is drawn or read. Taps are passed on with the
 * index that the row has at that moment, so reused rows need no new connection.
 */
#include "engine/ui/rows.h"

#include <algorithm>

#include "engine/base/text.h"
#include "engine/ui/layout.h"

RowList::RowList(std::string_view layout, const Fill& fill) : layout_(layout), fill_(fill) {
  // One row is made at once because its name and size are needed for all others; it stays hidden
  // and free until showRows() uses it.
  addRow();
  name_ = rows_[0].widget->name();
  row_ = rows_[0].widget->size();
}

void RowList::setCount(size_t count) {
  count_ = count;
  refresh();
}

void RowList::setMargin(float margin) {
  margin_ = margin;
  refresh();
}

// Must be at least 1, as showRows() and show() divide by it.
void RowList::setAcross(size_t rows) {
  across_ = rows;
  refresh();
}

void RowList::connect(const std::string& name, const Call<size_t>& tap) {
  buttons_.push_back({name, tap});
  for (const Row& row : rows_) connect(*row.widget, buttons_.back());
}

void RowList::connect(Widget& row, const Button& button) {
  (button.name.empty() ? &row : row.get(button.name))->onTap(this, &RowList::tapped);
}

void RowList::tapped(Widget* part) {
  for (const Row& row : rows_) {
    const bool whole = part == row.widget.get();
    if (row.index == kFree || (!whole && !part->isBelow(row.widget.get()))) continue;
    // The first button connected under a name wins. Its call is copied, so it survives a handler
    // that changes buttons_.
    for (const Button& button : buttons_)
      if (button.name == (whole ? "" : part->name())) return Call<size_t>(button.tap)(row.index);
  }
}

Widget* RowList::row(size_t index) const {
  layOut();
  for (const Row& row : rows_)
    if (row.index == index) return row.widget.get();
  return nullptr;
}

void RowList::visit(Canvas& canvas) {
  showRows();
  ScrollView::visit(canvas);
}

void RowList::showRows() {
  // fill_ may call row() or other functions that lay out the list; filling_ makes those return at
  // once.
  if (filling_ || step() <= 0) return;
  filling_ = true;
  const size_t lines = (count_ + across_ - 1) / across_;
  const Size all{width(), std::max(height(), step() * static_cast<float>(lines) - margin_)};
  if (holding()->size() != all) setInnerSize(all);
  // Height of the content hidden above the view. With content 1000 high, a view of 300 and y =
  // -450, it is 250; with steps of 100 and one row across, indexes 2 to 5 are shown.
  const float above = std::max(0.0f, all.height + holding()->position().y - height());
  const size_t first = std::min(static_cast<size_t>(above / step()) * across_, count_);
  const size_t last = std::min((static_cast<size_t>((above + height()) / step()) + 1) * across_, count_);
  // Cleared before the rows are filled, so a refresh() from within fill_ counts for the next pass.
  const bool anew = std::exchange(stale_, false);
  for (Row& row : rows_)
    if (row.index < first || row.index >= last) {
      row.index = kFree;
      row.widget->setVisible(false);
    }
  for (size_t index = first; index < last; ++index) {
    Row& row = rowFor(index);
    if (anew || row.index != index) show(row, index);
  }
  filling_ = false;
}

RowList::Row& RowList::rowFor(size_t index) {
  // A row that already shows the index comes first, since it needs no filling; then a free one.
  for (const size_t wanted : {index, kFree})
    for (Row& row : rows_)
      if (row.index == wanted) return row;
  addRow();
  return rows_.back();
}

void RowList::addRow() {
  const Ref<Widget> row = loadLayout(layout_);
  row->setVisible(false);
  addChild(row);
  rows_.push_back({row, kFree});
  for (const Button& button : buttons_) connect(*row, button);
}

void RowList::show(Row& row, size_t index) {
  row.index = index;
  Widget& widget = *row.widget;
  widget.setVisible(true);
  widget.setName(formatted("%s %d", name_, static_cast<int>(index) + 1));
  const float left = row_.width * static_cast<float>(index % across_);
  const float top = holding()->height() - step() * static_cast<float>(index / across_);
  widget.setPosition(left + widget.anchor().x * row_.width, top - (1 - widget.anchor().y) * row_.height);
  fill_(widget, index);
}
