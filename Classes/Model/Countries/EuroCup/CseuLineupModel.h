#pragma once
#include "Model/Squads/Lineup/SavedLineupModel.h"

// The lineup that plays the euro cup.
class CseuLineupModel : public SavedLineupModel {
 public:
  bool lineupManage(Call<> done) { return post(1407, &CseuLineupModel::onLineupManageCb, done); }
  // The present lineup plays from now on, and comes back.
  bool lineupSync(Call<> done) { return post(1408, &CseuLineupModel::onLineupManageCb, done); }

 private:
  void onLineupManageCb(const Json::Value& data) { readSavedLineup(data, {.more = cardFields::kCondition}); }
};
