#pragma once
#include "Model/Home/Delegation/DelegationModel.h"

// What the fans' clerk is to do.
struct FansOrder {
  int clerkId = 0;
  int type = 0;          // 1 to 3
  int refreshCount = 0;  // how often the task is refreshed before it runs
  bool operator==(const FansOrder&) const = default;
};

// What an order costs and brings.
struct FansQuoteVo : BaseObject {
  FIELD(int, RedueCoin)
  FIELD(int, RedueDiamond)
  FIELD(int, AwardCoin)
  FIELD(int, AwardFans)
  FIELD(int, MaxCount)  // of refreshes
};

struct HelpFsMainVo : ClerkJobVo {
  FIELD(int, AutoAssigned)  // 1: it runs again each day
  FIELD(int, CostCardNum)
  FIELD(int, Level)  // below 1: not open

  FansOrder order;
  FansQuoteVo quote;
  Dictionary<GoodsExVo> awardDic;  // their amounts are big numbers
};

// A clerk looks after the fans for a day.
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

  HelpFsMainVo fsMainInfo;        // after getFsCost only its quote
  Dictionary<GoodsExVo> propDic;  // what was claimed

 private:
  static Parameters parametersOf(const FansOrder& order) {
    return {{"type", order.type}, {"refreshCount", order.refreshCount}, {"manager", order.clerkId}};
  }
  void parseFSMainInfo(const Json::Value& info);
  void omGetFsCostCb(const Json::Value& data);
  void onGetFsTaskCb(const Json::Value& data);
  void onGetFsAwardCb(const Json::Value& data) { parseCommonAward(member(data, "awardList"), propDic); }
};
