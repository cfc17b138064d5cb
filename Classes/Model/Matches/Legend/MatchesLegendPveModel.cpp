/*
 * Reads the result of a stage in the legends' tower. Progress and totals are read for each kind of
 * play; prize, awards and pay follow only for a sweep or a match that the scripts don't play.
 */
#include "Model/Matches/Legend/MatchesLegendPveModel.h"

#include "Data/Campaigns/MatchesLegendMatch.h"
#include "Model/Readers/Totals.h"
#include "Util/Team/UserData.h"

void MatchesLegendPveModel::onMatchCb(const Json::Value& data) {
  // teamBefore() is evaluated before readProgress() stores the new totals.
  if (isForScripts(data, teamBefore(matchId_)))
    readProgress(data);
  else if (readGains(data) && readPlayback(data))
    takeComputersEleven(MatchesLegendMatch::getInstance()->getMatchPlayerId(matchId_));
}

void MatchesLegendPveModel::onSaodangCb(const Json::Value& data) {
  if (!readGains(data)) return;
  if (isMissing(data, "matchLog"))
    fail("data error!!");
  else
    readHead(member(data, "matchLog"));
}

bool MatchesLegendPveModel::readProgress(const Json::Value& data) {
  constexpr FieldOf<MatchesLegendPveModel> kProgress[] = {FIELDS(MatchesLegendPveModel, NewMatchId, NewMatchStar)};
  if (!require(data, {"teaminfo"})) return false;
  read(*this, data, kProgress);
  // Without "propNum", the number of marks in the team's state is used.
  gains.yinji = totalIn(data, "propNum").value_or(user().teamInfo.getYinji());
  readTotals(member(data, "teaminfo"));
  return true;
}

bool MatchesLegendPveModel::readGains(const Json::Value& data) {
  constexpr FieldOf<MatchesLegendPveModel> kPrize[] = {FIELDS(MatchesLegendPveModel, PropId),
                                                       {"propType", &MatchesLegendPveModel::mProType}};
  // The order matters: if "propList" is missing, the progress has already been read, but the prize
  // and awards keep their former values.
  if (!readProgress(data) || !require(data, {"propList"})) return false;
  read(*this, data, kPrize);
  readAwards(list(data, "propList"));
  readPay(data);
  return true;
}
