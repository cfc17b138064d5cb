#pragma once
#include <algorithm>

#include "Util/Helpers/LayoutHelp.h"
#include "engine/ui/layout.h"

// How much taller than the shortest one the window's middle area is.
inline float spareHeight() {
  constexpr float kShortest = 845;
  return std::max(0.0f, LayoutHelp::getInstance()->getMidLayoutSize().height - kShortest);
}

// For content of a fixed height, which reaches "depth" below the top of the middle area. What is added to the sheet has
// the places of the window; in a short window it all shrinks towards the title, so that it ends above the back bar.
//   sheet_ = addSheet(*this, 990);
//   sheet_->add(make<Sprite>("re_panel8.png"), 320, top - 730);
// "head" and "foot" are the heights that it leaves to the title and to the back bar with what stands on it.
inline Widget* addSheet(Node& page, float depth, float head = 68, float foot = 100) {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const Vec fixed{layout.getWinWidth() / 2, layout.getMidLayoutTop() - head};
  const float scale = std::min(1.0f, (fixed.y - layout.getOffsetBottom() - foot) / (depth - head));
  Widget* sheet = page.add(make<Widget>(), fixed * (1 - scale));
  sheet->setScale(scale);
  return sheet;
}

// For a layout, which hangs by the middle of its upper edge. The sheet is as deep as what the layout shows, since its
// root may be as large as the editor's canvas.
struct SheetRoom {
  float head = 68, foot = 100;
  float lowest = 10000;  // in the layout's space: the lower edge of what the screen itself adds
};
inline float depthOf(std::string_view file, Vec place, float lowest = 10000) {
  const Ref<Widget> layout = loadLayout(file);
  return LayoutHelp::getInstance()->getMidLayoutTop() - place.y + layout->height() -
         std::min(layout->shownBox().y, lowest);
}
inline Widget* addSheetWith(Node& page, std::string_view file, Vec place, const SheetRoom& room = {}) {
  Widget* sheet = addSheet(page, depthOf(file, place, room.lowest), room.head, room.foot);
  Widget* layout = sheet->add(loadLayout(file), place);
  layout->setAnchor(0.5f, 1);
  return layout;
}
