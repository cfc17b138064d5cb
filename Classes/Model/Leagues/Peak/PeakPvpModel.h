/*
 * Requests a match of the peak arena and reads its gains, the opponent and the playback.
 */
#pragma once
#include "Model/Matches/Show/MatchModel.h"

class PeakPvpModel : public MatchModel {
 public:
  bool match(Call<> done) { return post(1359, &PeakPvpModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data) {
    /* A response that isForScripts() claims is not read any further. */
    if (isForScripts(data)) return;
    gains.points = integer(data, "integral");
    gains.props = integer(data, "score");
    away.privilege = integer(data, "privilege");
    away.nickName = text(data, "nickName");
    away.leagueRank = integer(data, "leagueRank");
    if (readOpponent(data, "oppPlayerList")) readPlayback(data);
  }
};
