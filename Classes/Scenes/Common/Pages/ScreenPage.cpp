/*
 * Fits layouts and lists between the title and the back bar. The list helpers take position and
 * height from top() and bottom(), which ask LayoutHelp anew at each call.
 */
#include "Scenes/Common/Pages/ScreenPage.h"

#include "Util/Helpers/LayoutHelp.h"
#include "engine/ui/layout.h"

float ScreenPage::top() const {
  constexpr float kTitle = 68;
  return LayoutHelp::getInstance()->getMidLayoutTop() - kTitle;
}
float ScreenPage::bottom() const {
  constexpr float kBar = 80;
  return LayoutHelp::getInstance()->getOffsetBottom() + kBar;
}

Widget* ScreenPage::addLayout(std::string_view file, Vec place, Vec anchor) {
  Widget* root = add(loadLayout(file), place);
  root->setAnchor(anchor);
  return root;
}

ListView* ScreenPage::addList(float free) {
  auto* list = add(make<ListView>(), 0, bottom() + free);
  // The list starts "free" higher and is shorter by the same amount, so its upper edge stays at
  // top().
  list->setSize(width(), top() - bottom() - free);
  return list;
}

RowList* ScreenPage::addRows(std::string_view layout, const RowList::Fill& fill) {
  auto* rows = add(make<RowList>(layout, fill), 0, bottom());
  rows->setSize(width(), top() - bottom());
  return rows;
}
