/*
 * Reads the answer to a challenge in a stadium: a match shown by scripts needs only the diamond
 * balance, any other also fills the gains, the opponent and the playback.
 */
#include "Model/Clans/Contention/SocietyStadiumMatchModel.h"

#include "Model/Readers/Balances.h"

void SocietyStadiumMatchModel::onMatchCb(const Json::Value& data) {
  const bool isScripted = isForScripts(data);
  // Stops before anything below is stored, the balance included.
  if (!isScripted && !require(data, {"oppPlayerList", "matchLog", "statistics"})) return;
  // Further challenges cost diamonds, also when the scripts show the match.
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  if (isScripted) return;
  gains.points = integer(data, "addScore");
  gains.props = integer(data, "addProp");
  away.leagueRank = integer(data, "leagueRank");
  away.nickName = text(data, "nickName");
  away.privilege = integer(data, "privilege");
  readEleven(away, member(data, "oppPlayerList"), {.withState = true});
  readPlayback(data);
}
