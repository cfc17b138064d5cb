#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A match of the euro campaign. The response also has the next opponents.
class EuroCupPveModel : public MatchModel {
 public:
  FIELD(int, MatchStatus)  // 0: the campaign is over
  FIELD(int, NextParam)    // number of the next match
  FIELD(std::string, NextAtkName)
  FIELD(int, NextAtkIcon)
  FIELD(std::string, NextDefName)
  FIELD(int, NextDefIcon)

  bool match(int number, Call<> done) {
    matchId_ = number;
    return post(1258, {{"param", number}}, &EuroCupPveModel::onViewMatchCb, done);
  }

 private:
  void onViewMatchCb(const Json::Value& data);
  bool readScriptedScore(const Json::Value& data);
};
