#pragma once
#include "Data/Record.h"

// What was chosen for one slot of a conversion.
struct ConvertItemVo : BaseObject {
  FIELD(long long, CardId)  // of the player or the piece of equipment; 0: nothing yet
  FIELD(int, Type)          // 1 a player, 2 equipment

  // The thing that the other slot holds, which this one cannot take too; 0: none.
  long long takenBy(const ConvertItemVo& other) const { return other.mType == mType ? other.mCardId : 0; }
};
