/*
 * Fills the model's records and dictionaries from the server's JSON answers about the country
 * forecasts. The requests in the header name these callbacks, which map JSON keys to fields
 * through local tables or pass the answer to a helper. Awards need an extra step, because their
 * goods sit in a nested list.
 */
#include "Model/Festivals/AsianCup/AsianCupForecastModel.h"

#include "Model/Readers/Balances.h"

namespace {

void readForecastAwards(const Json::Value& entries, Dictionary<AsianCupAwardVo>& awards) {
  constexpr FieldOf<AsianCupAwardVo> kAward[] = {FIELDS(AsianCupAwardVo, Id, Type, Num, NeedNum, Desc, AwardStatus)};
  for (const Json::Value& entry : entries) {
    const auto award = make<AsianCupAwardVo>();
    read(*award, entry, kAward);
    BaseModel::parseCommonAward(list(entry, "propList"), award->propDic);
    // Files the award under its own id, the value that lingquAward sends, and not under its place
    // in the answer.
    awards.set(award->getId(), award);
  }
}

}  // namespace

void AsianCupForecastModel::onMainInfoCb(const Json::Value& data) {
  constexpr FieldOf<AsianCupForecastVo> kInfo[] = {
      FIELDS(AsianCupForecastVo, RemainTime, ActivityStatus, Diamond, AsianCupStatus)};
  constexpr FieldOf<MainCountryInfoVo> kTask[] = {
      {"icon", &MainCountryInfoVo::mCountryIcon},
      FIELDS(MainCountryInfoVo, Id, Type, MinType, CountryId, AwardId, Name)};
  // A new record for each answer keeps the tasks of an earlier one out of taskDic.
  mainInfo = make<AsianCupForecastVo>();
  read(*mainInfo, data, kInfo);
  readList(mainInfo->taskDic, list(data, "countryList"), kTask);
}

void AsianCupForecastModel::onSelectCountryInfoCb(const Json::Value& data) {
  constexpr FieldOf<ForecastCountryInfoVo> kCountry[] = {FIELDS(ForecastCountryInfoVo, Type, Id, Icon, Name)};
  readList(countryDic, list(data, "countryList"), kCountry);
}

void AsianCupForecastModel::onVoteCountryCb(const Json::Value& data) {
  // Takes over only the diamond balance. The CountryId in taskDic is left as it was, so
  // getMainInfo has to run again to read the new choice.
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void AsianCupForecastModel::onGetAwardInfoCb(const Json::Value& data) {
  readForecastAwards(list(data, "awardList"), awardListDic);
  readForecastAwards(list(data, "countList"), countListDic);
}

void AsianCupForecastModel::onForecastRankCb(const Json::Value& data) {
  constexpr FieldOf<GodForecastVo> kPlace[] = {FIELDS(GodForecastVo, Rank, TeamName, Count)};
  readList(rankDic, list(data, "rankList"), kPlace);
}
