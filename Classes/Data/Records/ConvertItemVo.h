#pragma once
#include "Data/Record.h"

// The player or the equipment that was chosen for one slot of a conversion.
struct ConvertItemVo : BaseObject {
  FIELD(long long, CardId)  // id of the player or the piece of equipment; 0: nothing chosen yet
  FIELD(int, Type)          // 1 a player, 2 equipment

  // Returns the id that is already chosen for the other slot, and so can't be chosen for this one. Returns 0 if the
  // other slot is empty or has another type.
  long long takenBy(const ConvertItemVo& other) const { return other.mType == mType ? other.mCardId : 0; }
};
