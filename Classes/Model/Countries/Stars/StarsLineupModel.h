#pragma once
#include "Model/Squads/Lineup/SavedLineupModel.h"

// The lineup that plays the stars league.
class StarsLineupModel : public SavedLineupModel {
 public:
  bool lineupManage(Call<> done) { return post(1532, &StarsLineupModel::onLineupManageCb, done); }
  // The present lineup plays from now on, and comes back.
  bool lineupSync(Call<> done) { return post(1533, &StarsLineupModel::onLineupManageCb, done); }

 private:
  void onLineupManageCb(const Json::Value& data) { readSavedLineup(data, {.more = cardFields::kCondition}); }
};
