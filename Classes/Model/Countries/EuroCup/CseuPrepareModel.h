#pragma once
#include "Net/BaseModel.h"

// The preparation of a country's euro cup team.
class CseuPrepareModel : public BaseModel {
 public:
  // Gives EuroCupData the team's leader, tactics, formation and coaches.
  bool lineupInfo(Call<> done) { return post(1397, &CseuPrepareModel::onLineupInfoCb, done); }
  bool changeCoach(int coachId, int positionId, Call<> done) {
    return post(1406, {{"coachId", coachId}, {"positionId", positionId}}, done);
  }

 private:
  void onLineupInfoCb(const Json::Value& data);
};
