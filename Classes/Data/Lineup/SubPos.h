#pragma once
#include "Data/Table.h"

// A place on the bench.
struct SubPosVo : BaseObject {
  FIELD(int, Pos)     // lineup position, above 11
  FIELD(int, Type)    // what opens it: 1 a team level, 2 a VIP level, 3 neither
  FIELD(int, Level)   // the team or VIP level
  FIELD(int, Status)  // 1: open
};

class SubPos : public Reader<SubPos> {
 public:
  void getAllSubPos(Dictionary<SubPosVo>& places);      // in the order of display
  void getAllClanSubPos(Dictionary<SubPosVo>& places);  // the same, all open
  int getSubPosByLevel(int teamLevel);                  // number of positions that open at exactly this level
};
