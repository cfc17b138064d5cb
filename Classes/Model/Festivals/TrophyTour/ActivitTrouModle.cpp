/*
 * Parses the answers for the trophy tour into activeTrouVo and awardDic. The tables pair JSON keys
 * with fields, and parseMainInfo walks the countries, then their prizes, then the goods of each
 * prize. The answer to a draw goes through parseMainInfo as well, so it updates the state of the
 * tour before its goods are collected.
 */
#include "Model/Festivals/TrophyTour/ActivitTrouModle.h"

namespace {

constexpr FieldOf<ActiveTrouVo> kTour[] = {
    FIELDS(ActiveTrouVo, PropNum, SumCount, UserCount, NeedCount, ResetCount, PropId),
    {"remainTime", &ActiveTrouVo::mRemainingTime},
    {"rePropNum", &ActiveTrouVo::mPropNum2},
    {"reducePropNum", &ActiveTrouVo::mPropNum3}};
constexpr FieldOf<CountryInfoVo> kTourCountry[] = {FIELDS(CountryInfoVo, CountryId, AwardStatus)};
constexpr FieldOf<CountryInfoAwardVo> kTourPrize[] = {FIELDS(CountryInfoAwardVo, Id, Count)};
constexpr FieldOf<GoodsVo> kTourGoods[] = {
    {"type", &GoodsVo::mGoodsType}, {"id", &GoodsVo::mGoodsId}, {"num", &GoodsVo::mGoodsNum}};

}  // namespace

void ActivitTrouModle::parseMainInfo(const Json::Value& data) {
  read(activeTrouVo, data, kTour);
  // Countries and prizes are keyed by their place in the answer, from 0, not by CountryId or Id.
  int country = 0;
  for (const Json::Value& entry : list(data, "countryAwardList")) {
    const auto record = make<CountryInfoVo>();
    read(*record, entry, kTourCountry);
    int place = 0;
    for (const Json::Value& award : list(entry, "awardList")) {
      const auto prize = make<CountryInfoAwardVo>();
      read(*prize, award, kTourPrize);
      read(prize->awardVo, member(award, "awardVo"), kTourGoods);
      record->awardDic.set(place++, prize);
    }
    activeTrouVo.countryDic.set(country++, record);
  }
}

void ActivitTrouModle::onGetAwardCb(const Json::Value& data) {
  parseMainInfo(data);
  Json::Value won(Json::arrayValue);
  // An entry counts only if its awardVo is an object: of three entries with one lacking it, two
  // reach parseCommonAward.
  for (const Json::Value& entry : list(data, "awardList"))
    if (member(entry, "awardVo").isObject()) won.append(member(entry, "awardVo"));
  parseCommonAward(won, awardDic);
}
