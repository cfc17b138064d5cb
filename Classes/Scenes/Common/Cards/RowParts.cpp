/*
 * Sets the tick and the line of stars in a list row.
 */
#include "Scenes/Common/Cards/RowParts.h"

#include <algorithm>

#include "Data/Records/LevelCap.h"

void showTick(Widget& row, bool ticked) {
  auto* box = row.get<Button>("tick");
  box->setVisible(true);
  box->setHighlighted(ticked);
}

void showStars(Widget& row, const char* picture, int count, float scale, float step) {
  Widget* line = row.get("stars");
  // A row filled again still holds its earlier stars. A count below 1 leaves the line empty, and
  // kHighestStar limits it above.
  line->removeAll();
  for (int i = 0; i < std::min(count, kHighestStar); ++i)
    line->add(make<ImageView>(picture), step * static_cast<float>(i), 0)->setScale(scale);
}
