/*
 * Asks for the state of a single red packet and claims its goods, keeping both for the caller.
 */
#pragma once
#include "Net/BaseModel.h"

class ActivityRedPackageModel : public BaseModel {
 public:
  enum Status { Locked = 0, Ready = 1, Taken = 2 };

  FIELD(int, AwardStatus)
  Dictionary<GoodsExVo> awards;

  bool enter(Call<> done) { return post(1223, &ActivityRedPackageModel::onEnterCb, done); }
  bool award(Call<> done) { return post(1224, &ActivityRedPackageModel::onAwardCb, done); }

 private:
  void onEnterCb(const Json::Value& data) { setAwardStatus(integer(data, "awardStatus")); }
  /* Fills only the goods. AwardStatus keeps its value until it is set again, for example by the
     answer to enter. */
  void onAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), awards); }
};
