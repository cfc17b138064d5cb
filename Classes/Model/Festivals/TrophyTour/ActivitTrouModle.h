#pragma once
#include "Net/BaseModel.h"

// One of a country's prizes, with the number left.
struct CountryInfoAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Count)
  GoodsVo awardVo;
};

struct CountryInfoVo : BaseObject {
  enum Kind { Normal = 1, Special = 2 };  // draws in a Special country cost special tickets
  FIELD(int, CountryId)
  FIELD(int, AwardStatus)  // a value of Kind
  Dictionary<CountryInfoAwardVo> awardDic;
};

struct ActiveTrouVo : BaseObject {
  FIELD(int, RemainingTime)  // seconds
  FIELD(int, PropNum)        // number of tickets; in the tour that costs diamonds, the club's diamonds
  FIELD(int, SumCount)       // points earned by draws
  FIELD(int, UserCount)      // points already exchanged for special tickets
  FIELD(int, NeedCount)      // points for one special ticket
  FIELD(int, ResetCount)
  FIELD(int, PropNum2)  // number of special tickets
  FIELD(int, PropId)    // id of the ticket's item
  FIELD(int, PropNum3)  // price of one draw in diamonds
  Dictionary<CountryInfoVo> countryDic;
  int points() const { return getSumCount() - getUserCount(); }
};

// Requests for the tour of a trophy through four countries.
class ActivitTrouModle : public BaseModel {
 public:
  ActiveTrouVo activeTrouVo;
  Dictionary<GoodsExVo> awardDic;  // goods of a draw

  bool getActivityInfo(int activityId, Call<> done) {
    return post(2325, {{"activityId", activityId}}, &ActivitTrouModle::parseMainInfo, done);
  }
  bool getAward(int activityId, int countryId, int count, Call<> done) {  // 1 or 10
    return post(2326, {{"activityId", activityId}, {"countryId", countryId}, {"count", count}},
                &ActivitTrouModle::onGetAwardCb, done);
  }
  bool getRePropNum(int activityId, Call<> done) {
    return post(2328, {{"activityId", activityId}}, &ActivitTrouModle::parseMainInfo, done);
  }

 private:
  void parseMainInfo(const Json::Value& data);
  void onGetAwardCb(const Json::Value& data);
};
