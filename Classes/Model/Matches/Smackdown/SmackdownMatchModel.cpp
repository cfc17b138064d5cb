/*
 * Reads the response to a cheer: the diamonds, the event's state, the points, both elevens, the
 * awards and the playback.
 */
#include "Model/Matches/Smackdown/SmackdownMatchModel.h"

#include "Model/Readers/Balances.h"

void SmackdownMatchModel::onMatchCb(const Json::Value& data) {
  if (!require(data, {"atkPlayer", "defPlayer", "matchLog", "statistics"})) return;
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  read(state, data, smackdownFields::kEveryAnswer);
  gains.points = integer(data, "addScore");
  for (const Json::Value& line : list(data, "teamList")) matchTeamListArr.push_back(text(line));
  readEleven(home, member(data, "atkPlayer"), {.withState = true});
  readEleven(away, member(data, "defPlayer"), {.withState = true});
  // Checked apart from the first four: without it the callback stops here, but the state and both
  // elevens are already stored.
  if (!require(data, {"propList"})) return;
  readAwards(member(data, "propList"));
  if (!readPlayback(data)) fail();  // replaces the different messages of readPlayback() by the usual one
}
