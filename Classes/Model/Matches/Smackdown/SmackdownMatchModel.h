#pragma once
#include "Model/Matches/Show/MatchModel.h"
#include "Model/Matches/Smackdown/SmackdownRecords.h"

// A cheer, which is shown as a match. The scripts never play it.
class SmackdownMatchModel : public MatchModel {
 public:
  SmackdownStateVo state;  // only the fields in kEveryAnswer are set
  std::vector<std::string> matchTeamListArr;

  bool match(int cheer, Call<> done) { return post(1296, {{"type", cheer}}, &SmackdownMatchModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data);
};
