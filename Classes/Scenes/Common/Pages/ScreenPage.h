#pragma once
#include <string_view>

#include "Base/Page.h"
#include "engine/ui/rows.h"

// What lies between the title, or the tabs in its place, and the back bar: a page of a screen with tabs, or all of a
// screen. It holds widgets that take touches.
class ScreenPage : public WidgetLayer, public PageOrPop {
 protected:
  float top() const;     // of the area for content
  float bottom() const;  // above the back bar
  // A layout export with its anchor at the place.
  Widget* addLayout(std::string_view file, Vec place, Vec anchor = {0.5f, 0.5f});
  // These fill the area; "free" is kept for something above the back bar.
  ListView* addList(float free = 0);
  RowList* addRows(std::string_view layout, const RowList::Fill& fill);  // for records: engine/ui/rows.h
};
