#pragma once
#include "Model/Matches/Show/MatchModel.h"

// The match or the sweep of a stage in the legends' tower.
class MatchesLegendPveModel : public MatchModel {
 public:
  FIELD(int, NewMatchId)  // the present stage after the match
  FIELD(int, NewMatchStar)
  FIELD(int, PropId)  // id of the prize, which is only read if the scripts don't play the match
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
