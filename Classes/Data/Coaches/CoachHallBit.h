#pragma once
#include "Data/Coaches/CoachHallData.h"

// The slots for coaches that the coach hall opens.
class CoachHallBit : public Reader<CoachHallBit> {
 public:
  void getAllCoachHallBit(Dictionary<CoachHallBitVo>& places);
  // These functions are about slots for the club's coaches:
  void getCoachPosOpen(Dictionary<CoachHallBitVo>& places);  // by number
  int getCoachPosOpenLevel(int coachType);                   // 0: open from the start
};
