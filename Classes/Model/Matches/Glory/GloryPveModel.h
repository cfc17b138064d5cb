#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A stage of the glory road. Only the scripts play it; the screen takes the stamina that is left from the gains.
class GloryPveModel : public MatchModel {
 public:
  bool match(int matchId, Call<> done) { return post(1694, {{"matchId", matchId}}, &GloryPveModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data) {
    gains.tili = integer(data, "tili");
    giveToScripts();
    const Json::Value& played = member(data, "luaMatchvo");
    if (require(played, {"matchlog"})) readHead(member(played, "matchlog"));
  }
};
