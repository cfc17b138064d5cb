#pragma once
#include <array>

#include "Data/Records/TeamRecords.h"
#include "Net/BaseModel.h"

// Requests for relations between the club's own players. Players are named by their ids in the player table. The caller
// has to update team state.
class RelationModel : public BaseModel {
 public:
  using Members = std::array<int, 6>;  // 0: an empty position

  FIELD(std::string, Name)
  FIELD(int, PropNum1)  // PropNum1 to PropNum3: counts left of the three items that combining costs
  FIELD(int, PropNum2)
  FIELD(int, PropNum3)
  FIELD(int, RelationStatus)
  FIELD(int, PropNum)  // count left of the item that a wash costs
  FIELD(int, AddType1)
  FIELD(int, AddValue1)  // AddValue1 and AddValue2: changes of the two bonuses by a wash
  FIELD(int, AddType2)
  FIELD(int, AddValue2)
  Dictionary<SelfPlayerRelationVo> relationDic;  // members of the new group, by player id
  Ref<SelfPlayerRelationVo> relationVo;          // set after a wash was saved

  bool combine(const Members& ids, Call<> done) {
    return post(1305,
                {{"playerId1", ids[0]},
                 {"playerId2", ids[1]},
                 {"playerId3", ids[2]},
                 {"playerId4", ids[3]},
                 {"playerId5", ids[4]},
                 {"playerId6", ids[5]}},
                &RelationModel::onCombineCb, done);
  }
  bool wash(int playerId, int stage, int kind, Call<> done) {
    return post(1307, {{"playerId", playerId}, {"relationType", stage}, {"type", kind}}, &RelationModel::onWashCb,
                done);
  }
  bool washSave(int playerId, int stage, Call<> done) {
    return post(1308, {{"playerId", playerId}, {"relationType", stage}}, &RelationModel::onWashSaveCb, done);
  }
  bool modifyName(int relationId, const std::string& name, Call<> done) {
    setName(name);
    return post(1309, {{"relationId", relationId}, {"name", name}}, &RelationModel::onModifyNameCb, done);
  }
  bool recombine(int relationId, Call<> done) {
    return post(1310, {{"relationId", relationId}}, &RelationModel::onRecombineCb, done);
  }

 private:
  void onCombineCb(const Json::Value& data);
  void onWashCb(const Json::Value& data);
  void onWashSaveCb(const Json::Value& data);
  void onModifyNameCb(const Json::Value& data);
  void onRecombineCb(const Json::Value& data);
};
