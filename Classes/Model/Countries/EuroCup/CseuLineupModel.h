#pragma once
#include "Model/Squads/Lineup/SavedLineupModel.h"

// Requests for the lineup with which the club plays the euro cup.
class CseuLineupModel : public SavedLineupModel {
 public:
  bool lineupManage(Call<> done) { return post(1407, &CseuLineupModel::onLineupManageCb, done); }
  // Makes the club's current lineup the one for the cup, and loads it.
  bool lineupSync(Call<> done) { return post(1408, &CseuLineupModel::onLineupManageCb, done); }

 private:
  void onLineupManageCb(const Json::Value& data) { readSavedLineup(data, {.more = cardFields::kCondition}); }
};
