/*
 * Holds two models: one sends the activity's id and leaves the response to readHead, the other
 * stores the remaining time, points and goods to show.
 */
#pragma once
#include "Model/Activities/Activity/ActivityInfoModel.h"

class NationalDayModel : public ActivityInfoModel {
 public:
  bool info(int activityId, Call<> done) {
    return post(1490, {{"activityId", activityId}}, &NationalDayModel::readHead, done);
  }
};

// The club's points for recharging, or those for spending.
class ActivityNationDayChargeModel : public BaseModel {
 public:
  FIELD(int, RemainingTime)  // seconds
  FIELD(int, Credit)
  Dictionary<GoodsExVo> showPropDic;

  // The model does not keep the type, so a later response overwrites Credit whichever type it was
  // for.
  bool getActivityInfo(int activityId, int type, Call<> done) {
    return post(1936, {{"activityId", activityId}, {"type", type}}, &ActivityNationDayChargeModel::onGetActivityInfoCb,
                done);
  }

 private:
  void onGetActivityInfoCb(const Json::Value& data) {
    setRemainingTime(integer(data, "countDown"));
    setCredit(integer(member(data, "userPoints"), "num"));
    parseCommonAward(member(data, "showPropList"), showPropDic);
  }
};
