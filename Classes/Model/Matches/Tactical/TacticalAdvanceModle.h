#pragma once
#include "Data/Competitions/TactialAdvanceData.h"
#include "Model/Matches/Tactical/TacticalRecords.h"
#include "Model/Matches/Tactical/TacticalStrongholdVo.h"
#include "Net/BaseModel.h"

// The tactical campaign: recruiting, its two maps and their events. Matches are started by startTacticalPveMatch.
class TacticalAdvanceModle : public BaseModel {
  using Self = TacticalAdvanceModle;

 public:
  // ---- recruiting. Calling back tells nothing.
  Ref<TacticalRecruitMainVo> recruitMainVo = make<TacticalRecruitMainVo>();
  bool getRecruitMainInfo(Call<> done) { return post(2173, &Self::onGetRecruitMainInfoCb, done); }
  bool recruitPlayer(int playerId, int playerType, int playerNum, Call<> done) {
    return post(2174, {{"playerId", playerId}, {"playerType", playerType}, {"playerNum", playerNum}},
                &Self::onRecruitPlayerCb, done);
  }
  bool callbackPlayer(int playerId, Call<> done) { return post(2175, {{"playerId", playerId}}, done); }

  // ---- the maps. Of a block only what the server tells is filled.
  FIELD(int, ChallengeId)
  Ref<TacticalMatchInfoVo> matchInfoVo = make<TacticalMatchInfoVo>();
  Dictionary<TacticalMapBlockVo> pointDic;
  Dictionary<Dictionary<PlayerInstanceVo>> pointRobotDic;  // the opponents' wounds, by block and player id
  Dictionary<TacticalStrongholdVo> bossDic;                // by block; after viewEvent() the viewed one
  bool getMatchInfo(Call<> done) { return post(2182, &Self::onGetMatchInfoCb, done); }
  bool getSecondMatchInfo(Call<> done) { return post(2194, &Self::onGetSecondMatchInfoCb, done); }

  // ---- purchases. The club's diamonds are up to date.
  bool buyMorale(int autoAdd, Call<> done) { return post(2181, {{"autoAdd", autoAdd}}, &Self::onBuyMoraleCb, done); }
  bool buyMoveNum(Call<> done) { return post(2196, &Self::onBuyMoveNumCb, done); }

  // ---- events
  FIELD(int, RobotMorale)
  Dictionary<PlayerInstanceVo> robotPlayerDic;  // the viewed opponent's, by player id
  Dictionary<GoodsExVo> awardDic;
  bool viewEvent(int pointId, Call<> done) {
    return post(2183, {{"pointId", pointId}}, &Self::onViewEventCb, done, Asking);
  }
  // "buffId": whatever was chosen there, or 0.
  bool handleEvent(int pointId, int buffId, bool showLoading, Call<> done) {
    return post(2184, {{"pointId", pointId}, {"buffId", buffId}}, &Self::onHandleEventCb, done,
                showLoading ? Ordered : Animated);
  }

  // ---- the ranking of a stronghold
  FIELD(int, CurRankStage)
  Dictionary<Dictionary<TacticalMatchRankVo>> rankListDic;  // by stage and place in the list
  bool getMatchRankInfo(int pointId, Call<> done) {
    return post(2195, {{"pointId", pointId}}, &Self::onGetMatchRankInfoCb, done);
  }

 private:
  void readRecruits(const Json::Value& data);
  void readMap(const Json::Value& data);
  void readAwards(const Json::Value& data);
  void onGetRecruitMainInfoCb(const Json::Value& data);
  void onRecruitPlayerCb(const Json::Value& data) { readRecruits(data); }
  void onGetMatchInfoCb(const Json::Value& data) { readMap(data); }
  void onGetSecondMatchInfoCb(const Json::Value& data);
  void onBuyMoraleCb(const Json::Value& data);
  void onBuyMoveNumCb(const Json::Value& data);
  void onViewEventCb(const Json::Value& data);
  void onHandleEventCb(const Json::Value& data);
  void onGetMatchRankInfoCb(const Json::Value& data);
};
