#pragma once
#include "engine/ui/scroll.h"

// For endless pages, whose first and last page are copies of the pages at the other end. Returns the number of the page
// turned to, from 1. Returns 0 if there is only one page, or while the view jumps from a copy to the original.
//   pages_->onTurn(this, &Screen::pageScrollCallback);
//   if (const int page = turnedTo(*pages_)) showSight(page);
inline int turnedTo(PageView& pages) {
  const int last = pages.count() - 1, page = pages.current();
  if (last < 2) return 0;
  if (page > 0 && page < last) return page;
  pages.jumpToPage(page == 0 ? last - 1 : 1);
  return 0;
}
