#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A friendly match against any other club.
class FriendMatchModel : public MatchModel {
 public:
  bool friendMatch(const std::string& friendUid, Call<> done) {
    return post(1121, {{"friendUid", friendUid}}, &FriendMatchModel::onFriendMatchCb, done);
  }

 private:
  void onFriendMatchCb(const Json::Value& data) {
    if (isForScripts(data)) return;
    gains.jingli = integer(data, "jingli");
    gains.points = integer(data, "addScore");
    away.privilege = integer(data, "privilege");
    away.leagueRank = integer(data, "leagueRank");
    away.nickName = text(data, "nickName");
    if (readOpponent(data, "oppPlayerList", {.inOrder = true})) readPlayback(data);
  }
};
