#pragma once
#include "Model/Matches/Show/MatchModel.h"
#include "Model/Matches/Smackdown/SmackdownRecords.h"

// A cheer. The scripts never play it.
class SmackdownMatchModel : public MatchModel {
 public:
  SmackdownStateVo state;  // only what every answer tells
  std::vector<std::string> matchTeamListArr;

  bool match(int cheer, Call<> done) { return post(1296, {{"type", cheer}}, &SmackdownMatchModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data);
};
