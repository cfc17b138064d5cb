#pragma once
#include "Model/Leagues/Competition/CupAwardModel.h"
#include "Model/Leagues/CrossServer/CrossServerRecords.h"

// The requests of the cross-server championship.
class CrossServerModel : public CupAwardModel {
 public:
  CrossServerSeason season;
  FIELD(int, MatchRuweiStatus)
  FIELD(std::string, DayTime)                   // when the qualifying begins
  Dictionary<CrossServerRuweiVo> ruweiDic;      // in the server's order, from 0
  Dictionary<MatchKuafuVo> xiaozuMatchDic;      // in the server's order, from 0
  Dictionary<MatchKuafuRankVo> xiaozuRankDic;   // by rank
  Dictionary<MatchKuafuVo> taotaiDic;           // by place in the bracket
  Dictionary<MatchKuafuVo> juesaiDic;           // 1: the match for the title; 2: the other one
  Dictionary<CrossServerRankVo> serverRankDic;  // in the server's order, from 0

  bool getRankList(int fall, Call<> done) {
    return post(1330, {{"fall", fall}}, &CrossServerModel::onGetRankList, done, Asking);
  }
  bool getRuweiInfo(bool showLoading, Call<> done) {
    return post(1331, &CrossServerModel::onGetRuweiInfo, done, showLoading ? Loading : Quiet);
  }
  bool getXiaozuInfo(int group, Call<> done) {
    return post(1332, {{"group", group}}, &CrossServerModel::onGetXiaozuInfo, done);
  }
  bool getTaotaiInfo(int group, Call<> done) {
    return post(1333, {{"group", group}}, &CrossServerModel::onGetTaotaiInfo, done);
  }
  bool getJuesaiInfo(Call<> done) { return post(1334, &CrossServerModel::onGetJuesaiInfo, done); }
  bool getAwardList(Call<> done) { return post(1335, &CrossServerModel::onGetAwardList, done); }
  bool getCrossServerInfo(Call<> done) { return post(1336, &CrossServerModel::onGetCrossServerInfo, done); }
  bool getKuafuChamList(Call<> done) { return post(1340, &CrossServerModel::onGetKuafuChamList, done); }

 private:
  void onGetRankList(const Json::Value& data);
  void onGetRuweiInfo(const Json::Value& data);
  void onGetXiaozuInfo(const Json::Value& data);
  void onGetTaotaiInfo(const Json::Value& data);
  void onGetJuesaiInfo(const Json::Value& data);
  void onGetCrossServerInfo(const Json::Value& data);
  void onGetKuafuChamList(const Json::Value& data);
};
