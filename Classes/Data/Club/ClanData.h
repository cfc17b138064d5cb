#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Table.h"

// An emblem that a clan can choose.
struct ClanIconVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Icon)
  FIELD(int, Type)
};

class ClanData : public Reader<ClanData> {
 public:
  void getClanIconDic(int type, Dictionary<ClanIconVo>& emblems);
  // Fills only id, name and picture. Looks for the player in the youth academy first.
  void getPlayerInfoById(int playerId, PlayerInstanceVo& player);
};
