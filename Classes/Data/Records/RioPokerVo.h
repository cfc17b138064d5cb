#pragma once
#include "Data/Record.h"

// A card of the deal in the card games.
struct RioPokerVo : BaseObject {
  FIELD(int, Type)  // position, 1 to 5
  FIELD(int, Pro)   // the picture on its face; 0 or less: none
};
