#pragma once
#include "Model/Squads/Lineup/SavedLineupModel.h"

// The lineup that plays the cross-server championship.
class CrossServerMatchModel : public SavedLineupModel {
 public:
  bool getKuafuLineup(Call<> done) { return post(1338, &CrossServerMatchModel::onGetKuafuLineup, done); }
  // Saves the club's present lineup as the one for the championship. The response contains it.
  bool saveKufafuLineUp(Call<> done) { return post(1339, &CrossServerMatchModel::onGetKuafuLineup, done); }

 private:
  void onGetKuafuLineup(const Json::Value& data) {
    readSavedLineup(data, {.more = cardFields::kCondition, .noNumber = 0});
  }
};
