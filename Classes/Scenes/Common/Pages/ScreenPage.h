#pragma once
#include <string_view>

#include "Base/Page.h"
#include "engine/ui/rows.h"

// The content between the title (or the tabs) and the back bar: one page of a screen with tabs, or a whole screen. Its
// children can be widgets that take touches.
class ScreenPage : public WidgetLayer, public PageOrPop {
 protected:
  float top() const;     // upper edge of the area for content
  float bottom() const;  // lower edge of that area, above the back bar
  // Adds a layout file, with its anchor at "place".
  Widget* addLayout(std::string_view file, Vec place, Vec anchor = {0.5f, 0.5f});
  // Both lists fill the area for content. "free" is a height to leave empty above the back bar.
  ListView* addList(float free = 0);
  RowList* addRows(std::string_view layout, const RowList::Fill& fill);  // "layout" describes one row: engine/ui/rows.h
};
