#pragma once
#include <algorithm>

#include "Util/Helpers/LayoutHelp.h"
#include "engine/ui/layout.h"

// Returns how much taller the window's middle area is than in the shortest supported window.
inline float spareHeight() {
  constexpr float kShortest = 845;
  return std::max(0.0f, LayoutHelp::getInstance()->getMidLayoutSize().height - kShortest);
}

// Adds a node for content of a fixed height, which reaches "depth" below the top of the middle area. Children of this
// sheet have window coordinates. In a short window the sheet shrinks towards the title, so that the content ends above
// the back bar.
//   sheet_ = addSheet(*this, 990);
//   sheet_->add(make<Sprite>("re_panel8.png"), 320, top - 730);
// "head" and "foot" are heights to leave free for the title, and for the back bar with whatever is on it.
inline Widget* addSheet(Node& page, float depth, float head = 68, float foot = 100) {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const Vec fixed{layout.getWinWidth() / 2, layout.getMidLayoutTop() - head};
  const float scale = std::min(1.0f, (fixed.y - layout.getOffsetBottom() - foot) / (depth - head));
  Widget* sheet = page.add(make<Widget>(), fixed * (1 - scale));
  sheet->setScale(scale);
  return sheet;
}

struct SheetRoom {
  float head = 68, foot = 100;  // as in addSheet()
  float lowest = 10000;         // lower edge of what the screen adds itself, in the layout's coordinates
};
// Returns how far a layout reaches below the top of the middle area if the middle of its upper edge is at "place". Only
// its visible widgets count, since its root may be as large as the editor's canvas.
inline float depthOf(std::string_view file, Vec place, float lowest = 10000) {
  const Ref<Widget> layout = loadLayout(file);
  return LayoutHelp::getInstance()->getMidLayoutTop() - place.y + layout->height() -
         std::min(layout->shownBox().y, lowest);
}
// Adds a sheet with this layout, and returns the layout.
inline Widget* addSheetWith(Node& page, std::string_view file, Vec place, const SheetRoom& room = {}) {
  Widget* sheet = addSheet(page, depthOf(file, place, room.lowest), room.head, room.foot);
  Widget* layout = sheet->add(loadLayout(file), place);
  layout->setAnchor(0.5f, 1);
  return layout;
}
