#pragma once
#include "Data/Items/FightSpiritData.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Team/SquadData.h"

// The squad of the best world cup.
class BwcUserData : public SquadData {
 public:
  static BwcUserData* getInstance() { return single<BwcUserData>(); }

  void purgeSelf() override {
    SquadData::purgeSelf();
    equipRemouldDic.clear();
    equipSoulDic.clear();
    fightSpiritDic.clear();
  }

  Dictionary<Dictionary<EquipRemouldVo>> equipRemouldDic;  // instance id, then slot 1-5
  Dictionary<Dictionary<Box<long long>>> equipSoulDic;     // host's instance id, then slot: the soul's id
  Dictionary<FightSpiritVo> fightSpiritDic;
};
