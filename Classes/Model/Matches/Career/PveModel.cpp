/*
 * Reads the stage results of a country and the answers to a stage match or sweep. Match and sweep
 * both go through readGains first, and stop there if a required part is missing; a match then
 * needs its playback before the computer's eleven is taken.
 */
#include "Model/Matches/Career/PveModel.h"

void PveModel::onMatchInfoCb(const Json::Value& data) {
  using Result = PveMatchResultVo;
  constexpr FieldOf<Result> kResult[] = {FIELDS(Result, MatchId),
                                         {"matchCategory", &Result::mCategory},
                                         {"matchStar", &Result::mStar},
                                         {"matchCount", &Result::mCount}};
  setMark(integer(data, "mark"));
  // The results of the country asked for before are dropped.
  matchResultDic.clear();
  readList(matchResultDic, list(data, "teamPveMatchList"), kResult, &Result::mMatchId);
}

void PveModel::onMatchCb(const Json::Value& data) {
  // The opponent's lineup has the same id as the match.
  if (readGains(data) && readPlayback(data)) takeComputersEleven(matchId_);
}

void PveModel::onSaodangCb(const Json::Value& data) {
  if (readGains(data)) readSweptScore(data);
}

bool PveModel::readGains(const Json::Value& data) {
  constexpr FieldOf<GoodsExVo> kDrop[] = {{"id", &GoodsExVo::mGoodsId},
                                          {"num", &GoodsExVo::mGoodsNum},
                                          {"type", &GoodsExVo::mGoodsType},
                                          FIELDS(GoodsExVo, Level)};
  if (!require(data, {"teaminfo", "dropOutList", "cardList"})) return false;
  Dictionary<GoodsExVo> drops;
  readList<GoodsExVo>(drops, list(data, "dropOutList"), kDrop, &GoodsExVo::mGoodsId);
  // The dictionary is local, so these references are what keeps the goods after the method
  // returns.
  for (auto [id, goods] : drops) gains.drops.push_back(Ref<GoodsExVo>(&goods));
  readCards(list(data, "cardList"));
  readPay(data);
  return true;
}
