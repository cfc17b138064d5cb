#pragma once
#include "Net/BaseModel.h"

// One of a country's prizes, and how many of it are left.
struct CountryInfoAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Count)
  GoodsVo awardVo;
};

struct CountryInfoVo : BaseObject {
  enum Kind { Normal = 1, Special = 2 };  // special tickets alone count in the special one
  FIELD(int, CountryId)
  FIELD(int, AwardStatus)  // a kind
  Dictionary<CountryInfoAwardVo> awardDic;
};

struct ActiveTrouVo : BaseObject {
  FIELD(int, RemainingTime)  // seconds
  FIELD(int, PropNum)        // tickets; in the tour that is paid with diamonds: these
  FIELD(int, SumCount)       // what is drawn counts toward special tickets;
  FIELD(int, UserCount)      // so much of it has been exchanged
  FIELD(int, NeedCount)      // for one special ticket
  FIELD(int, ResetCount)
  FIELD(int, PropNum2)  // special tickets
  FIELD(int, PropId)    // the ticket's item
  FIELD(int, PropNum3)  // diamonds for one draw
  Dictionary<CountryInfoVo> countryDic;
  int points() const { return getSumCount() - getUserCount(); }
};

// The tour of a trophy through four countries.
class ActivitTrouModle : public BaseModel {
 public:
  ActiveTrouVo activeTrouVo;
  Dictionary<GoodsExVo> awardDic;  // of a draw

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
