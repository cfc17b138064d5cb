#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A challenge to a player of a champion club, or to a boss of the green training.
class MatchesChampionComeModel : public MatchModel {
 public:
  bool match(int championPlayerId, int activityId, Call<> done) {
    return post(2002, {{"championPlayerId", championPlayerId}, {"activityId", activityId}},
                &MatchesChampionComeModel::onMatchCb, done);
  }
  bool greenMatch(int bossId, int type, Call<> done) {
    return post(2172, {{"bossId", bossId}, {"type", type}}, &MatchesChampionComeModel::onMatchCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data) { isForScripts(data); }
};
