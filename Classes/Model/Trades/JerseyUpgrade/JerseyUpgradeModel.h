#pragma once
#include <optional>

#include "Data/Records/EquipmentInstanceVo.h"
#include "Net/BaseModel.h"

// Requests that turn a piece of equipment into another one, by a recipe.
class JerseyUpgradeModel : public BaseModel {
 public:
  FIELD(int, RemainTime)
  FIELD(int, RemainNumber)     // number of upgrades left
  std::optional<int> diamond;  // the club's new diamonds, before propDic is added
  Ref<EquipmentInstanceVo> newEquip;
  Dictionary<GoodsExVo> propDic;

  bool mianInfo(int activityId, Call<> done) {
    return post(2101, {{"activityId", activityId}}, &JerseyUpgradeModel::onMainInfoCb, done);
  }
  bool upgradeEquip(int activityId, long long eqId, int changeId, Call<> done) {
    return post(2102, {{"activityId", activityId}, {"eqId", eqId}, {"changeId", changeId}},
                &JerseyUpgradeModel::onUpgradeEquipCb, done);
  }

 private:
  void onMainInfoCb(const Json::Value& data);
  void onUpgradeEquipCb(const Json::Value& data);
};
