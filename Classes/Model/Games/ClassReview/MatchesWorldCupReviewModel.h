#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A classic match of the world cups, played again.
class MatchesWorldCupReviewModel : public MatchModel {
 public:
  bool match(Call<> done) { return post(1842, &MatchesWorldCupReviewModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data) { isForScripts(data); }
};
