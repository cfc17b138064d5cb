/*
 * Reads the match of a section, either just its stars when the scripts play it or the opponent,
 * awards and playback.
 */
#include "Model/Matches/Story/LegendStoryPveModel.h"

void LegendStoryPveModel::onMatchCb(const Json::Value& data) {
  setAwardStatus(integer(data, "awardStatus"));
  // AwardStatus is set before this branch because both ways need it.
  if (isForScripts(data)) {
    if (require(data, {"matchLog"})) gains.stars = integer(member(data, "matchLog"), "star");
    return;
  }
  away.privilege = integer(data, "Privilege");
  away.nickName = text(data, "nickName");
  away.leagueRank = integer(data, "leagueRank");
  readAwards(member(data, "awardList"));
  if (readOpponent(data, "oppPlayerList")) readPlayback(data);
}
