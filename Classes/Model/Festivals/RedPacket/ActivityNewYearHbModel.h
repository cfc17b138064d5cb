#pragma once
#include "Net/BaseModel.h"

// A red packet of a day.
struct NewYearAwardListVo : BaseObject {
  enum Status { ToCome = 0, Ready = 1, Opened = 2, Missed = 3 };

  FIELD(int, Id)
  FIELD(int, AwardType)  // 1 or 2: decides the look of the packet
  FIELD(int, VipLevel)   // VIP level that the packet needs
  FIELD(int, AwardStatus)
  Dictionary<GoodsExVo> propDic;
};

struct NewYearDayListVo : BaseObject {
  FIELD(int, Day)
  Dictionary<NewYearAwardListVo> awards;
};

class ActivityNewYearHbModel : public BaseModel {
 public:
  FIELD(std::string, DateTime)
  FIELD(int, NewDay)    // number of today, from 1
  FIELD(int, DayCount)  // number of days of the whole festival; "days" has none of the future ones
  Dictionary<NewYearDayListVo> days;
  Dictionary<GoodsExVo> awardDic;  // goods of an opened packet

  bool mainInfo(int activityId, Call<> done) {
    return post(1560, {{"activityId", activityId}}, &ActivityNewYearHbModel::onMainInfoCb, done);
  }
  bool hbOpen(int activityId, int id, Call<> done) {
    return post(1561, {{"activityId", activityId}, {"id", id}}, &ActivityNewYearHbModel::onHbOpenCb, done);
  }

 private:
  void onMainInfoCb(const Json::Value& data);
  void onHbOpenCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), awardDic); }
};
