/*
 * Shows pages of the view's own size side by side, page i at i times the width, so the inner area
 * lies at minus that place. heading_ is the page being moved to and current_ the one that was last
 * reached; settled() makes them equal and reports the turn.
 */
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
  current_ = heading_ = 0;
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
  // An empty view still has an inner area of one page.
  setInnerSize({width() * static_cast<float>(std::max(1, count())), height()});
  for (size_t i = 0; i < pages_.size(); ++i) {
    pages_[i]->setSize(size());
    pages_[i]->setPosition(width() * static_cast<float>(i), 0);
  }
}

void PageView::scrollToPage(int index) {
  if (!page(index)) return;
  heading_ = index;
  glide({-width() * static_cast<float>(index), 0}, 0.3f, true);
}

void PageView::jumpToPage(int index) {
  if (!page(index)) return;
  heading_ = index;
  setInnerPosition({-width() * static_cast<float>(index), 0});
  // No glide will end here, so the jump settles by itself.
  settled();
}

void PageView::settled() {
  const int last = std::max(0, count() - 1);
  // With a width of 300, an inner position of -420 is 1.4 pages and rounds to page 1. Without a
  // width, the page headed for counts.
  const long shown = width() > 0 ? std::lround(-innerPosition().x / width()) : heading_;
  heading_ = current_ = std::clamp(static_cast<int>(shown), 0, last);
  turn_(this);
}

void PageView::grabbed() { grabbedAt_ = innerPosition().x; }

bool PageView::mayRestAt(Vec place) const { return std::abs(place.x + width() * static_cast<float>(heading_)) < 0.5f; }

// A swipe turns one page at most. If the pages were still moving, it counts from the page that they were moving to.
Vec PageView::restingPlace(Vec place, Vec speed) {
  // With a width of 300, dragging 100 to the left is 0.33 pages and turns. A shorter drag turns
  // only if its speed exceeds 300 in the same direction.
  const float turned = width() > 0 ? (grabbedAt_ - place.x) / width() : 0;
  int next = heading_;
  if (turned > 0.3f || (turned > 0 && speed.x < -300)) ++next;
  if (turned < -0.3f || (turned < 0 && speed.x > 300)) --next;
  heading_ = std::clamp(next, 0, std::max(0, count() - 1));
  return {-width() * static_cast<float>(heading_), 0};
}
