#pragma once
#include "Model/Activities/Activity/ActivityInfoModel.h"

// Goods, or a month card, at a lower price.
class ActivityDiscountModel : public ActivityInfoModel {
 public:
  Dictionary<GoodsExVo> propDic;  // by index
  // The next three fields are those of the month card.
  FIELD(int, RechargeId)
  FIELD(int, Price)
  FIELD(int, DayCount)

  bool getActivityInfo(int activityId, Call<> done) {
    return post(1238, {{"activityId", activityId}}, &ActivityDiscountModel::onGetActivityInfoCb, done);
  }
  bool getMonthCardInfo(int activityId, Call<> done) {
    return post(1698, {{"activityId", activityId}}, &ActivityDiscountModel::onGetMonthCardInfoCb, done);
  }

 private:
  void onGetActivityInfoCb(const Json::Value& data);
  void onGetMonthCardInfoCb(const Json::Value& data);
};
