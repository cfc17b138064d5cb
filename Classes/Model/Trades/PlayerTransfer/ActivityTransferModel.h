#pragma once
#include "Data/Records/TeamRecords.h"
#include "Model/Activities/Activity/ActivityInfoModel.h"

// Whom a player may become, or to whom his relations may go.
struct ActivityTransferVo : BaseObject {
  FIELD(int, FromId)
  FIELD(int, ToId)
  FIELD(int, ToClubId)
};

// The two activities that move what one player has on to another.
class ActivityTransferModel : public ActivityInfoModel {
 public:
  FIELD(long long, Pid)  // these: the card after a transfer
  FIELD(int, PlayerId)
  FIELD(int, Power)  // stamina
  FIELD(int, PlayerStatus)
  FIELD(int, Wound)
  FIELD(int, Day)
  FIELD(long long, InjuryTime)
  FIELD(int, Star)
  FIELD(int, Qianli)  // with what has already been trained
  FIELD(int, Zhanli)
  FIELD(int, ReformLevel10)
  Dictionary<ActivityTransferVo> transferDic;          // by whom it begins with
  Dictionary<SelfRelationListVo> relationDic;          // by relation id
  Dictionary<SelfPlayerRelationVo> playerRelationDic;  // (player id, stage)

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
