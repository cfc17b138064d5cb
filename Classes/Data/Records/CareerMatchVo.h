#pragma once
#include "Data/Record.h"

// A career stage as it is shown on a card or in the ranking: PlayerCareerMatch fills the match and its category,
// PlayerCareerCategory the rest.
struct CareerMatchVo : BaseObject {
  FIELD(int, CategoryId)
  FIELD(int, Icon)
  FIELD(int, ClubIcon)
  FIELD(std::string, MatchName)
  FIELD(std::string, Name)
};
