/*
 * Turns the response to a match into a new TacticalResult, so nothing of an earlier match stays in
 * it.
 */
#include "Model/Matches/Tactical/TacticalPveModel.h"

#include "Model/Matches/Tactical/TacticalReader.h"
#include "Model/Squads/TacticalLineup/TacticalPlayers.h"

bool TacticalPveModel::baseParser(const Json::Value& answer) {
  // With this code the result gets just the stronghold and keeps its defaults elsewhere; the base
  // parser still handles the answer afterwards.
  if (integer(answer, "code") == kOtherHolder)
    readStronghold(member(answer, "data"), *(tacticalResult = TacticalResult{})->stronghold);
  return MatchModel::baseParser(answer);
}

void TacticalPveModel::onMatchCb(const Json::Value& data) {
  TacticalResult& result = *(tacticalResult = TacticalResult{});
  readTacticalPlayers(list(data, "cardList"), result.cards);
  readTacticalPlayers(list(data, "injuryList"), result.injured);
  readWounds(list(data, "robotList"), result.robots);
  result.curMorale = integer(data, "curMorale");
  result.robotMorale = integer(data, "robotMorale");
  result.curMove = integer(data, "curMove");
  readStronghold(data, *result.stronghold);
  isForScripts(data);
}
