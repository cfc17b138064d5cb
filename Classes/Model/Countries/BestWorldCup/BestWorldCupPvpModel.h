#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A match of the cup's group phase.
class BestWorldCupPvpModel : public MatchModel {
 public:
  bool match(Call<> done) { return post(2071, &BestWorldCupPvpModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data) { isForScripts(data); }
};
