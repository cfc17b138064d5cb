#pragma once
#include "Model/Activities/Activity/ActivityLevelBagVo.h"
#include "Net/BaseModel.h"

// The goods for a sum of recharges.
struct ActivityLevelBagInfoVo : BaseObject {
  FIELD(int, LevelId)
  FIELD(int, NeedMoney)
  FIELD(int, ValueNum)  // value of the goods
  FIELD(int, Status)    // 1: reached
  Dictionary<GoodsExVo> propDic;
};

// Requests for the offers for a first recharge.
class ActivityShouchongModel : public BaseModel {
 public:
  FIELD(int, RechargeMoney)                        // sum of the club's recharges
  Dictionary<ActivityLevelBagInfoVo> levelBagDic;  // by index
  Ref<ActivityLevelBagVo> bagVo;                   // goods of the older offer

  bool getNewShouchongInfo(Call<> done) { return post(1797, &ActivityShouchongModel::onGetNewShouchongInfo, done); }
  bool getShouchongInfo(Call<> done) { return post(1066, &ActivityShouchongModel::onGetShouchongInfo, done); }

 private:
  void onGetNewShouchongInfo(const Json::Value& data);
  void onGetShouchongInfo(const Json::Value& data);
};
