#pragma once
#include <array>

#include "Data/Records/TeamRecords.h"
#include "Net/BaseModel.h"

// Relations between the club's own players, who are named by their table ids. Team state is left to the screens.
class RelationModel : public BaseModel {
 public:
  using Members = std::array<int, 6>;  // 0: an empty place

  FIELD(std::string, Name)
  FIELD(int, PropNum1)  // what is left of the three items that combining takes
  FIELD(int, PropNum2)
  FIELD(int, PropNum3)
  FIELD(int, RelationStatus)
  FIELD(int, PropNum)  // what is left of the item that a wash takes
  FIELD(int, AddType1)
  FIELD(int, AddValue1)  // the values of a wash are changes
  FIELD(int, AddType2)
  FIELD(int, AddValue2)
  Dictionary<SelfPlayerRelationVo> relationDic;  // the new group, by player
  Ref<SelfPlayerRelationVo> relationVo;          // after a wash was saved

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
