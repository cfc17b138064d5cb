#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A match of the ladder, against the opponent that startMatch() of MatchedLadderModel has found.
class LadderPvpModel : public MatchModel {
 public:
  FIELD(int, Score)  // the club's ladder score after the match
  FIELD(int, Integral)

  bool match(Call<> done) { return post(1643, &LadderPvpModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data) {
    if (isForScripts(data)) return;
    setScore(integer(data, "score"));
    setIntegral(integer(data, "integral"));
    gains.points = integer(data, "addScore");
    gains.props = integer(data, "addProp");
    away.nickName = text(data, "defNickName");
    away.privilege = integer(data, "privilege");
    away.leagueRank = integer(data, "leagueRank");
    if (!readOpponent(data, "defPlayerList") || !readPlayback(data)) return;
    home.score = integer(data, "atkScore");  // both scores are beside the match log, not in it
    away.score = integer(data, "defScore");
  }
};
