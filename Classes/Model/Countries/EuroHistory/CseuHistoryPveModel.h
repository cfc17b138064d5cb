#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A historic match against a lineup of the computer.
class CseuHistoryPveModel : public MatchModel {
 public:
  FIELD(int, NextCategoryId)  // below 1: the category is not finished yet
  FIELD(int, SumCount)        // points won in the category
  FIELD(int, NextMatchId)
  FIELD(int, MatchStatus)
  FIELD(int, Score)
  FIELD(int, Integral)
  FIELD(int, Privilege)
  FIELD(int, LeagueRank)
  FIELD(std::string, NickName)

  bool match(int matchId, int robotId, Call<> done) {
    robotId_ = robotId;
    return post(1373, {{"matchId", matchId}}, &CseuHistoryPveModel::onMatchCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data) {
    constexpr FieldOf<CseuHistoryPveModel> kHistoryMatch[] = {
        FIELDS(CseuHistoryPveModel, NextCategoryId, SumCount, NextMatchId, Score, Integral, Privilege, LeagueRank,
               NickName),
        {"status", &CseuHistoryPveModel::mMatchStatus}};
    read(*this, data, kHistoryMatch);
    gains.props = integer(data, "count");
    if (readPlayback(data)) takeComputersEleven(robotId_);
  }

  int robotId_ = 0;
};
