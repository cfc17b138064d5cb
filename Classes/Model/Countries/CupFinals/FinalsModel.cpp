/*
 * Reads the parts of the finals' responses that the cups share, using the match reader, row table
 * and null rule from the Form given at construction. Required lists are checked with has() before
 * their dictionary is replaced, so a missing one leaves the earlier entries.
 */
#include "Model/Countries/CupFinals/FinalsModel.h"

#include "Model/Leagues/Competition/CompetitionReader.h"
#include "Model/Readers/RankAwards.h"

bool FinalsModel::has(const Json::Value& data, const char* name) const {
  return competition::has(data, name) && !(form_.nullIsMissing && data[name].isNull());
}

void FinalsModel::readMatches(const Json::Value& matches, Dictionary<CseuMatchVo>& into) const {
  into.clear();
  for (const Json::Value& entry : matches) into.set(into.count(), form_.match(entry));
}

void FinalsModel::readStage(const Json::Value& stage, Dictionary<CseuMatchVo>& into) const {
  competition::readPlaces(stage, into, form_.match, static_cast<int>(stage.size()), !form_.nullIsMissing);
}

void FinalsModel::onRecentInfoCb(const Json::Value& data) {
  static constexpr FieldOf<FinalsModel> kDay[] = {
      FIELDS(FinalsModel, MatchDate, TimeWeek, TopStatus, LastStatus, MatchLevel),
      FIELDS(FinalsModel, GroupGroup, ElGroup, MatchDay)};
  read(*this, data, kDay);
  if (!has(data, "matchList")) return void(fail());
  readMatches(list(data, "matchList"), matchDic);
}

bool FinalsModel::readTable(const Json::Value& data) {
  if (!has(data, "rankList")) return fail();
  rankDic.clear();
  readList(rankDic, list(data, "rankList"), form_.row, &CseuMatchRankVo::mRank);
  // Checked after the rows are stored, so a failure here still leaves the new table in rankDic.
  return has(data, "finalMatchList") || fail();
}

bool FinalsModel::readLastStages(const Json::Value& data) {
  if (!has(data, "semiMatch")) return fail();
  readStage(member(data, "semiMatch"), semiMatchDic);
  finalMatchDic.clear();
  // A response without finalvo is no failure: finalMatchDic just stays empty.
  if (has(data, "finalvo")) finalMatchDic.set(1, form_.match(member(data, "finalvo")));
  return true;
}

void FinalsModel::onAwardCb(const Json::Value& data) {
  readRankAwards(list(data, "awardList"), awardDic, {.firstId = 1});
}
