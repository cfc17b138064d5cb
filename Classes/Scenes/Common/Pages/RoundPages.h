#pragma once
#include "engine/ui/scroll.h"

// Pages that go round: the first and the last are copies of their opposites. The page that was turned to, from 1; 0
// while it goes on from a copy to the page itself, and where there is only one.
//   pages_->onTurn(this, &Screen::pageScrollCallback);
//   if (const int page = turnedTo(*pages_)) showSight(page);
inline int turnedTo(PageView& pages) {
  const int last = pages.count() - 1, page = pages.current();
  if (last < 2) return 0;
  if (page > 0 && page < last) return page;
  pages.jumpToPage(page == 0 ? last - 1 : 1);
  return 0;
}
