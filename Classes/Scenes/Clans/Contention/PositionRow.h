#pragma once
#include "Model/Clans/Contention/ContentionRecords.h"
#include "engine/ui/widgets.h"

// The buttons of a defence position. They depend on the stage, the player's rights, and the holder.
struct PositionOffer {
  enum Look { Hidden, Greyed, Shown };
  Look limit = Hidden, view = Hidden, challenge = Hidden, release = Hidden, assist = Hidden, lineup = Hidden;
};
PositionOffer offerOf(const StadiumDefenceVo& stadium, const StadiumContentionVo& position);

// Fills a row of "contentionPosition.json".
void showPositionRow(Widget& row, const StadiumDefenceVo& stadium, const StadiumContentionVo& position);
