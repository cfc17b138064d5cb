/*
 * Asks for the state of the opening gift and claims it. Both responses put goods into awardDic and
 * renew DoubleStatus, while extAwardDic is filled by the info response alone.
 */
#pragma once
#include "Net/BaseModel.h"

class ActivityOpeningGiftModel : public BaseModel {
 public:
  FIELD(int, AwardStatus)       // 1: not claimed yet
  FIELD(int, DoubleStatus)      // 1: the gift is doubled
  FIELD(std::string, LuckDesc)  // text about the player's luck with a claim
  Dictionary<GoodsExVo> awardDic, extAwardDic;

  bool getOpeningGiftInfo(int activityId, Call<> done) {
    return post(1753, {{"activityId", activityId}}, &ActivityOpeningGiftModel::onOpeningGiftInfoCb, done);
  }
  // Needs no activity id, unlike the request for the info.
  bool lingquAward(Call<> done) { return post(1754, &ActivityOpeningGiftModel::onLingquAwardCb, done); }

 private:
  void onOpeningGiftInfoCb(const Json::Value& data) {
    setAwardStatus(integer(data, "awardStatus"));
    setDoubleStatus(integer(data, "doubleStatus"));
    parseCommonAward(member(data, "pubPropList"), awardDic);
    parseCommonAward(member(data, "extPropList"), extAwardDic);
  }
  // AwardStatus is not read here, so after a claim it keeps the value from the last info response.
  void onLingquAwardCb(const Json::Value& data) {
    setLuckDesc(text(data, "desc"));
    setDoubleStatus(integer(data, "doubleStatus"));
    parseCommonAward(member(data, "propList"), awardDic);
  }
};
