#pragma once
#include "Data/Records/PlayerReformAddVo.h"
#include "Data/Records/ReformItemVo.h"

// An option of the newer remould.
struct PlayerNewReformVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, PlayerId)
  FIELD(std::string, Name)
  FIELD(int, Type)  // 5: a change of position, to the number in addValue2
  FIELD(int, AddValue1)
  FIELD(std::string, AddValue2)
  FIELD(int, AddValue3)
  FIELD(int, NeedNum)
  FIELD(int, Coin)
  FIELD(int, PropId1)
  FIELD(int, PropNum1)
  FIELD(int, RefromStatus)  // 1: can be chosen again
};

class PlayerDataReform : public Reader<PlayerDataReform> {
 public:
  // The keys are positions in the remould's tree.
  void getPlayerReformDataByPlayerId(int playerId, Dictionary<PlayerReformAddVo>& steps);
  void getPlayerNewReformDataByPlayerId(int playerId, Dictionary<PlayerNewReformVo>& options);  // by type
  static constexpr int kSecondOfType4 = 9001;
  void getReformItemName(std::string_view ids, int kind, Dictionary<ReformItemVo>& names);
  void getAllReformPlayerIds(IntDictionary& playerIds);
  void getAllPosPlayerIds(Dictionary<PlayerNewReformVo>& changes);  // changes of position, by player id
};
