#pragma once
#include "Model/Squads/Lineup/SquadLineupModel.h"

// The squad of a country in the euro cup. The response fills EuroCupData; players lent to the squad go into UserData.
class CseuPrepareModel : public SquadLineupModel {
 public:
  static const LineupRequests kRequests;

  bool lineupInfo(Call<> done) { return load(kRequests, done); }
  bool changeEquip(long long playerId, long long eqId, Call<> done) {
    return post(1403, {{"playerId", playerId}, {"eqId", eqId}}, done);
  }
  bool tiliOneKey(Call<> done) { return post(1404, {}, done); }
  bool changeTactis(int atkTactics, int defTactics, Call<> done) {
    return post(1405, {{"atkTactics", atkTactics}, {"defTactics", defTactics}}, done);
  }
  bool changeCoach(int coachId, int positionId, Call<> done) {
    return post(1406, {{"coachId", coachId}, {"positionId", positionId}}, done);
  }
};
