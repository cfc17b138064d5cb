#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Net/BaseModel.h"

// A player of a champion club. He is challenged when it is his turn.
struct ChanpionPlayerVo : BaseObject {
  FIELD(int, ChampionPlayerId)
  FIELD(int, Position)
  FIELD(int, PlayerId)
  FIELD(int, Sequence)
  Dictionary<GoodsExVo> propList;  // for beating him
};

struct ChampionTeamVo : BaseObject {
  enum Opening { Open = 1, Tomorrow = 2 };  // any other: at ComingTime
  FIELD(int, TeamId)
  FIELD(int, Icon)
  FIELD(int, FormationId)
  FIELD(std::string, ComingTime)
  FIELD(int, OpenStatus)
  FIELD(int, ChallengeNo)      // the Sequence of the next opponent
  FIELD(int, ChallengeStatus)  // 1: he can be challenged now
  FIELD(int, UseResetNum)
  FIELD(int, TotalFreeNum)     // resets: these first,
  FIELD(int, TotalDiamondNum)  // then so many at the price of
  FIELD(int, Diamond)
  Dictionary<ChanpionPlayerVo> playerList;
};

struct ChampionMainVo : BaseObject {
  FIELD(int, ActivityId)
  FIELD(int, TodayTeamId)
  FIELD(int, AwardStatus)  // 1: one can be claimed
  FIELD(std::string, StartTime)
  FIELD(std::string, EndTime)
  FIELD(int, CountDown)  // seconds
  Dictionary<ChampionTeamVo> teamList;
};

struct ChanpionAwardVo : BaseObject {
  FIELD(int, AwardId)
  FIELD(std::string, Desc)
  FIELD(int, Num)  // of "Demand"
  FIELD(int, Demand)
  FIELD(int, AwardStatus)  // 0 ready, 1 locked, 2 taken
  Dictionary<GoodsExVo> propList;
};

// The champions' visit: clubs that come one after the other, to be beaten player by player.
class ChampionComeModel : public BaseModel {
 public:
  FIELD(int, TiaozhanNum)  // the club's challenges so far
  Ref<ChampionMainVo> mainVo;
  Dictionary<ChanpionAwardVo> teamAwardDic, countAwardDic;  // by id
  Dictionary<GoodsExVo> awardPropDic;                       // of a claim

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
