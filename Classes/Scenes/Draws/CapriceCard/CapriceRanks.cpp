/*
 * Fills one ranking row, choosing between two number pictures by the size of the rank.
 */
#include "Scenes/Draws/CapriceCard/CapriceRanks.h"

#include "Model/Draws/CapriceCard/ActivityCapriceCardModel.h"
#include "Scenes/Common/Labels/Names.h"
#include "engine/ui/widgets.h"

void showCapriceRank(Widget& row, const CapriceCardRankVo& place) {
  constexpr int kLarge = 3;
  // Rank 3 still gets the large digits; rank 4, and also 0 or less, the small ones.
  const bool large = place.getRank() >= 1 && place.getRank() <= kLarge;
  for (const char* digits : {"large", "small"}) {
    auto* rank = row.get<PictureTextView>(digits);
    rank->setText(place.getRank());
    rank->setVisible(large == (digits == std::string_view("large")));
  }
  putName(*row.get<TextView>("name"), place.getTeamName());
  row.get<TextView>("count")->setText(place.getCollect());
}
