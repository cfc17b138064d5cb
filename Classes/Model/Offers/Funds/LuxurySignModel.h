#pragma once
#include "Net/BaseModel.h"

// A day with its prize.
struct LuxurySignVo : BaseObject {
  FIELD(int, AwardStatus)  // 0 not reached, 1 ready, 2 taken
  FIELD(int, Day)
  Ref<GoodsExVo> prop = make<GoodsExVo>();
};

// Prizes for days of recharging, one after the other.
class LuxurySignModel : public BaseModel {
 public:
  FIELD(int, Reached)   // days
  FIELD(int, AwardNum)  // days taken: the place of the next
  FIELD(int, RemainingTime)
  FIELD(int, SumMoney)
  std::vector<Ref<LuxurySignVo>> signList;
  Dictionary<GoodsExVo> awardDic;  // claimed

  bool getSignInData(Call<> done) { return post(1515, &LuxurySignModel::onGetSignInDataCb, done); }
  bool getSignInAction(Call<> done) { return post(1516, &LuxurySignModel::onGetSignInActionCb, done); }

 private:
  void onGetSignInDataCb(const Json::Value& data);
  void onGetSignInActionCb(const Json::Value& data);
};
