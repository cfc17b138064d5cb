#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Net/BaseModel.h"

// A player of a champion club. The players are challenged one after the other, in the order of Sequence.
struct ChanpionPlayerVo : BaseObject {
  FIELD(int, ChampionPlayerId)
  FIELD(int, Position)
  FIELD(int, PlayerId)
  FIELD(int, Sequence)
  Dictionary<GoodsExVo> propList;  // rewards for beating the player
};

struct ChampionTeamVo : BaseObject {
  enum Opening { Open = 1, Tomorrow = 2 };  // any other value: opens at ComingTime
  FIELD(int, TeamId)
  FIELD(int, Icon)
  FIELD(int, FormationId)
  FIELD(std::string, ComingTime)
  FIELD(int, OpenStatus)
  FIELD(int, ChallengeNo)      // Sequence of the next opponent
  FIELD(int, ChallengeStatus)  // 1: the next opponent can be challenged now
  FIELD(int, UseResetNum)
  FIELD(int, TotalFreeNum)     // number of free resets, which are used first
  FIELD(int, TotalDiamondNum)  // number of resets that cost diamonds
  FIELD(int, Diamond)
  Dictionary<ChanpionPlayerVo> playerList;
};

struct ChampionMainVo : BaseObject {
  FIELD(int, ActivityId)
  FIELD(int, TodayTeamId)
  FIELD(int, AwardStatus)  // 1: an award can be claimed
  FIELD(std::string, StartTime)
  FIELD(std::string, EndTime)
  FIELD(int, CountDown)  // in seconds
  Dictionary<ChampionTeamVo> teamList;
};

struct ChanpionAwardVo : BaseObject {
  FIELD(int, AwardId)
  FIELD(std::string, Desc)
  FIELD(int, Num)  // progress towards Demand
  FIELD(int, Demand)
  FIELD(int, AwardStatus)  // 0: can be claimed, 1: not earned, 2: claimed
  Dictionary<GoodsExVo> propList;
};

// The visit of the champions' clubs. One club comes after the other, and is beaten player by player.
class ChampionComeModel : public BaseModel {
 public:
  FIELD(int, TiaozhanNum)  // number of challenges that the club has made
  Ref<ChampionMainVo> mainVo;
  Dictionary<ChanpionAwardVo> teamAwardDic, countAwardDic;  // by id
  Dictionary<GoodsExVo> awardPropDic;                       // goods of the award that was claimed

  bool getMainInfo(Call<> done) { return post(2001, &ChampionComeModel::parseMainData, done); }
  bool resetMatch(int activityId, int teamId, Call<> done) {
    return post(2003, {{"activityId", activityId}, {"teamId", teamId}}, &ChampionComeModel::parseMainData, done);
  }
  bool getAwardInfo(int activityId, Call<> done) {
    return post(2004, {{"activityId", activityId}}, &ChampionComeModel::onGetAwardInfoCb, done);
  }
  bool lingquAward(int activityId, int awardId, Call<> done) {
    return post(2005, {{"activityId", activityId}, {"awardId", awardId}}, &ChampionComeModel::onLingquAwardCb, done);
  }

 private:
  void parseMainData(const Json::Value& data);
  void onGetAwardInfoCb(const Json::Value& data);
  void onLingquAwardCb(const Json::Value& data) { parseCommonAward(list(data, "propList"), awardPropDic); }
};
