#pragma once
#include <cmath>

#include "engine/ui/scroll.h"

// Whether the current page lies in its place.
inline bool areAtRest(const PageView& pages) {
  return std::abs(pages.innerPosition().x + pages.width() * static_cast<float>(pages.current())) < 0.5f;
}

// Before somebody acts on the page that he sees: after a flick that is the one in the middle, also while it is still
// moving. "chosen" is the page that his screen tells of; an arrow has chosen it before the pages get there.
inline void stopPages(PageView& pages, int chosen) {
  if (pages.current() == chosen && !areAtRest(pages))
    pages.jumpToPage(static_cast<int>(std::lround(-pages.innerPosition().x / pages.width())));
}

// Where arrows turn pages to: while the pages are on their way, a further tap counts from there.
//   heading_.turn(*pages_, arrow == next_ ? 1 : -1);
class PageTarget {
 public:
  int turn(PageView& pages, int by) {  // the page that it goes to
    if (pages.current() != from_ || areAtRest(pages)) to_ = pages.current();
    if (!pages.page(to_ + by)) {  // they arrive at once: pages that go round go on from their other end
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
