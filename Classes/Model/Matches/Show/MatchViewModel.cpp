/*
 * Turns the response for a match with two lineups into the home and away sides, the gains and the
 * playback. Requests with a match id go through view(), and the others post straight to the same
 * callback. Data that isForScripts() takes over is not read here.
 */
#include "Model/Matches/Show/MatchViewModel.h"

bool MatchViewModel::view(int command, int matchId, const Call<>& done, RequestMode show) {
  // Kept for the callback, which adds the id to what isForScripts() gets.
  matchId_ = matchId;
  return post(command, {{"matchId", matchId}}, &MatchViewModel::onViewMatchCb, done, show);
}

void MatchViewModel::onViewMatchCb(const Json::Value& data) {
  Json::Value more;
  more["matchId"] = matchId_;
  if (isForScripts(data, more) || !require(data, {"atkPlayerList", "defPlayerList", "matchLog"})) return;
  gains.points = integer(data, "addScore");
  gains.props = integer(data, "addProp");
  readSide(home, data, "atk");
  readSide(away, data, "def");
  readPlayback(data);
}

// The prefix completes the keys: "atk" gives "atkNickName" and "atkPlayerList".
void MatchViewModel::readSide(MatchSide& team, const Json::Value& data, const std::string& side) {
  team.nickName = text(data, side + "NickName");
  team.leagueRank = integer(data, side + "LeagueRank");
  team.privilege = integer(data, side + "Privilege");
  team.formation = integer(data, side + "Formation");
  team.woundPid = number(data, side + "WoundPid");
  team.woundPlayerId = integer(data, side + "WoundPlayerId");
  team.woundName = text(data, side + "WoundPlayerName");
  team.woundType = integer(data, side + "WoundType");
  team.woundNum = integer(data, side + "WoundNum");
  readPlayers(team, list(data, side + "PlayerList"));
}
