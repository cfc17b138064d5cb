#pragma once
#include <optional>

#include "Net/BaseModel.h"

// Something to be forecast, with the country that the club has chosen.
struct MainCountryInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // its group, 1 to 3
  FIELD(int, MinType)
  FIELD(int, CountryId)  // 0: none is chosen
  FIELD(int, CountryIcon)
  FIELD(int, AwardId)  // the country that was right
  FIELD(std::string, Name)
};

struct ForecastCountryInfoVo : BaseObject {
  FIELD(int, Type)  // its section, 1 to 4
  FIELD(int, Id)
  FIELD(int, Icon)
  FIELD(std::string, Name)
};

struct AsianCupForecastVo : BaseObject {
  enum Phase { Open = 1, Changes = 2, Closed = 3, Results = 4 };  // a change costs diamonds
  FIELD(int, RemainTime)                                          // of the phase
  FIELD(int, ActivityStatus)                                      // a phase
  FIELD(int, Diamond)                                             // the price of a change
  FIELD(int, AsianCupStatus)                                      // 1: an award waits
  Dictionary<MainCountryInfoVo> taskDic;
};

struct AsianCupAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Num)  // of so many needed
  FIELD(int, NeedNum)
  FIELD(std::string, Desc)
  FIELD(int, AwardStatus)  // 0 not reached, 1 to be taken, 2 taken
  Dictionary<GoodsExVo> propDic;
};

struct GodForecastVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, TeamName)
  FIELD(int, Count)  // right ones
};

// The forecasts of a cup of countries.
class AsianCupForecastModel : public BaseModel {
 public:
  Ref<AsianCupForecastVo> mainInfo;
  Dictionary<ForecastCountryInfoVo> countryDic;
  Dictionary<AsianCupAwardVo> awardListDic, countListDic;  // by id: of forecasts, and of their number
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
