#pragma once
#include "Net/BaseModel.h"

// A package that is sold for real money.
struct ChainRechargeVo : BaseObject {
  FIELD(int, RechargeId)  // below 1: the package is not for sale any more
  FIELD(std::string, Pid)
  FIELD(int, Money)
  FIELD(int, OldMoney)
  FIELD(int, Status)
  Dictionary<GoodsExVo> propDic;
};

// Requests for the chain of packages.
class ActivityChainRechargeModle : public BaseModel {
 public:
  FIELD(int, RemainingTime)
  Dictionary<ChainRechargeVo> chainRechargeDic;  // by index

  bool getChainRechargeInfo(int activityId, bool showsLoading, Call<> done) {
    return post(1704, {{"activityId", activityId}}, &ActivityChainRechargeModle::onGetChainRechargeInfoCb, done,
                showsLoading ? Loading : Quiet);
  }
  // Asks the server whether the package can be bought.
  bool getBuyStatus(int activityId, int rechargeId, Call<> done) {
    return post(1705, {{"activityId", activityId}, {"rechargeId", rechargeId}}, done);
  }

 private:
  void onGetChainRechargeInfoCb(const Json::Value& data) {
    static constexpr FieldOf<ChainRechargeVo> kGift[] = {FIELDS(ChainRechargeVo, RechargeId, Pid, Money, Status),
                                                         {"price", &ChainRechargeVo::mOldMoney}};
    setRemainingTime(integer(data, "remainingTime"));
    for (const Json::Value& entry : list(data, "chainRechargeRespList")) {
      const auto gift = make<ChainRechargeVo>();
      read(*gift, entry, kGift);
      parseCommonAward(member(entry, "propList"), gift->propDic);
      chainRechargeDic.set(chainRechargeDic.count(), gift);
    }
  }
};
