#pragma once
#include "Data/Competitions/CommonQualifyingData.h"
#include "Model/Leagues/Qualifying/QualifyingPollingVo.h"
#include "Model/Matches/Show/MatchModel.h"

// A match of the ranked season. The request only starts it if the opponent is ready.
class QualifyingPvpModel : public MatchModel {
 public:
  FIELD(int, MatchStatus)                // a value of QualifyingPollingVo::Readiness
  Ref<QualifyingInfoVo> qualifyingInfo;  // null until the opponent is ready

  bool qualifyingMatch(int matchId, Call<> done) {
    return post(2284, {{"matchId", matchId}}, &QualifyingPvpModel::onMatchCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data) {
    static constexpr FieldOf<QualifyingInfoVo> kRank[] = {
        {"grade", &QualifyingInfoVo::mDan1}, {"level", &QualifyingInfoVo::mDan2}, FIELDS(QualifyingInfoVo, Star, Win)};
    setMatchStatus(integer(data, "prepare"));
    if (getMatchStatus() != QualifyingPollingVo::Ready) return;
    qualifyingInfo = make<QualifyingInfoVo>();
    read(*qualifyingInfo, data, kRank);
    isForScripts(data);
  }
};
