/*
 * Keeps the current city, its package and the route of the world tour. Opening the tour and
 * travelling on both end in readRoute, which first stores the city through onSwitchCityCb and then
 * the list of cities. A purchase updates the diamonds and puts the goods bought into propDic,
 * which otherwise has the package.
 */
#include "Model/Countries/WorldTour/WorldCupTourModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"

void WorldCupTourModel::onSwitchCityCb(const Json::Value& data) {
  static constexpr FieldOf<WorldCupTourModel> kCity[] = {{"currCityId", &WorldCupTourModel::mCurCityId},
                                                         {"packageName", &WorldCupTourModel::mPkgName},
                                                         {"price", &WorldCupTourModel::mPkgPrice}};
  read(*this, data, kCity);
  parseCommonAward(member(data, "propList"), propDic);
}

void WorldCupTourModel::readRoute(const Json::Value& data) {
  using City = WorldCupTourCityVo;
  static constexpr FieldOf<City> kCity[] = {
      {"id", &City::mCityId}, {"nextId", &City::mNextCityId}, FIELDS(City, Name, Status)};
  onSwitchCityCb(data);
  // The current city is already stored at this point; without the list only cityDic is left as it
  // was.
  if (!hasList(data, "userCityList")) return void(fail());
  readList(cityDic, member(data, "userCityList"), kCity, &City::mCityId);
}

void WorldCupTourModel::onGetTourInfoCb(const Json::Value& data) {
  setFirstEnterStatus(integer(data, "firstEnterStatus"));
  readRoute(data);
}

void WorldCupTourModel::onStartTourCb(const Json::Value& data) {
  setCurCityOldStatus(integer(data, "nextStatus"));
  readRoute(data);
}

void WorldCupTourModel::onBuyPackageCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  parseCommonAward(member(data, "propList"), propDic);
}
