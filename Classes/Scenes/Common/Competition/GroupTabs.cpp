/*
 * Switches between two pages that both exist from the start, by changing only their visibility. A
 * tap on either box leads to select(), which sets boxes and pages together.
 */
#include "Scenes/Common/Competition/GroupTabs.h"

#include "Control/GmControl.h"
#include "Util/Helpers/LayoutHelp.h"

GroupTabs::GroupTabs(Tab first, const char* tableKey) {
  const float top = LayoutHelp::getInstance()->getMidLayoutTop();
  setName("group tabs");
  add(make<ImageView>("title_bg_1.png"), 320, top + 51);
  for (const Tab tab : {kTable, kFixtures}) {
    boxes_[tab] =
        add(GmControl::createUICheckBox(tab == kTable ? tableKey : "sc", 2), tab == kTable ? 160 : 480, top - 34);
    boxes_[tab]->onChange(this, &GroupTabs::tapped);
    pages_[tab] = add(make<Widget>());
  }
  // Must come after the loop, because select() uses both boxes and both pages.
  select(first);
}

void GroupTabs::select(Tab chosen) {
  for (const Tab tab : {kTable, kFixtures}) {
    boxes_[tab]->setSelected(tab == chosen);
    // The chosen box takes no touches, so a tap cannot deselect it.
    boxes_[tab]->setTouchable(tab != chosen);
    pages_[tab]->setVisible(tab == chosen);
  }
}
