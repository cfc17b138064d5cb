#include "Scenes/Common/Cards/RowParts.h"

#include <algorithm>

void showTick(Widget& row, bool ticked) {
  auto* box = row.get<Button>("tick");
  box->setVisible(true);
  box->setHighlighted(ticked);
}

void showStars(Widget& row, const char* picture, int count, float scale, float step) {
  constexpr int kMostStars = 12;
  Widget* line = row.get("stars");
  line->removeAll();
  for (int i = 0; i < std::min(count, kMostStars); ++i)
    line->add(make<ImageView>(picture), step * static_cast<float>(i), 0)->setScale(scale);
}
