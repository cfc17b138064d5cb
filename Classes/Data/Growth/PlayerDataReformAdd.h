#pragma once
#include "Data/Records/PlayerReformAddVo.h"
#include "Data/Table.h"

// The bonuses that belong to the steps of remoulds.
class PlayerDataReformAdd : public Reader<PlayerDataReformAdd> {
 public:
  using Steps = Dictionary<PlayerReformAddVo>;
  void getPlayerReformAddDataById(int id, PlayerReformAddVo& bonus);
  // Fills in the steps with the keys 1, 2, 3 ... whose bonuses are listed: "(3,5,9)". If two steps have the same bonus,
  // only the first one is filled in.
  void getPlayerReformAddDataDic(std::string_view ids, Steps& steps);
  void getPlayerAllReformPosData(Steps& changes);  // changes of position, by player id; AddValue1 is the new position
};
