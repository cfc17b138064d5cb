#pragma once
#include "Net/BaseModel.h"

// One of the three kinds of maintenance.
struct MaintenanceInfoVo : BaseObject {
  static constexpr int kForCoins = 1;  // the other kinds cost diamonds
  FIELD(int, Type)
  FIELD(int, PropNum)   // what an action brings
  FIELD(int, NeedProp)  // what an action costs
};

struct MaintenanceEventVo : BaseObject {
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  Dictionary<GoodsExVo> propArray;
};

// The society of all teams that chose the same club: its notice, its maintenance and its group training.
class SocietyModel : public BaseModel {
 public:
  enum TrainStatus { kNeedsPrivilege = 0, kRunning = 1 };  // other values: a training can be started

  // ---- the society
  FIELD(std::string, Title)  // the notice
  FIELD(int, TitleStatus)    // 1: the player may edit it
  FIELD(std::string, Chairman)
  FIELD(std::string, TeamUid)  // the chairman's
  FIELD(int, GuildCount)
  FIELD(int, ActionCount)  // maintenance actions left
  FIELD(int, FallCon)      // the player's contribution
  FIELD(int, NewCon)
  FIELD(int, MatchStatus)       // the phase of the guild battle
  FIELD(int, MatchAwardStatus)  // 1: its award can be claimed

  // ---- maintenance. getCount() is the number of actions left
  FIELD(int, MaxCount)
  FIELD(int, PropNum)
  FIELD(int, FallPropNum)
  FIELD(int, EventStatus)
  Dictionary<MaintenanceInfoVo> maintenanceDic;  // by type
  Ref<MaintenanceEventVo> maintenanceEvent;      // null unless the action has caused an event

  // ---- training. After getTrainingInfo(), getDiamond() is the price of a start
  FIELD(int, TrainStatus)
  FIELD(int, JoinStatus)   // 1: the player takes part
  FIELD(int, OpenDiamond)  // after a start: the price of the next
  FIELD(int, RemainTime)   // seconds
  FIELD(std::string, TrainName)
  FIELD(int, TrainCount)  // starts left
  FIELD(int, AwardStatus)
  Dictionary<GoodsExVo> awardDic;

  bool getInfo(Call<> done) { return post(1261, &SocietyModel::onInfoCb, done); }
  bool getMaintenanceInfo(Call<> done) { return post(1262, &SocietyModel::onMaintenanceInfoCb, done); }
  bool maintenanceAction(int type, Call<> done) {
    return post(1263, {{"type", type}}, &SocietyModel::onMaintenanceActionCb, done);
  }
  bool getTrainingInfo(Call<> done) { return post(1264, &SocietyModel::onTrainingInfoCb, done); }
  bool trainingStart(Call<> done) { return post(1265, &SocietyModel::onTrainingStartCb, done); }
  bool trainingJoin(Call<> done) { return post(1266, &SocietyModel::onTrainingJoinCb, done); }
  bool modifyNotice(const std::string& desc, Call<> done) { return post(1272, {{"desc", desc}}, done); }

 private:
  void onInfoCb(const Json::Value& data);
  void onMaintenanceInfoCb(const Json::Value& data);
  void onMaintenanceActionCb(const Json::Value& data);
  void onTrainingInfoCb(const Json::Value& data);
  void onTrainingStartCb(const Json::Value& data);
  void onTrainingJoinCb(const Json::Value& data);
};
