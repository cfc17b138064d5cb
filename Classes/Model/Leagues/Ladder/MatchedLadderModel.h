#pragma once
#include "Model/Leagues/Ladder/LadderRecords.h"
#include "Net/BaseModel.h"

// The requests of the ladder, except the match itself.
class MatchedLadderModel : public BaseModel {
  using Self = MatchedLadderModel;

 public:
  static constexpr int kRunning = 1, kOver = 2;
  FIELD(int, ActivityStatus)
  LadderMainInfo mainInfo;
  LadderResultVo result;
  Dictionary<LadderRankListVo> tierDic;  // in the server's order
  Dictionary<LadderMatchLogVo> logDic;   // by type
  bool getMainInfo(Call<> done) { return post(1639, &Self::onMainInfoCb, done); }

  FIELD(int, MyRank)
  Dictionary<LadderRankVo> rankDic;  // in the server's order
  bool getRankInfo(Call<> done) { return post(1640, &Self::onRankInfoCb, done); }

  Dictionary<LadderAwardVo> awardDic;  // in the server's order
  bool getAwardInfo(Call<> done) { return post(1641, &Self::onAwardInfoCb, done); }

  Ref<LadderRoleVo> atkRoleVo, defRoleVo;  // the player's own club, and the opponent
  bool startMatch(Call<> done) { return post(1642, &Self::onMatchCb, done, Animated); }

  // The response to a purchase sets the next two fields; -1: it does not contain them.
  FIELD(int, MatchCount, -1)
  FIELD(int, BuyCount, -1)
  bool buyCount(Call<> done) { return post(1644, &Self::onBuyCb, done); }

 private:
  void onMainInfoCb(const Json::Value& data);
  void onRankInfoCb(const Json::Value& data);
  void onAwardInfoCb(const Json::Value& data);
  void onMatchCb(const Json::Value& data);
  void onBuyCb(const Json::Value& data);
};
