/*
 * Reads the responses of the older club challenge: leagues, stages and recruits for one model, and
 * the result of a match or sweep for the other. Both models get their stages through
 * readHaomenStages. After a match, the gains are read first, then the stages, then the playback,
 * and the first part that is missing ends the reading with a failure.
 */
#include "Model/Matches/Haomen/MatchesHaomenModel.h"

#include "Model/Readers/Lists.h"

namespace {

constexpr FieldOf<HaomenLeagueMatchVo> kHaomenLeague[] = {FIELDS(HaomenLeagueMatchVo, LeagueId, PlayerId)};
constexpr FieldOf<HaomenPveMatchVo> kHaomenStage[] = {FIELDS(HaomenPveMatchVo, MatchId, Star, MatchStatus, Diamond)};
constexpr FieldOf<HaomenZhaomuVo> kHaomenRecruit[] = {FIELDS(HaomenZhaomuVo, PlayerId, Status)};

// Looks for the list before clearing, so a response without it leaves the old stages in place. The
// clearing removes stages of a league chosen before.
bool readHaomenStages(Dictionary<HaomenPveMatchVo>& states, const Json::Value& data) {
  if (!hasList(data, "pveMatchList")) return false;
  states.clear();
  readList(states, list(data, "pveMatchList"), kHaomenStage, &HaomenPveMatchVo::mMatchId);
  return true;
}

}  // namespace

void MatchesHaomenModel::onHaomenInfo(const Json::Value& data) {
  constexpr FieldOf<MatchesHaomenModel> kState[] = {FIELDS(MatchesHaomenModel, LeagueMatchStatus, NewLeagueId)};
  read(*this, data, kState);
  if (!hasList(data, "leagueMatchList")) return void(fail());
  readList(leagues, list(data, "leagueMatchList"), kHaomenLeague, &HaomenLeagueMatchVo::mLeagueId);
  onHaomenXuanze(data);
}

void MatchesHaomenModel::onHaomenZhaomu(const Json::Value& data) {
  if (!hasList(data, "playerList")) return void(fail());
  readList(recruits, list(data, "playerList"), kHaomenRecruit);
}

void MatchesHaomenModel::onHaomenXuanze(const Json::Value& data) {
  setPlayerProp(integer(data, "playerProp"));
  if (!readHaomenStages(states, data)) fail();
}

// The caller names the diamonds' key because it differs: "newDiamond" after a match, "diamond"
// after a sweep. Without that value, diamonds stays as it was instead of becoming 0.
bool MatchesHaomenPveModel::readGains(const Json::Value& data, const char* diamondsName) {
  if (!member(data, "teaminfo").isObject()) return fail();
  if (!member(data, diamondsName).isNull()) diamonds = integer(data, diamondsName);
  setPlayerProp(integer(data, "playerProp"));
  readPay(data);
  return true;
}

void MatchesHaomenPveModel::onMatchCb(const Json::Value& data) {
  if (!readGains(data, "newDiamond")) return;
  if (!readHaomenStages(states, data)) return void(fail());
  if (isMissing(data, "matchLog")) return void(fail(""));
  // matchId_ was stored by match() when the request was sent.
  if (readPlayback(data)) takeComputersEleven(matchId_);  // the opponent's lineup has the same id as the match
}

void MatchesHaomenPveModel::onSaodangCb(const Json::Value& data) {
  if (!readGains(data, "diamond")) return;
  if (!member(data, "matchLog").isObject()) return void(fail("data error!!"));
  readHead(member(data, "matchLog"));
}
