#pragma once
#include "Model/Matches/Show/MatchModel.h"
#include "Model/Readers/Totals.h"
#include "Util/Team/UserData.h"

// A stage of the glory road. Only the scripts play it. The remaining stamina is in the gains, and the screen stores it.
class GloryPveModel : public MatchModel {
 public:
  bool match(int matchId, Call<> done) { return post(1694, {{"matchId", matchId}}, &GloryPveModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data) {
    gains.tili = totalIn(data, "tili").value_or(user().teamInfo.getTili());
    giveToScripts();
    const Json::Value& played = member(data, "luaMatchvo");
    if (require(played, {"matchlog"})) readHead(member(played, "matchlog"));
  }
};
