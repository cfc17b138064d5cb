#pragma once
#include "Model/Home/Delegation/DelegationModel.h"

// An order for the fans' clerk.
struct FansOrder {
  int clerkId = 0;
  int type = 0;          // type of the task, 1 to 3
  int refreshCount = 0;  // how often the task is refreshed before it runs
  bool operator==(const FansOrder&) const = default;
};

// The price of an order, and its awards.
struct FansQuoteVo : BaseObject {
  FIELD(int, RedueCoin)
  FIELD(int, RedueDiamond)
  FIELD(int, AwardCoin)
  FIELD(int, AwardFans)
  FIELD(int, MaxCount)  // the most refreshes
};

struct HelpFsMainVo : ClerkJobVo {
  FIELD(int, AutoAssigned)  // 1: the task is repeated each day
  FIELD(int, CostCardNum)
  FIELD(int, Level)  // below 1: the service is not open

  FansOrder order;
  FansQuoteVo quote;
  Dictionary<GoodsExVo> awardDic;  // the amounts are in BigNum
};

// Requests for the clerk who looks after the fans for a day.
class FansClerkModel : public BaseModel {
 public:
  bool getFsInfo(Call<> done) { return post(2234, &FansClerkModel::parseFSMainInfo, done, Asking); }
  bool getFsCost(const FansOrder& order, Call<> done) {
    return post(2235, parametersOf(order), &FansClerkModel::omGetFsCostCb, done, Asking);
  }
  bool getFsTask(const FansOrder& order, Call<> done) {
    return post(2236, parametersOf(order), &FansClerkModel::onGetFsTaskCb, done);
  }
  bool getFsAward(Call<> done) { return post(2237, &FansClerkModel::onGetFsAwardCb, done); }

  HelpFsMainVo fsMainInfo;        // getFsCost() sets only its quote
  Dictionary<GoodsExVo> propDic;  // claimed goods

 private:
  static Parameters parametersOf(const FansOrder& order) {
    return {{"type", order.type}, {"refreshCount", order.refreshCount}, {"manager", order.clerkId}};
  }
  void parseFSMainInfo(const Json::Value& info);
  void omGetFsCostCb(const Json::Value& data);
  void onGetFsTaskCb(const Json::Value& data);
  void onGetFsAwardCb(const Json::Value& data) { parseCommonAward(member(data, "awardList"), propDic); }
};
