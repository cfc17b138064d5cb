#pragma once
#include "Model/Leagues/Ladder/LadderRecords.h"
#include "Net/BaseModel.h"

// All of the ladder but its match.
class MatchedLadderModel : public BaseModel {
  using Self = MatchedLadderModel;

 public:
  static constexpr int kRunning = 1, kOver = 2;
  FIELD(int, ActivityStatus)
  LadderMainInfo mainInfo;
  LadderResultVo result;
  Dictionary<LadderRankListVo> tierDic;  // by place
  Dictionary<LadderMatchLogVo> logDic;   // by type
  bool getMainInfo(Call<> done) { return post(1639, &Self::onMainInfoCb, done); }

  FIELD(int, MyRank)
  Dictionary<LadderRankVo> rankDic;  // by place
  bool getRankInfo(Call<> done) { return post(1640, &Self::onRankInfoCb, done); }

  Dictionary<LadderAwardVo> awardDic;  // by place
  bool getAwardInfo(Call<> done) { return post(1641, &Self::onAwardInfoCb, done); }

  Ref<LadderRoleVo> atkRoleVo, defRoleVo;  // the own club, and the opponent that was found
  bool startMatch(Call<> done) { return post(1642, &Self::onMatchCb, done, Animated); }

  FIELD(int, MatchCount, -1)  // these two after a purchase; -1: the answer does not tell
  FIELD(int, BuyCount, -1)
  bool buyCount(Call<> done) { return post(1644, &Self::onBuyCb, done); }

 private:
  void onMainInfoCb(const Json::Value& data);
  void onRankInfoCb(const Json::Value& data);
  void onAwardInfoCb(const Json::Value& data);
  void onMatchCb(const Json::Value& data);
  void onBuyCb(const Json::Value& data);
};
