/*
 * Sends the uid of the opponent and turns the response into the gains, the away side and the
 * playback of the match.
 */
#pragma once
#include "Model/Matches/Show/MatchModel.h"
#include "Model/Readers/Totals.h"
#include "Util/Team/UserData.h"

// A friendly match against any other club.
class FriendMatchModel : public MatchModel {
 public:
  bool friendMatch(const std::string& friendUid, Call<> done) {
    return post(1121, {{"friendUid", friendUid}}, &FriendMatchModel::onFriendMatchCb, done);
  }

 private:
  void onFriendMatchCb(const Json::Value& data) {
    if (isForScripts(data)) return;
    // If the response has no stamina total, the team's present value is used.
    gains.jingli = totalIn(data, "jingli").value_or(user().teamInfo.getJingli());
    gains.points = integer(data, "addScore");
    away.privilege = integer(data, "privilege");
    away.leagueRank = integer(data, "leagueRank");
    away.nickName = text(data, "nickName");
    // The playback is read after the opponent's players, and skipped if those can't be read.
    if (readOpponent(data, "oppPlayerList", {.inOrder = true})) readPlayback(data);
  }
};
