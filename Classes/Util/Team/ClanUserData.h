#pragma once
#include "Util/Team/SquadData.h"
#include "engine/base/text.h"
#include "engine/scene/geometry.h"

// What the clan's own competitions know of the team.
class ClanUserData : public SquadData {
 public:
  static ClanUserData* getInstance() { return single<ClanUserData>(); }

  // Red for a formation that plays in the championship; 0 stands for the clan as a whole.
  Color getClanNameColor(int clanId, int formation) const {
    return formation > 0 && jinBiaoSaiIdDic.has(format("%d-%d", clanId, formation)) ? colors::red : colors::white;
  }

  FIELD(int, CorpsId)                        // 0: in no clan
  TextDictionary<Box<int>> corpsTypeDic;     // players in other lineups or lent out, by instance id: bits 1 to 16
  TextDictionary<Box<int>> jinBiaoSaiIdDic;  // who plays in the championship, by "clan-formation"
};
