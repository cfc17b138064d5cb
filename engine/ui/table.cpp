#include "engine/ui/table.h"

TableView::TableView(TableSource* source, Size view) : OffsetScroll(view), source_(source) {}

void TableView::onEnter() {
  OffsetScroll::onEnter();
  if (!loaded_) reloadData();
}

void TableView::measure() {
  const int count = std::max(0, source_->numberOfCellsInTableView(this));
  starts_.assign(1, 0);
  starts_.reserve(static_cast<size_t>(count) + 1);
  for (int i = 0; i < count; ++i) {
    const Size size = source_->tableCellSizeForIndex(this, i);
    starts_.push_back(starts_.back() + std::max(0.0f, isHorizontal() ? size.width : size.height));
  }
  setContentSize(isHorizontal() ? Size{starts_.back(), height()} : Size{width(), starts_.back()});
}

void TableView::reloadData() {
  stopScrolling();
  reload({});
}

void TableView::reloadInPlace() { reload(offset() - Vec{0, minOffset().y}); }

void TableView::reload(Vec fromTop) {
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
  fill();
  OffsetScroll::moved();
  source_->scrollViewDidScroll(this);
}

// The last row that begins at or before a distance from the start; -1 without rows.
int TableView::rowAt(float way) const {
  const auto after = std::upper_bound(starts_.begin(), starts_.end() - 1, way);
  return static_cast<int>(after - starts_.begin()) - 1;
}

void TableView::release(size_t place) {
  const Ref<TableCell> cell = used_[place];
  used_.erase(used_.begin() + static_cast<std::ptrdiff_t>(place));
  cell->remove();
  cell->index_ = -1;
  free_.push_back(cell);
}

void TableView::fill() {
  if (filling_) return;
  filling_ = true;
  const float start = isHorizontal() ? -offset().x : offset().y + contentSize().height - height();
  const float end = start + (isHorizontal() ? width() : height());
  const int count = static_cast<int>(starts_.size()) - 1;
  const int first = std::max(0, rowAt(start));
  int last = first;
  while (last < count && starts_[static_cast<size_t>(last)] < end) ++last;
  for (size_t i = used_.size(); i-- > 0;)
    if (used_[i]->index() < first || used_[i]->index() >= last) release(i);
  size_t place = 0;
  for (int row = first; row < last; ++row) {
    while (place < used_.size() && used_[place]->index() < row) ++place;
    if (place < used_.size() && used_[place]->index() == row) continue;
    const Ref<TableCell> cell = source_->tableCellAtIndex(this, row);
    if (!cell) continue;
    const float from = starts_[static_cast<size_t>(row)], to = starts_[static_cast<size_t>(row) + 1];
    cell->index_ = row;
    cell->setAnchor(0, 0);
    cell->setSize(isHorizontal() ? Size{to - from, height()} : Size{width(), to - from});
    cell->setPosition(isHorizontal() ? Vec{from, 0} : Vec{0, contentSize().height - to});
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

void TableView::removeCellAtIndex(int index) {
  for (size_t i = 0; i < used_.size(); ++i)
    if (used_[i]->index() == index) return release(i);
}

void TableView::scrollToIndex(int index, float seconds) {
  if (index < 0 || index + 1 >= static_cast<int>(starts_.size())) return;
  const float start = starts_[static_cast<size_t>(index)];
  setOffset(isHorizontal() ? Vec{-start, 0} : Vec{0, minOffset().y + start}, seconds);
}

int TableView::indexAt(Vec place) const {
  const float way = isHorizontal() ? place.x : contentSize().height - place.y;
  return way < 0 || way >= starts_.back() ? -1 : rowAt(way);
}

void TableView::touchedAt(Vec place, bool down) {
  const Ref<TableCell> cell(down ? cellAtIndex(indexAt(place)) : highlighted_.get());
  highlighted_ = down ? cell.get() : nullptr;
  if (!cell) return;
  if (down)
    source_->tableCellHighlight(this, cell.get());
  else
    source_->tableCellUnhighlight(this, cell.get());
}

void TableView::tapped(Vec place) {
  if (const Ref<TableCell> cell(cellAtIndex(indexAt(place))); cell) source_->tableCellTouched(this, cell.get());
}
