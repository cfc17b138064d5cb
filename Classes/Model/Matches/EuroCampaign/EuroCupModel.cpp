/*
 * Turns the responses about a euro campaign into the model's fields and dictionaries. The info
 * handler loads the counters and, for each difficulty, the past matches and rank rewards; if a
 * campaign is running, it hands the same response on to the start handler, which reads the current
 * matches. The reset and sweep handlers first pass the new diamond balance to the team's state and
 * then update the model.
 */
#include "Model/Matches/EuroCampaign/EuroCupModel.h"

#include "Model/Readers/Balances.h"

namespace {

constexpr FieldOf<EuroCupModel> kCampaign[] = {
    FIELDS(EuroCupModel, UserType, MatchStatus, MatchCount, ResetCount, MaxCount, ActivityCount),
    {"resetDiamod", &EuroCupModel::mResetDiamond}};
constexpr FieldOf<EuroCupModel> kReset[] = {FIELDS(EuroCupModel, ResetDiamond, MatchCount, ResetCount)};
constexpr FieldOf<EuroCupPveVo> kPlayed[] = {
    FIELDS(EuroCupPveVo, Param, AtkName, AtkIcon, AtkScore, DefName, DefIcon, DefScore)};
constexpr FieldOf<EuroCupPveVo> kStage[] = {
    FIELDS(EuroCupPveVo, Param, AtkName, AtkIcon, AtkScore, DefName, DefIcon, DefScore, MatchStatus)};

bool hasList(const Json::Value& data, const char* name) { return member(data, name).isArray(); }

}  // namespace

void EuroCupModel::onInfoCb(const Json::Value& data) {
  read(*this, data, kCampaign);
  // The counters above are already stored when a missing list makes the response fail.
  if (!hasList(data, "awardList")) return void(fail());
  int place = 0;
  for (const Json::Value& entry : list(data, "awardList")) {
    const int type = integer(entry, "type");
    // Slogans go by position and the other dictionaries by type: if the first entry has type 3,
    // its slogan gets key 1 and its rewards go under 3.
    sloganDic[++place] = integer(entry, "slogan");
    if (hasList(entry, "backList")) readList(historyDic[type], list(entry, "backList"), kPlayed, &EuroCupPveVo::mParam);
    for (const Json::Value& rank : list(entry, "rankList"))
      if (hasList(rank, "propList")) parseCommonAward(list(rank, "propList"), awardDic[type][integer(rank, "rank")]);
  }
  // While a campaign is running, the response must also carry "matchList", since the start handler
  // fails without it.
  if (getMatchStatus() == 1) onStartCb(data);
}

void EuroCupModel::onTeamCb(const Json::Value& data) {
  setSaodangDiamond(integer(data, "diamond"));
  if (!hasList(data, "list")) return void(fail());
  for (const Json::Value& country : list(data, "list")) winCountryDic.insert(integer(country, "playerId"));
}

void EuroCupModel::onStartCb(const Json::Value& data) {
  if (!hasList(data, "matchList")) return void(fail());
  readList(matchDic, list(data, "matchList"), kStage, &EuroCupPveVo::mParam);
}

void EuroCupModel::onResetCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  read(*this, data, kReset);
}

void EuroCupModel::onSaodangCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  setMatchCount(integer(data, "matchCount"));
  parseCommonAward(list(data, "awardList"), saodangAwards);
}
