#pragma once
#include <array>
#include <vector>

#include "Data/Records/PeakRankVo.h"
#include "Model/Matches/Smackdown/SmackdownRecords.h"
#include "Net/BaseModel.h"

using SmackFinalAwardVo = PeakAwardVo;  // last rank 0: for the club that shot the last goal

class SmackdownModel : public BaseModel {
 public:
  using FinalAwards = std::array<Dictionary<SmackFinalAwardVo>, 4>;  // each by place

  SmackdownStateVo state;
  std::vector<std::string> smackTeamListArr;        // lines for the score feed
  Dictionary<SmackdownAwardVo> smackScoreAwardDic;  // by id

  FIELD(int, MyRank)
  FIELD(int, MyScore)
  FIELD(std::string, RankFinalName)
  FIELD(int, RankFinalClub)
  FIELD(int, RankFinalScore)
  Dictionary<SmackdownRankVo> smackRankDic;  // by place

  FinalAwards finalAwards;
  Dictionary<GoodsExVo> smackAwardGoodsDic;

  bool getSmackdownInfo(Call<> done) { return post(1293, &SmackdownModel::onSmackdownInfoCb, done); }
  // The present one; while the event is not open, the last.
  bool getRank(Call<> done) { return post(1294, &SmackdownModel::onGetRankListCb, done, Asking); }
  bool getFinalAward(Call<> done) { return post(1295, &SmackdownModel::onGetFinalAward, done); }
  bool getPollingInfo(Call<> done) { return post(1297, &SmackdownModel::onGetPollingInfoCb, done, Quiet); }
  bool getAward(int id, Call<> done) { return post(1298, {{"id", id}}, &SmackdownModel::onGetAwardCb, done); }

 private:
  void onSmackdownInfoCb(const Json::Value& data);
  void onGetRankListCb(const Json::Value& data);
  void onGetFinalAward(const Json::Value& data);
  void onGetPollingInfoCb(const Json::Value& data);
  void onGetAwardCb(const Json::Value& data);
};
