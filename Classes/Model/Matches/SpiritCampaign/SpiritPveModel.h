#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A match in a grade of the fight spirit campaign.
class SpiritPveModel : public MatchModel {
 public:
  bool fightSpiritMatch(int diffGrade, Call<> done) {
    return post(2262, {{"diffGrade", diffGrade}}, &SpiritPveModel::onMatchCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data) { isForScripts(data); }
};
