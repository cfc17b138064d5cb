#pragma once
#include <algorithm>

#include "Util/Helpers/LayoutHelp.h"
#include "engine/ui/widget.h"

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
