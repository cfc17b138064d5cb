#pragma once
#include "Model/Matches/Show/MatchModel.h"

// The club's match of the day in the preliminary of the top match.
class WorldCupTopPvpModel : public MatchModel {
 public:
  bool match(Call<> done) { return post(1870, &WorldCupTopPvpModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data) { isForScripts(data); }
};
