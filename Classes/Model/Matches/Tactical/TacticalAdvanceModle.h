#pragma once
#include "Data/Competitions/TactialAdvanceData.h"
#include "Model/Matches/Tactical/TacticalRecords.h"
#include "Model/Matches/Tactical/TacticalStrongholdVo.h"
#include "Net/BaseModel.h"

// The requests of the tactical campaign: recruiting, the two maps and their events. startTacticalPveMatch() starts its
// matches.
class TacticalAdvanceModle : public BaseModel {
  using Self = TacticalAdvanceModle;

 public:
  // ---- Recruiting. callbackPlayer() dismisses a player, and its response has no data.
  Ref<TacticalRecruitMainVo> recruitMainVo = make<TacticalRecruitMainVo>();
  bool getRecruitMainInfo(Call<> done) { return post(2173, &Self::onGetRecruitMainInfoCb, done); }
  bool recruitPlayer(int playerId, int playerType, int playerNum, Call<> done) {
    return post(2174, {{"playerId", playerId}, {"playerType", playerType}, {"playerNum", playerNum}},
                &Self::onRecruitPlayerCb, done);
  }
  bool callbackPlayer(int playerId, Call<> done) { return post(2175, {{"playerId", playerId}}, done); }

  // ---- The maps. Only the fields of a block that the server sends are filled.
  FIELD(int, ChallengeId)
  Ref<TacticalMatchInfoVo> matchInfoVo = make<TacticalMatchInfoVo>();
  Dictionary<TacticalMapBlockVo> pointDic;
  Dictionary<Dictionary<PlayerInstanceVo>> pointRobotDic;  // wounded players of the opponents, by block and player id
  Dictionary<TacticalStrongholdVo> bossDic;                // by block; after viewEvent() only the viewed stronghold
  bool getMatchInfo(Call<> done) { return post(2182, &Self::onGetMatchInfoCb, done); }
  bool getSecondMatchInfo(Call<> done) { return post(2194, &Self::onGetSecondMatchInfoCb, done); }

  // ---- Purchases. They also store the club's diamonds.
  bool buyMorale(int autoAdd, Call<> done) { return post(2181, {{"autoAdd", autoAdd}}, &Self::onBuyMoraleCb, done); }
  bool buyMoveNum(Call<> done) { return post(2196, &Self::onBuyMoveNumCb, done); }

  // ---- events
  FIELD(int, RobotMorale)
  Dictionary<PlayerInstanceVo> robotPlayerDic;  // players of the viewed opponent, by player id
  Dictionary<GoodsExVo> awardDic;
  bool viewEvent(int pointId, Call<> done) {
    return post(2183, {{"pointId", pointId}}, &Self::onViewEventCb, done, Asking);
  }
  // "buffId": the choice that the user has made for the event, or 0.
  bool handleEvent(int pointId, int buffId, bool showLoading, Call<> done) {
    return post(2184, {{"pointId", pointId}, {"buffId", buffId}}, &Self::onHandleEventCb, done,
                showLoading ? Ordered : Animated);
  }

  // ---- the ranking of a stronghold
  FIELD(int, CurRankStage)
  Dictionary<Dictionary<TacticalMatchRankVo>> rankListDic;  // by stage, then by index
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
