/*
 * Shows a long list or grid with cells only for the rows in view. measure() asks the source for
 * count and sizes and turns them into starts_, the running sums in which fill(), areaOf() and
 * indexAt() look up places. At each movement fill() releases cells into free_ and asks the source
 * for new ones, which it can build from dequeue(). A reload must release the old cells, then
 * measure, then set the offset, because each step relies on the one before.
 */
#include "engine/ui/table.h"

#include "engine/scene/taps.h"

TableView::TableView(TableSource* source, Size view) : OffsetScroll(view), source_(source) {}

void TableView::onEnter() {
  OffsetScroll::onEnter();
  if (!loaded_) reloadData();
}

void TableView::measure() {
  count_ = across_ > 0 ? std::max(0, source_->numberOfCellsInTableView(this)) : 0;
  cell_ = across_ > 1 && count_ > 0 ? source_->tableCellSizeForIndex(this, 0) : Size{};
  // Rounds up, so that a partly filled row counts: 10 cells with 3 across give (10 + 2) / 3 = 4
  // rows.
  const int rows = across_ > 0 ? (count_ + across_ - 1) / across_ : 0;
  // The leading 0 stays even without rows, so starts_.back() is valid and is the total length.
  starts_.assign(1, 0);
  starts_.reserve(static_cast<size_t>(rows) + 1);
  for (int i = 0; i < rows; ++i) {
    const Size size = across_ > 1 ? cell_ : source_->tableCellSizeForIndex(this, i);
    // A negative size counts as 0, which keeps starts_ ascending for the binary search in rowAt().
    starts_.push_back(starts_.back() + std::max(0.0f, isHorizontal() ? size.width : size.height));
  }
  // A grid is at least as long as its view.
  const float least = across_ > 1 ? (isHorizontal() ? width() : height()) : 0, length = std::max(least, starts_.back());
  setContentSize(isHorizontal() ? Size{length, height()} : Size{width(), length});
}

Rect TableView::areaOf(int index) const {
  const int row = index / across_;
  const auto lane = static_cast<float>(index % across_);
  const float from = starts_[static_cast<size_t>(row)], to = starts_[static_cast<size_t>(row) + 1];
  const Size whole = contentSize();
  if (isHorizontal()) {
    const float high = across_ > 1 ? cell_.height : whole.height;
    // Lane 0 is the uppermost, as y grows upwards.
    return {from, whole.height - (lane + 1) * high, to - from, high};
  }
  const float wide = across_ > 1 ? cell_.width : whole.width;
  // The end of the row is its lower edge: in content 300 high, a row from 100 to 150 has its y at
  // 150.
  return {lane * wide, whole.height - to, wide, to - from};
}

void TableView::reloadData() {
  stopScrolling();
  reload({});
}

// The offset of the top depends on the content's length, so the distance from the top is what is
// kept. With view 200 and content 500 the top is at -300, and offset -250 is 50 below it; if the
// content grows to 600, the new offset is -350.
void TableView::reloadInPlace() { reload(offset() - Vec{0, minOffset().y}); }

void TableView::reload(Vec fromTop) {
  // Keeps the table alive while the source's functions run.
  const Ref<TableView> held(this);
  loaded_ = true;
  while (!used_.empty()) release(used_.size() - 1);
  measure();
  setOffset(fromTop + Vec{0, minOffset().y});
}

void TableView::setOffset(Vec offset, float seconds) {
  OffsetScroll::setOffset(Motion::within(offset, minOffset(), maxOffset()), seconds);
}

void TableView::moved() {
  // The cells come first, so that both callbacks below find those of the new position.
  fill();
  OffsetScroll::moved();
  source_->scrollViewDidScroll(this);
}

// Returns the last row that begins at or before this distance from the start, or -1 if there are no rows.
int TableView::rowAt(float distance) const {
  // The last entry is an end, not a beginning, and is left out: with starts of 0, 50, 100 a
  // distance of 60 gives row 1, and so does 100 or more. A negative distance gives -1.
  const auto after = std::upper_bound(starts_.begin(), starts_.end() - 1, distance);
  return static_cast<int>(after - starts_.begin()) - 1;
}

void TableView::release(size_t place) {
  // A reference of its own, since erasing drops the one in used_.
  const Ref<TableCell> cell = used_[place];
  used_.erase(used_.begin() + static_cast<std::ptrdiff_t>(place));
  cell->remove();
  cell->index_ = -1;
  free_.push_back(cell);
}

// Releases the cells that have left the view, and asks the source for those that have come into it.
void TableView::fill() {
  if (filling_) return;  // the source has scrolled the table while creating a cell
  filling_ = true;
  // At the top the vertical offset is view minus content height, which makes this 0.
  const float start = isHorizontal() ? -offset().x : offset().y + contentSize().height - height();
  const float end = start + (isHorizontal() ? width() : height());
  const int rows = static_cast<int>(starts_.size()) - 1, from = std::max(0, rowAt(start));
  int to = from;
  while (to < rows && starts_[static_cast<size_t>(to)] < end) ++to;
  const int first = from * across_, last = std::min(to * across_, count_);
  // Runs backwards, because release() erases from used_.
  for (size_t i = used_.size(); i-- > 0;)
    if (used_[i]->index() < first || used_[i]->index() >= last) release(i);
  // "place" advances along used_ together with the index, so each new cell is inserted where the
  // order stays ascending.
  size_t place = 0;
  for (int index = first; index < last; ++index) {
    while (place < used_.size() && used_[place]->index() < index) ++place;
    if (place < used_.size() && used_[place]->index() == index) continue;
    const Ref<TableCell> cell = source_->tableCellAtIndex(this, index);
    if (!cell) continue;
    const Rect area = areaOf(index);
    cell->index_ = index;
    cell->setAnchor(0, 0);
    cell->setSize(area.width, area.height);
    cell->setPosition(area.x, area.y);
    used_.insert(used_.begin() + static_cast<std::ptrdiff_t>(place), cell);
    content()->add(cell);
  }
  filling_ = false;
}

Ref<TableCell> TableView::dequeue() {
  if (free_.empty()) return {};
  Ref<TableCell> cell = std::move(free_.back());
  free_.pop_back();
  return cell;
}

TableCell* TableView::cellAtIndex(int index) const {
  for (const Ref<TableCell>& cell : used_)
    if (cell->index() == index) return cell.get();
  return nullptr;
}

void TableView::scrollToIndex(int index, float seconds) {
  if (index < 0 || index >= count_) return;
  const float start = starts_[static_cast<size_t>(index / across_)];
  setOffset(isHorizontal() ? Vec{-start, 0} : Vec{0, minOffset().y + start}, seconds);
}

int TableView::indexAt(Vec place) const {
  // rowAt() also names a row for points past the end, so areaOf() decides below whether a cell is
  // really hit.
  const int row = rowAt(isHorizontal() ? place.x : contentSize().height - place.y);
  if (row < 0) return -1;
  for (int index = row * across_; index < std::min(count_, (row + 1) * across_); ++index)
    if (areaOf(index).contains(place)) return index;
  return -1;
}

void TableView::touchedAt(Vec place, bool down) {
  // On lifting, the cell is the one highlighted before, wherever the finger is now, so that the
  // two calls to the source match.
  const Ref<TableCell> cell(down ? cellAtIndex(indexAt(place)) : highlighted_.get());
  highlighted_ = down ? cell.get() : nullptr;
  if (!cell) return;
  if (down) taps::beganOn(*cell);
  if (down)
    source_->tableCellHighlight(this, cell.get());
  else
    source_->tableCellUnhighlight(this, cell.get());
}

void TableView::tapped(Vec place) {
  if (const Ref<TableCell> cell(cellAtIndex(indexAt(place))); cell) source_->tableCellTouched(this, cell.get());
}
