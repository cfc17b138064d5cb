#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A match of the qualifying, which the club plays for its country.
class NationPvpModel : public MatchModel {
 public:
  bool match(Call<> done) { return post(1894, &NationPvpModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data) { isForScripts(data); }
};
