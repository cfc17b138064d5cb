#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "engine/base/single.h"

// The line-up of another competition than the club's own.
class SquadData : public Object {
 public:
  void purgeSelf() {
    mFormationId = 0;
    playerDic.clear();
    playerBattleDic.clear();
    equipmentDic.clear();
  }

  FIELD(int, FormationId)
  Dictionary<PlayerInstanceVo> playerDic;        // instance id
  Dictionary<PlayerInstanceVo> playerBattleDic;  // lineup position
  Dictionary<EquipmentInstanceVo> equipmentDic;  // instance id
};
