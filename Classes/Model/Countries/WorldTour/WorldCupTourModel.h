#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Net/BaseModel.h"

struct WorldCupTourCityVo : BaseObject {
  enum State { kReached = 1, kBought = 2 };  // values of Status; any other value: not reached yet

  FIELD(int, CityId)
  FIELD(std::string, Name)
  FIELD(int, NextCityId)  // below 1: this is the last city
  FIELD(int, Status)
  bool isReached() const { return mStatus == kReached || mStatus == kBought; }
};

// All requests of the world tour.
class WorldCupTourModel : public BaseModel {
  using Self = WorldCupTourModel;

 public:
  static constexpr int kClosed = 9423;  // code of a response: the tour is over

  FIELD(int, CurCityId)
  FIELD(std::string, PkgName)
  FIELD(int, PkgPrice)                     // in diamonds
  FIELD(int, CurCityOldStatus)             // the city's status before the last trip
  FIELD(int, FirstEnterStatus)             // above 0: the club has never travelled
  Dictionary<WorldCupTourCityVo> cityDic;  // by city id
  Dictionary<GoodsExVo> propDic;           // goods in the city's package, or goods just bought

  bool getTourInfo(Call<> done) { return post(1854, &Self::onGetTourInfoCb, done); }
  bool startTour(Call<> done) { return post(1855, &Self::onStartTourCb, done); }
  bool switchCity(int cityId, Call<> done) { return post(1856, {{"cityId", cityId}}, &Self::onSwitchCityCb, done); }
  bool buyPackage(int cityId, Call<> done) { return post(1857, {{"cityId", cityId}}, &Self::onBuyPackageCb, done); }

 private:
  void readRoute(const Json::Value& data);
  void onGetTourInfoCb(const Json::Value& data);
  void onStartTourCb(const Json::Value& data);
  void onSwitchCityCb(const Json::Value& data);
  void onBuyPackageCb(const Json::Value& data);
};
