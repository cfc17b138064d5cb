#pragma once
#include <array>
#include <vector>

#include "Data/Records/PeakRankVo.h"
#include "Model/Matches/Smackdown/SmackdownRecords.h"
#include "Net/BaseModel.h"

using SmackFinalAwardVo = PeakAwardVo;  // LastRank 0: prize of the club that has scored the last goal

class SmackdownModel : public BaseModel {
 public:
  // One list for each final number of the visitors' goals. The awards are numbered from 0.
  using FinalAwards = std::array<Dictionary<SmackFinalAwardVo>, 4>;

  SmackdownStateVo state;
  std::vector<std::string> smackTeamListArr;        // lines for the feed of scores
  Dictionary<SmackdownAwardVo> smackScoreAwardDic;  // by id

  FIELD(int, MyRank)
  FIELD(int, MyScore)
  FIELD(std::string, RankFinalName)
  FIELD(int, RankFinalClub)
  FIELD(int, RankFinalScore)
  Dictionary<SmackdownRankVo> smackRankDic;  // by index

  FinalAwards finalAwards;
  Dictionary<GoodsExVo> smackAwardGoodsDic;

  bool getSmackdownInfo(Call<> done) { return post(1293, &SmackdownModel::onSmackdownInfoCb, done); }
  // Loads the present ranking, or the last one while the event is not open.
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
