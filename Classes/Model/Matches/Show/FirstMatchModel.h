/*
 * Loads a match whose response lists the players of both teams, then reads its log and statistics
 * for the native scenes.
 */
#pragma once
#include "Model/Matches/Show/MatchModel.h"

// The match that each new team watches first.
class FirstMatchModel : public MatchModel {
 public:
  bool viewMatch(Call<> done) { return post(1108, &FirstMatchModel::onViewMatchCb, done); }

 private:
  void onViewMatchCb(const Json::Value& data) {
    // Checked before anything is stored, so that a missing list leaves both teams as they were.
    if (!require(data, {"atkPlayerList", "defPlayerList", "matchLog"})) return;
    home.formation = integer(data, "atkFormation");
    away.formation = integer(data, "defFormation");
    readPlayers(home, list(data, "atkPlayerList"));
    readPlayers(away, list(data, "defPlayerList"));
    readPlayback(data);
  }
};
