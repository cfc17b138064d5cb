#pragma once
#include "Model/Leagues/Competition/CupAwardModel.h"

// The amateur league, below the four levels of the league. It has no groups to choose from.
class MatchCupYeyuModel : public CupAwardModel {
 public:
  Dictionary<LeagueSchedulerVo> schedulerDic;  // by week
  Dictionary<LeagueRankVo> rankDic;            // by rank

  bool getYeyuInfo(Call<> done) { return post(1200, &MatchCupYeyuModel::onGetYeyuInfoCb, done); }
  bool getYeyuAward(Call<> done) { return post(1201, &MatchCupYeyuModel::onGetYeyuAwardCb, done); }

 private:
  void onGetYeyuInfoCb(const Json::Value& data);
  void onGetYeyuAwardCb(const Json::Value& data);
};
