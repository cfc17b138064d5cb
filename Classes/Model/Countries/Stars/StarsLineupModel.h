#pragma once
#include "Model/Squads/Lineup/SavedLineupModel.h"

// Requests for the lineup with which the club plays the stars league.
class StarsLineupModel : public SavedLineupModel {
 public:
  bool lineupManage(Call<> done) { return post(1532, &StarsLineupModel::onLineupManageCb, done); }
  // Makes the club's current lineup the one for the league, and loads it.
  bool lineupSync(Call<> done) { return post(1533, &StarsLineupModel::onLineupManageCb, done); }

 private:
  void onLineupManageCb(const Json::Value& data) { readSavedLineup(data, {.more = cardFields::kCondition}); }
};
