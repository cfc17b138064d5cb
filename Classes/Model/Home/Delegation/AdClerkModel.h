#pragma once
#include "Model/Home/Delegation/DelegationModel.h"

// The club's arrangement with the advertising clerk.
struct HelpAdUserVo : BaseObject {
  FIELD(int, ClerkId)
  FIELD(int, BusTendency)    // type of advertisement; 0: any
  FIELD(int, AutoAssigned)   // kAutomaticDays if the clerk works for a week, otherwise 0
  FIELD(int, AddSettlement)  // 1: the income is paid out once more each day, which costs one more card a day
};

struct HelpAdMainVo : ClerkJobVo {
  FIELD(int, CostDiamond)
  FIELD(int, LeftDay)      // number of days left of the automatic week
  FIELD(int, TodayStatus)  // 1: today's work is done
  FIELD(int, Level)        // below 1: the service is not open

  HelpAdUserVo arrangement;  // the arrangement that the server knows
  Dictionary<GoodsExVo> awardDic;
};

// Requests for the clerk who looks after the advertising centre.
class AdClerkModel : public BaseModel {
 public:
  bool getAdInfo(Call<> done) { return post(2157, &AdClerkModel::parseAdMainInfo, done, Asking); }
  bool getAdTask(const HelpAdUserVo& order, Call<> done) {
    return post(DelegationModel::kTask, parametersOf(order), &AdClerkModel::parseAdMainInfo, done);
  }
  bool getAdAward(Call<> done) { return post(2158, &AdClerkModel::onGetAdAwardCb, done); }

  HelpAdMainVo adMainInfo;
  Dictionary<GoodsExVo> propDic;  // claimed goods

 private:
  static Parameters parametersOf(const HelpAdUserVo& order);
  void parseAdMainInfo(const Json::Value& info);
  void onGetAdAwardCb(const Json::Value& data);
};
