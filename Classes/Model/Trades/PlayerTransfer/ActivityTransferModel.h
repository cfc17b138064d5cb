#pragma once
#include "Data/Records/TeamRecords.h"
#include "Model/Activities/Activity/ActivityInfoModel.h"

// A pair of players. The first can become the second, or hand his relation over to him.
struct ActivityTransferVo : BaseObject {
  FIELD(int, FromId)
  FIELD(int, ToId)
  FIELD(int, ToClubId)
};

// Requests for the two activities that turn a player into another one, or hand his relation over to another one.
class ActivityTransferModel : public ActivityInfoModel {
 public:
  // After a transfer, the fields down to ReformLevel10 describe the new card.
  FIELD(long long, Pid)
  FIELD(int, PlayerId)
  FIELD(int, Power)  // stamina
  FIELD(int, PlayerStatus)
  FIELD(int, Wound)
  FIELD(int, Day)
  FIELD(long long, InjuryTime)
  FIELD(int, Star)
  FIELD(int, Qianli)  // potential, including the points that are already trained
  FIELD(int, Zhanli)
  FIELD(int, ReformLevel10)
  Dictionary<ActivityTransferVo> transferDic;          // by FromId
  Dictionary<SelfRelationListVo> relationDic;          // by relation id
  Dictionary<SelfPlayerRelationVo> playerRelationDic;  // by player id and stage

  bool getActivityInfo(int activityId, Call<> done) {
    return post(1312, {{"activityId", activityId}}, &ActivityTransferModel::readHead, done);
  }
  bool getTransferList(Call<> done) { return post(1311, &ActivityTransferModel::onTransferListCb, done); }
  bool signture(long long pid, Call<> done) {
    return post(1306, {{"pid", pid}}, &ActivityTransferModel::onSigntureCb, done);
  }
  bool transferPlayerRela(int activityId, int playerId, int relationId, Call<> done) {
    return post(1677, {{"activityId", activityId}, {"playerId", playerId}, {"relationId", relationId}},
                &ActivityTransferModel::onTransferPlayreRelaCb, done);
  }

 private:
  void onTransferListCb(const Json::Value& data);
  void onSigntureCb(const Json::Value& data);
  void onTransferPlayreRelaCb(const Json::Value& data);
};
