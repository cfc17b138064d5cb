#pragma once
#include "Model/Matches/Show/MatchModel.h"
#include "Model/Readers/Totals.h"

// A match for a cell of a map, against the club that holds it.
class BusinessMatchModel : public MatchModel {
 public:
  bool match(int area, int cell, Call<> done) {
    return post(1244, {{"type", area}, {"gridId", cell}}, &BusinessMatchModel::onMatchCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data) {
    gains.isWon = integer(data, "matchStatus") == 1;
    gains.jingli = totalIn(data, "jingli").value_or(user().teamInfo.getJingli());
    if (isForScripts(data)) return;
    away.privilege = integer(data, "privilege");
    away.leagueRank = integer(data, "leagueRank");
    away.nickName = text(data, "nickName");
    if (!readOpponent(data, "oppPlayerList") || !require(data, {"awardList"})) return;
    readAwards(list(data, "awardList"));
    readPlayback(data);
    away.uid.clear();  // without the id the club's name has no champion's colour
  }
};
