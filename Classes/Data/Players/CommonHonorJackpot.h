#pragma once
#include "Data/Table.h"

// A card in a pool of honour-player recruitment, or one that was drawn.
struct HorRecruiPlayerVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, JackpotType)  // 1 ordinary, 2 limited
  FIELD(int, PlayerType)   // 1 a player, 2 a material card
  FIELD(int, PlayerId)
  FIELD(int, PlayerClub)
  FIELD(int, HighlightType)  // 1: revealed with the effect for five stars
};

class CommonHonorJackpot : public Reader<CommonHonorJackpot> {
 public:
  void getAllJackpotInfo(Dictionary<HorRecruiPlayerVo>& cards);  // by player id
};
