#pragma once
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "engine/ui/widgets.h"

// The texts below the two sides of a match: the number of cheers for each side, once they are counted.
struct MatchCheers {
  std::string home{}, visiting{};
  Color color{166, 166, 166};
};
MatchCheers cheersOf(const CseuMatchVo& match);

// Adds the cheers on a plate below each side of a row.
void addCheers(Widget& row, const CseuMatchVo& match);
