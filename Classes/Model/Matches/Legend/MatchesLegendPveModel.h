#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A stage of the legends' tower, or its sweep.
class MatchesLegendPveModel : public MatchModel {
 public:
  FIELD(int, NewMatchId)  // where the player stands now
  FIELD(int, NewMatchStar)
  FIELD(int, PropId)  // these two: the prize, where the scripts don't play the match
  FIELD(int, ProType)

  bool match(int matchId, Call<> done) {
    matchId_ = matchId;
    return post(1090, {{"matchId", matchId}}, &MatchesLegendPveModel::onMatchCb, done);
  }
  bool saodang(int matchId, Call<> done) {
    return post(1091, {{"matchId", matchId}}, &MatchesLegendPveModel::onSaodangCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data);
  void onSaodangCb(const Json::Value& data);
  bool readProgress(const Json::Value& data);
  bool readGains(const Json::Value& data);
};
