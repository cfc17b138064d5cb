/*
 * Reads the glory road's map, its rewards by line, the details of a stage and the goods from
 * claims and sweeps. The info response loads the whole state, and selecting a line reloads the
 * stages through the same reader. Goods pass through a helper that sets each record's id to its
 * key in the dictionary, and the sweep's handler uses those keys to find the contents of packages.
 */
#include "Model/Matches/Glory/GloryNewModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"

namespace {

void readAwardEntries(const Json::Value& owner, const char* name, Dictionary<GoodsExVo>& goods) {
  BaseModel::parseCommonAward(member(owner, name), goods);
  for (auto [place, one] : goods) one.setId(place);
}

Ref<GloryNewAwardVo> readLineRewards(const Json::Value& line) {
  constexpr FieldOf<GloryNewAwardDetailVo> kDetail[] = {FIELDS(GloryNewAwardDetailVo, BossCategory, Status, Num)};
  const auto rewards = make<GloryNewAwardVo>();
  rewards->setMatchType(integer(line, "matchType"));
  for (const Json::Value& entry : list(line, "awardList")) {
    GloryNewAwardDetailVo& detail = rewards->detailDic.need(rewards->detailDic.count());
    read(detail, entry, kDetail);
    readAwardEntries(entry, "propList", detail.propDic);
  }
  return rewards;
}

}  // namespace

void GloryNewModel::readStages(const Json::Value& data) {
  constexpr FieldOf<GloryNewMatchVo> kStage[] = {FIELDS(GloryNewMatchVo, Id, StoryId, MatchId, Name, Type, Status,
                                                        MatchType, MatchStar, NextMatchId, PreviousMatchId1,
                                                        PreviousMatchId2, WholeStatus)};
  matchDic.clear();
  readList(matchDic, list(data, "matchList"), kStage, &GloryNewMatchVo::mMatchId);
}

void GloryNewModel::onGloryNewInfoCb(const Json::Value& data) {
  constexpr FieldOf<GloryNewModel> kRoad[] = {
      FIELDS(GloryNewModel, StoryId, EliteStatus, MatchStatus, StartTime, EndTime, Name)};
  // Both objects use the keys "bigBoss" and "smallBoss", so each line needs its own table to reach
  // its own pair of members.
  constexpr FieldOf<GloryNewModel> kNormal[] = {{"bigBoss", &GloryNewModel::mMatchBigBoss},
                                                {"smallBoss", &GloryNewModel::mMatchSmallBoss}};
  constexpr FieldOf<GloryNewModel> kElite[] = {{"bigBoss", &GloryNewModel::mEliteBigBoss},
                                               {"smallBoss", &GloryNewModel::mEliteSmallBoss}};
  // Checked before anything is stored, so a response without the rewards leaves the model as it
  // was.
  if (!hasList(data, "awardList")) return void(fail());
  read(*this, data, kRoad);
  read(*this, member(data, "matchOpen"), kNormal);
  read(*this, member(data, "eliteOpen"), kElite);
  readStages(data);
  chapterAwardDic.clear();
  for (const Json::Value& line : list(data, "awardList")) {
    const Ref<GloryNewAwardVo> rewards = readLineRewards(line);
    // Keyed by the line's own type, not by its place in the list, so the order of the lines in the
    // response does not matter.
    chapterAwardDic.set(rewards->getMatchType(), rewards);
  }
}

void GloryNewModel::onGloryNewMatchInfoCb(const Json::Value& data) {
  constexpr FieldOf<GloryNewMatchInfoVo> kInfo[] = {
      FIELDS(GloryNewMatchInfoVo, Id, MatchId, StoryId, MatchType, Type, IsEnd, GloryName1, GloryName2, Name, Desc)};
  constexpr FieldOf<GloryNewMatchConditionVo> kCondition[] = {FIELDS(GloryNewMatchConditionVo, Desc, Status)};
  read(*matchInfoVo, data, kInfo);
  // The same record is refilled for every stage, so the conditions of the stage viewed before have
  // to go first.
  matchInfoVo->conditionDic.clear();
  readList(matchInfoVo->conditionDic, list(data, "conditions"), kCondition);
  readAwardEntries(data, "awardList", matchInfoVo->awardDic);
}

void GloryNewModel::onGloryNewGetRewardCb(const Json::Value& data) {
  if (!hasList(data, "awardList")) return void(fail());
  readAwardEntries(data, "awardList", rewardDic);
}

void GloryNewModel::onSelectMatchTypeCb(const Json::Value& data) {
  // readStages clears the map before it reads, so without this check a response lacking the list
  // would lose the current stages.
  if (!hasList(data, "matchList")) return void(fail());
  readStages(data);
}

void GloryNewModel::onGloryNewSaodangCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Tili)});
  saodangDic.clear();
  for (const Json::Value& entry : list(data, "awardList")) {
    GloryNewSaodangVo& result = saodangDic.need(saodangDic.count());
    result.setId(integer(entry, "num"));
    // The keys of these goods serve below as indexes into the same JSON list: goods under key 2
    // get the contents of its third entry.
    readAwardEntries(entry, "awardList", result.awardDic);
    // Only in this response, the list of a package's contents is also called "awardList".
    for (auto [place, one] : result.awardDic)
      parseCommonAward(member(member(entry, "awardList")[static_cast<int>(place)], "awardList"), one.propList);
  }
}
