#pragma once
#include "Model/Activities/Activity/ActivityInfoModel.h"

// A tier: the reward for spending a number of one item.
struct DirectCostVo : BaseObject {
  FIELD(int, ActivityId)
  FIELD(int, Id)
  FIELD(int, PropId)
  FIELD(int, NeedNum)
  FIELD(int, NewNum)       // number already spent
  FIELD(int, AwardStatus)  // 0: not reached, 1: can be claimed, 2: claimed
  Dictionary<GoodsExVo> propList;
};

// Requests for the rewards for spending an item.
class DirectCostModel : public ActivityInfoModel {
 public:
  FIELD(int, AwardStatus)            // of the claimed tier
  Dictionary<DirectCostVo> tierDic;  // by index
  Dictionary<GoodsExVo> awardDic;    // goods of a claim

  bool getMainInfo(int activityId, Call<> done) {
    return post(1613, {{"activityId", activityId}}, &DirectCostModel::onMainInfoCb, done, Asking);
  }
  bool getAward(int activityId, int id, Call<> done) {
    return post(1614, {{"activityId", activityId}, {"id", id}}, &DirectCostModel::onAwardCb, done);
  }

 private:
  void onMainInfoCb(const Json::Value& data) {
    static constexpr FieldOf<DirectCostVo> kTier[] = {
        FIELDS(DirectCostVo, ActivityId, Id, PropId, NeedNum, NewNum, AwardStatus)};
    readHead(data);
    for (const Json::Value& entry : list(data, "awardList")) {
      const auto tier = make<DirectCostVo>();
      read(*tier, entry, kTier);
      parseCommonAward(member(entry, "propList"), tier->propList);
      tierDic.set(tierDic.count(), tier);
    }
  }
  void onAwardCb(const Json::Value& data) {
    setAwardStatus(integer(data, "awardStatus"));
    parseCommonAward(member(data, "awardList"), awardDic);
  }
};
