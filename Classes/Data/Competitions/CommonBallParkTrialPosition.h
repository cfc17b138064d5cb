#pragma once
#include "Data/Table.h"

// A path from one seat to the next on the pitch of the football trials.
struct FootballAllSeatVo : BaseObject {
  FIELD(int, Line)
  FIELD(int, Positions)     // number of the seat within the line
  FIELD(int, NextPosition)  // 1 left, 0 or 2 centre, 3 right
  FIELD(std::string, Descs)
};

class CommonBallParkTrialPosition : public Reader<CommonBallParkTrialPosition> {
 public:
  void getSeatOpenStatus(Dictionary<FootballAllSeatVo>& roads);  // by row id
};
