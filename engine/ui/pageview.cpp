#include <cmath>

#include "engine/ui/scroll.h"

PageView::PageView() { setDirection(Direction::Horizontal); }

void PageView::insertPage(const Ref<Widget>& page, int index) {
  if (!page) return;
  pages_.insert(pages_.begin() + std::clamp(index, 0, count()), page);
  add(page);
  place();
}

void PageView::removeAll() {
  ScrollView::removeAll();
  pages_.clear();
  current_ = 0;
  place();
}

Widget* PageView::page(int index) const {
  return index >= 0 && index < count() ? pages_[static_cast<size_t>(index)].get() : nullptr;
}

void PageView::setSize(Size size) {
  ScrollView::setSize(size);
  place();
}

void PageView::place() {
  setInnerSize({width() * static_cast<float>(std::max(1, count())), height()});
  for (size_t i = 0; i < pages_.size(); ++i) {
    pages_[i]->setSize(size());
    pages_[i]->setPosition(width() * static_cast<float>(i), 0);
  }
}

void PageView::scrollToPage(int index) {
  if (page(index)) glide({-width() * static_cast<float>(index), 0}, 0.3f, true);
}

void PageView::jumpToPage(int index) {
  if (!page(index)) return;
  setInnerPosition({-width() * static_cast<float>(index), 0});
  settled();
}

void PageView::settled() {
  if (width() > 0) current_ = std::clamp(static_cast<int>(std::lround(-innerPosition().x / width())), 0, count() - 1);
  turn_(this);
}

// A short push turns one page, never more.
Vec PageView::restingPlace(Vec place, Vec speed) {
  const float pages = width() > 0 ? -place.x / width() : 0;
  const float way = pages - static_cast<float>(current_);
  int next = current_;
  if (way > 0.3f || (way > 0 && speed.x < -300)) ++next;
  if (way < -0.3f || (way < 0 && speed.x > 300)) --next;
  return {-width() * static_cast<float>(std::clamp(next, 0, std::max(0, count() - 1))), 0};
}
