#pragma once
#include "Model/Leagues/Competition/CupAwardModel.h"

// The champions cup. One response has all its stages, and one group of the group stage.
class MatchCupGuanjunModel : public CupAwardModel {
 public:
  Dictionary<MatchCupZuxieVo> zigeDic1, zigeDic2;      // the two qualifying stages, in the server's order
  Dictionary<LeagueSchedulerVo> schedulerDic;          // by week
  Dictionary<LeagueRankVo> rankDic;                    // by rank
  Dictionary<MatchCupGuanjunVo> fusaiDic1, fusaiDic2;  // upper and lower half, by place in the bracket
  Dictionary<MatchCupZuxieVo> juesaiDic;

  bool getXiaozuInfo(int group, Call<> done) {
    return post(1196, {{"group", group}}, &MatchCupGuanjunModel::onGetXiaozuInfoCb, done);
  }
  bool getJueSaiInfo(Call<> done) { return post(1197, &MatchCupGuanjunModel::onGetJuesaiInfoCb, done); }
  bool getGuanjunAward(Call<> done) { return post(1198, &MatchCupGuanjunModel::onAwardsCb, done); }

 private:
  void onGetXiaozuInfoCb(const Json::Value& data);
  void onGetJuesaiInfoCb(const Json::Value& data);
};
