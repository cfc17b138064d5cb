#pragma once
#include "Data/Table.h"

// One sublimation level: its costs and what it adds to each attribute of its group.
struct PlayerSublimeVo : BaseObject {
  FIELD(long long, Id)
  FIELD(int, Level)
  FIELD(int, Star_Prop)
  FIELD(int, Rise_Prop)
  FIELD(int, Coin)
  FIELD(int, Add_Value)
  FIELD(int, Add_Value_Pre)  // per mille
};

class PlayerSublimeData : public Reader<PlayerSublimeData> {
 public:
  const Dictionary<PlayerSublimeVo>& getAllPlayerSublineData();        // by level
  void getPlayerSublimeData(int level, PlayerSublimeVo& sublimation);  // all 0 if there is no such level
  int getPlayerCostRiseGem(int level);                                 // number of gems spent to reach the level

 private:
  config::Kept<Dictionary<PlayerSublimeVo>> levels_;
};
