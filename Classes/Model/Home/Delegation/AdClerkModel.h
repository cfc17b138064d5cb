#pragma once
#include "Model/Home/Delegation/DelegationModel.h"

// An arrangement with the advertising clerk.
struct HelpAdUserVo : BaseObject {
  FIELD(int, ClerkId)
  FIELD(int, BusTendency)    // the type of advertisement; 0: any
  FIELD(int, AutoAssigned)   // kAutomaticDays or 0
  FIELD(int, AddSettlement)  // 1: an extra settlement
};

struct HelpAdMainVo : ClerkJobVo {
  FIELD(int, CostDiamond)
  FIELD(int, LeftDay)      // of the automatic week
  FIELD(int, TodayStatus)  // 1: done
  FIELD(int, Level)        // below 1: not open

  HelpAdUserVo arrangement;  // as the server holds it
  Dictionary<GoodsExVo> awardDic;
};

// A clerk looks after the advertising centre.
class AdClerkModel : public BaseModel {
 public:
  bool getAdInfo(Call<> done) { return post(2157, &AdClerkModel::parseAdMainInfo, done, Asking); }
  bool getAdTask(const HelpAdUserVo& order, Call<> done) {
    return post(DelegationModel::kTask, parametersOf(order), &AdClerkModel::parseAdMainInfo, done);
  }
  bool getAdAward(Call<> done) { return post(2158, &AdClerkModel::onGetAdAwardCb, done); }

  HelpAdMainVo adMainInfo;
  Dictionary<GoodsExVo> propDic;  // what was claimed

 private:
  static Parameters parametersOf(const HelpAdUserVo& order);
  void parseAdMainInfo(const Json::Value& info);
  void onGetAdAwardCb(const Json::Value& data);
};
