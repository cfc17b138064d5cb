/*
 * Completes what MatchModel reads of a match with the names, details and line-ups that these
 * answers give for the sides.
 */
#include "Model/Show/MatchViewModel.h"

#include "engine/base/json.h"

namespace {

// "side" is "atk" or "def".
void readSide(MatchSide& team, const Json::Value& data, const std::string& side) {
  const Json::Value& log = member(data, "matchLog");
  team.name = text(data, side + "NickName");
  team.subName = text(log, side + "Name");
  if (team.name.empty()) std::swap(team.name, team.subName);
  team.leagueRank = integer(data, side + "LeagueRank");
  team.privilege = integer(data, side + "Privilege");
  team.formation = integer(data, side + "Formation");
  team.woundPid = number(data, side + "WoundPid");
  team.woundPlayerId = integer(data, side + "WoundPlayerId");
  team.woundName = text(data, side + "WoundPlayerName");
  team.woundType = integer(data, side + "WoundType");
  team.woundNum = integer(data, side + "WoundNum");
}

}  // namespace

// The base has to run first: it also fills the away side from the plain names, such as nickName,
// and would overwrite what readSide puts there. If a line-up is missing, the sides keep the base's
// values.
void MatchViewModel::parseMode(const Json::Value& data) {
  MatchModel::parseMode(data);
  if (isMissing(data, "atkPlayerList") || isMissing(data, "defPlayerList")) {
    fail();
    return;
  }
  readSide(home, data, "atk");
  readSide(away, data, "def");
  readPlayers(home, list(data, "atkPlayerList"));
  readPlayers(away, list(data, "defPlayerList"));
}

void MatchHistoryModel::parseMode(const Json::Value& data) {
  MatchModel::parseMode(data);
  // The base leaves the home side without a name, so it is taken from the log here.
  home.name = text(member(data, "matchLog"), "atkName");
}
