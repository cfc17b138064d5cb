#pragma once
#include "Net/BaseModel.h"

// Small questions of the home screen to other features.

class MatchCoverModel : public BaseModel {
 public:
  FIELD(int, LadderStatus)  // 1: open
  bool getMatchStatus(Call<> done) { return post(1026, &MatchCoverModel::onMatchStatusCb, done); }

 private:
  void onMatchStatusCb(const Json::Value& data) { setLadderStatus(integer(data, "ladderStatus")); }
};

class StadiumModel : public BaseModel {
 public:
  // A good answer means that the building may be entered: 3 infirmary, 4 fan shop, 5 advertising.
  bool getBuildingTimeLimited(int kind, Call<> done) { return post(1301, {{"type", kind}}, done); }
};
