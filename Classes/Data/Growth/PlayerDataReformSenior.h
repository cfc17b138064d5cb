#pragma once
#include "Data/Records/PlayerReformAddVo.h"
#include "Data/Records/ReformItemVo.h"

class PlayerDataReformSenior : public Reader<PlayerDataReformSenior> {
 public:
  void getAllSeniorPlayerDic(Dictionary<PlayerReformAddVo>& players);
  bool getIsSeniorPlayer(int playerId);
  int getSeniorPlayerType(int playerId);
  void getReformSeniorDataByType(int type, Dictionary<PlayerReformAddVo>& steps);  // by position in the remould's tree
  // "kind" is the minType of the step that offers the ids.
  void getRemouldItemName(std::string_view ids, int kind, Dictionary<ReformItemVo>& names);
};
