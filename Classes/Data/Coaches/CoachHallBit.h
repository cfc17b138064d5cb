#pragma once
#include "Data/Coaches/CoachHallData.h"

// The places that the coach hall opens.
class CoachHallBit : public Reader<CoachHallBit> {
 public:
  void getAllCoachHallBit(Dictionary<CoachHallBitVo>& places);
  // Of the places among the club's coaches:
  void getCoachPosOpen(Dictionary<CoachHallBitVo>& places);  // by their numbers
  int getCoachPosOpenLevel(int coachType);                   // 0: open from the start
};
