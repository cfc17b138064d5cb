#pragma once
#include "Model/Activities/Activity/ActivityLevelBagVo.h"
#include "Net/BaseModel.h"

// What a sum of recharges wins.
struct ActivityLevelBagInfoVo : BaseObject {
  FIELD(int, LevelId)
  FIELD(int, NeedMoney)
  FIELD(int, ValueNum)  // what it is worth
  FIELD(int, Status)    // 1: reached
  Dictionary<GoodsExVo> propDic;
};

// The first recharge.
class ActivityShouchongModel : public BaseModel {
 public:
  FIELD(int, RechargeMoney)                        // so far
  Dictionary<ActivityLevelBagInfoVo> levelBagDic;  // by place
  Ref<ActivityLevelBagVo> bagVo;                   // of the older offer

  bool getNewShouchongInfo(Call<> done) { return post(1797, &ActivityShouchongModel::onGetNewShouchongInfo, done); }
  bool getShouchongInfo(Call<> done) { return post(1066, &ActivityShouchongModel::onGetShouchongInfo, done); }

 private:
  void onGetNewShouchongInfo(const Json::Value& data);
  void onGetShouchongInfo(const Json::Value& data);
};
