#pragma once
#include "Data/Coaches/CoachHallData.h"

// The places that the coach hall opens.
class CoachHallBit : public Reader<CoachHallBit> {
 public:
  int getCoachPosOpenLevel(int coachType);  // of a place among the club's coaches; 0: open from the start
};
