/*
 * Loads the cup and award pictures for ranks 1 to 3 and hides them otherwise; from rank 4 on
 * "place" has a text, and below 1 all three show nothing.
 */
#include "Scenes/Common/Boards/CupAward.h"

#include "Base/Texts.h"
#include "engine/ui/widgets.h"

void showCupAward(Widget& row, int rank) {
  constexpr int kCups = 3;
  for (const auto& [widget, picture] : {std::pair{"cup", "ls_cup%d.png"}, {"award", "ls_awad%d.png"}}) {
    auto* cup = row.get<ImageView>(widget);
    cup->setVisible(rank >= 1 && rank <= kCups);
    if (cup->isVisible()) cup->load(formatted(picture, rank));
  }
  row.get<TextView>("place")->setText(rank > kCups ? texts::activity("ranktext", rank) : "");
}
