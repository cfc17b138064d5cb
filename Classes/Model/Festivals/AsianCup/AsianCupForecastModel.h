#pragma once
#include <optional>

#include "Net/BaseModel.h"

// A question of the forecast, with the country that the club has chosen.
struct MainCountryInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // group of the question, 1 to 3
  FIELD(int, MinType)
  FIELD(int, CountryId)  // 0: no country is chosen
  FIELD(int, CountryIcon)
  FIELD(int, AwardId)  // id of the country that was right
  FIELD(std::string, Name)
};

struct ForecastCountryInfoVo : BaseObject {
  FIELD(int, Type)  // section of the country in the list, 1 to 4
  FIELD(int, Id)
  FIELD(int, Icon)
  FIELD(std::string, Name)
};

struct AsianCupForecastVo : BaseObject {
  // Changes: a choice can still be changed, but this costs diamonds
  enum Phase { Open = 1, Changes = 2, Closed = 3, Results = 4 };
  FIELD(int, RemainTime)      // seconds left of the phase
  FIELD(int, ActivityStatus)  // a value of Phase
  FIELD(int, Diamond)         // price of a change
  FIELD(int, AsianCupStatus)  // 1: an award can be claimed
  Dictionary<MainCountryInfoVo> taskDic;
};

struct AsianCupAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Num)  // progress towards NeedNum
  FIELD(int, NeedNum)
  FIELD(std::string, Desc)
  FIELD(int, AwardStatus)  // 0: not reached, 1: can be claimed, 2: claimed
  Dictionary<GoodsExVo> propDic;
};

struct GodForecastVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, TeamName)
  FIELD(int, Count)  // number of right forecasts
};

// Requests for the forecasts for a cup of countries.
class AsianCupForecastModel : public BaseModel {
 public:
  Ref<AsianCupForecastVo> mainInfo;
  Dictionary<ForecastCountryInfoVo> countryDic;
  // The awards for single forecasts, and those for the number of right ones, both by id.
  Dictionary<AsianCupAwardVo> awardListDic, countListDic;
  Dictionary<GoodsExVo> awardDic;
  Dictionary<GodForecastVo> rankDic;

  bool getMainInfo(int activityId, Call<> done) {
    return post(1992, {{"activityId", activityId}}, &AsianCupForecastModel::onMainInfoCb, done);
  }
  bool selectCountryInfo(int activityId, Call<> done) {
    return post(1993, {{"activityId", activityId}}, &AsianCupForecastModel::onSelectCountryInfoCb, done);
  }
  bool voteCountry(int activityId, int taskId, int countryId, Call<> done) {
    return post(1994, {{"activityId", activityId}, {"taskId", taskId}, {"countryId", countryId}},
                &AsianCupForecastModel::onVoteCountryCb, done);
  }
  bool getAwardInfo(int activityId, Call<> done) {
    return post(1995, {{"activityId", activityId}}, &AsianCupForecastModel::onGetAwardInfoCb, done);
  }
  bool lingquAward(int activityId, int awardId, Call<> done) {
    return post(1996, {{"activityId", activityId}, {"awardId", awardId}}, &AsianCupForecastModel::onLingquAwardCb,
                done);
  }
  bool getForecastRank(int activityId, int type, Call<> done) {
    return post(1997, {{"activityId", activityId}, {"type", type}}, &AsianCupForecastModel::onForecastRankCb, done);
  }

 private:
  void onMainInfoCb(const Json::Value& data);
  void onSelectCountryInfoCb(const Json::Value& data);
  void onVoteCountryCb(const Json::Value& data);
  void onGetAwardInfoCb(const Json::Value& data);
  void onLingquAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), awardDic); }
  void onForecastRankCb(const Json::Value& data);
};
