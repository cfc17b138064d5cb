#pragma once
#include "Util/Team/SquadData.h"

// What the clan's own competitions know of the team.
class ClanUserData : public SquadData {
 public:
  static ClanUserData* getInstance() { return single<ClanUserData>(); }

  TextDictionary<Box<int>> corpsTypeDic;  // players in other lineups or lent out, by instance id: bits 1 to 16
};
