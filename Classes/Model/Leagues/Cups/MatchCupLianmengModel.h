#pragma once
#include "Model/Leagues/Competition/CupAwardModel.h"

// The alliance cup. A response has the brackets through which the clubs of one of its sixteen groups play, by place in
// the bracket.
class MatchCupLianmengModel : public CupAwardModel {
 public:
  Dictionary<MatchCupZuxieVo> lianmengTaotaiDic;
  Dictionary<MatchCupGuanjunVo> lianmengFusaiDic;
  Dictionary<MatchCupZuxieVo> lianmengJuesaiDic;

  bool getLianmengInfo(int cupGroup, Call<> done) {
    return post(1314, {{"cupGroup", cupGroup}}, &MatchCupLianmengModel::onGetLianmengInfoCb, done);
  }
  bool getLianmengAward(Call<> done) { return post(1315, &MatchCupLianmengModel::onAwardsCb, done); }

 private:
  void onGetLianmengInfoCb(const Json::Value& data);
};
