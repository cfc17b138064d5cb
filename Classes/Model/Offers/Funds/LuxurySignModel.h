#pragma once
#include "Net/BaseModel.h"

// A day with its prize.
struct LuxurySignVo : BaseObject {
  FIELD(int, AwardStatus)  // 0: not reached, 1: can be claimed, 2: claimed
  FIELD(int, Day)
  Ref<GoodsExVo> prop = make<GoodsExVo>();
};

// Requests for the prizes for days of recharging, which are claimed one after the other.
class LuxurySignModel : public BaseModel {
 public:
  FIELD(int, Reached)   // number of days reached
  FIELD(int, AwardNum)  // number of claimed days, which is also the index of the next one
  FIELD(int, RemainingTime)
  FIELD(int, SumMoney)
  std::vector<Ref<LuxurySignVo>> signList;
  Dictionary<GoodsExVo> awardDic;  // goods of a claim

  bool getSignInData(Call<> done) { return post(1515, &LuxurySignModel::onGetSignInDataCb, done); }
  bool getSignInAction(Call<> done) { return post(1516, &LuxurySignModel::onGetSignInActionCb, done); }

 private:
  void onGetSignInDataCb(const Json::Value& data);
  void onGetSignInActionCb(const Json::Value& data);
};
