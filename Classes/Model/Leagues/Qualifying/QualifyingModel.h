#pragma once
#include <map>

#include "Data/Competitions/CommonQualifyingData.h"
#include "Model/Leagues/Qualifying/QualifyingPollingVo.h"
#include "Net/BaseModel.h"

// The requests of the ranked season, except the match itself (QualifyingPvpModel.h). Polls report how a match
// progresses.
class QualifyingModel : public BaseModel {
  using Self = QualifyingModel;

 public:
  static constexpr int kMatchGone = 9635, kTooLateToCancel = 8560;  // response codes
  enum Search { Cancel, Start };

  Ref<QualifyingInfoVo> mainInfoVo;
  Ref<QualifyingInfoVo> lastSeasonInfoVo;                      // null unless a new season has begun
  Dictionary<QualifyingInfoVo> seasonAwardDic, seasonRankDic;  // by rank, from 1; a rank can be without a club
  Ref<QualifyingPollingVo> pollingVo;

  bool getPollingInfo(bool showLoading, Call<> done) {
    return post(2277, &Self::onGetPollingInfoCb, done, showLoading ? Loading : Quiet);
  }
  bool getMainInfo(Call<> done) { return post(2278, &Self::onGetMainInfoCb, done, Asking); }
  bool getMatch(int type, Call<> done) { return post(2279, {{"type", type}}, done); }
  bool choosePlayer(int playerA, int playerB, Call<> done) {
    return post(2280, {{"playerA", playerA}, {"playerB", playerB}}, done);
  }
  bool getEscape(Call<> done) { return post(2281, {}, done); }
  bool getSavelineup(int formationId, const std::map<int, long long>& playerIdsByPosition, bool byHand, Call<> done);
  bool getRankInfo(Call<> done) { return post(2285, &Self::onGetRankInfoCb, done, Asking); }
  bool getEndMatch(Call<> done) { return post(2289, {}, done); }

 private:
  void onGetPollingInfoCb(const Json::Value& data);
  void onGetMainInfoCb(const Json::Value& data);
  void onGetRankInfoCb(const Json::Value& data);
};
