#pragma once
#include <cmath>

#include "engine/ui/scroll.h"

// Returns whether the pages have stopped moving.
inline bool areAtRest(const PageView& pages) {
  return std::abs(pages.innerPosition().x + pages.width() * static_cast<float>(pages.current())) < 0.5f;
}

// Call before acting on the visible page. If the pages still move after a flick, this stops them at the page in the
// middle. "chosen" is the page that the screen has selected. After a tap on an arrow, it is already the next page: the
// pages then move on to it.
inline void stopPages(PageView& pages, int chosen) {
  if (pages.current() == chosen && !areAtRest(pages))
    pages.jumpToPage(static_cast<int>(std::lround(-pages.innerPosition().x / pages.width())));
}

// Turns pages for arrows. If the pages are still moving, a further tap counts from the page where they will stop.
//   heading_.turn(*pages_, arrow == next_ ? 1 : -1);
class PageTarget {
 public:
  int turn(PageView& pages, int by) {  // returns the page where they will stop
    if (pages.current() != from_ || areAtRest(pages)) to_ = pages.current();
    // If there is no page beyond the target, jumps to the target. In an endless row the target is then a copy, and the
    // screen moves on to the original at the other end, which has a next page.
    if (!pages.page(to_ + by)) {
      pages.jumpToPage(to_);
      to_ = pages.current();
    }
    from_ = pages.current();
    if (pages.page(to_ + by)) pages.scrollToPage(to_ += by);
    return to_;
  }

 private:
  int from_ = 0, to_ = 0;
};
