#pragma once
#include "Model/Leagues/Competition/CupAwardModel.h"

// The association cup. A response has the stages through which the clubs of one of its 56 groups play.
class MatchCupZuxieModel : public CupAwardModel {
 public:
  Dictionary<MatchCupZuxieVo> zigeDic;                        // by slot ("matches")
  Dictionary<MatchCupZuxieVo> yusaiDic, fusaiDic, juesaiDic;  // by place in the bracket

  bool getZuxieInfo(int cupGroup, Call<> done) {
    return post(1193, {{"cupGroup", cupGroup}}, &MatchCupZuxieModel::onGetZuxieInfoCb, done);
  }
  bool getZuxieAward(Call<> done) { return post(1194, &MatchCupZuxieModel::onAwardsCb, done); }

 private:
  void onGetZuxieInfoCb(const Json::Value& data);
};
