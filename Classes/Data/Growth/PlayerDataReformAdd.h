#pragma once
#include "Data/Records/PlayerReformAddVo.h"
#include "Data/Table.h"

// The bonuses that remould steps point to.
class PlayerDataReformAdd : public Reader<PlayerDataReformAdd> {
 public:
  using Steps = Dictionary<PlayerReformAddVo>;
  void getPlayerReformAddDataById(int id, PlayerReformAddVo& bonus);
  // Completes the steps under 1, 2, 3 ... that point to the listed bonuses, "(3,5,9)"; of two steps with one bonus the
  // first.
  void getPlayerReformAddDataDic(std::string_view ids, Steps& steps);
  void getPlayerAllReformPosData(Steps& changes);  // of position, to the one in addValue1, by player
};
