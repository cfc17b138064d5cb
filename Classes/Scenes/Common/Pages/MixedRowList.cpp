/*
 * Keeps panels only for the rows that cross the visible window. setRows() turns the heights into
 * running sums and marks the rows as stale. The next visit() or layOut() then has showRows() drop
 * and build rows, so several changes before that cost one rebuild.
 */
#include "Scenes/Common/Pages/MixedRowList.h"

#include <algorithm>
#include <numeric>
#include <utility>

#include "engine/base/text.h"

MixedRowList::MixedRowList(Size size, const Fill& fill) : fill_(fill) { setSize(size); }

void MixedRowList::setRows(const std::vector<float>& heights) {
  ends_.resize(heights.size());
  std::partial_sum(heights.begin(), heights.end(), ends_.begin());
  refresh();
}

void MixedRowList::visit(Canvas& canvas) {
  showRows();
  ScrollView::visit(canvas);
}

void MixedRowList::showRows() {
  // Stops a nested call through layOut(), since rows_ is being changed below.
  if (std::exchange(filling_, true)) return;
  const Size all{width(), std::max(height(), ends_.empty() ? 0 : ends_.back())};
  const bool resized = holding()->size() != all;
  if (resized) setInnerSize(all);
  const auto rowAt = [&](float depth) {
    // Finds the first row that ends below the depth. With ends 100, 250 and 300, depth 100 gives
    // index 1.
    return static_cast<size_t>(std::ranges::upper_bound(ends_, depth) - ends_.begin());
  };
  const float above = all.height + holding()->position().y - height();
  const size_t first = rowAt(above), last = std::min(rowAt(above + height()) + 1, ends_.size());
  const bool anew = std::exchange(stale_, false) || resized;
  std::erase_if(rows_, [&](const auto& row) {
    const bool goes = anew || row.first < first || row.first >= last;
    if (goes) row.second->remove();
    return goes;
  });
  for (size_t index = first; index < last; ++index)
    if (!rows_.contains(index)) build(index);
  filling_ = false;
}

void MixedRowList::build(size_t index) {
  const auto row = make<Panel>(width(), ends_[index] - (index ? ends_[index - 1] : 0));
  row->setName(formatted("row %d", static_cast<int>(index) + 1));
  add(row, 0, holding()->height() - ends_[index]);
  rows_[index] = row;
  fill_(*row, index);
}
