#pragma once
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "engine/ui/widgets.h"

// What stands below the two sides of a match: the cheers that each has, once they are counted.
struct MatchCheers {
  std::string home{}, visiting{};
  Color color{166, 166, 166};
};
MatchCheers cheersOf(const CseuMatchVo& match);

// On a plate below each side of a row.
void addCheers(Widget& row, const CseuMatchVo& match);
