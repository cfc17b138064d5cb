#pragma once
#include "Model/Activities/Activity/ActivityLevelBagVo.h"
#include "Net/BaseModel.h"

// The gift bags for team levels.
class ActivityLevelBagModel : public BaseModel {
 public:
  static constexpr int kStaminaOverflows = 308, kEnergyOverflows = 309;  // of a claim: the player has to agree

  Dictionary<ActivityLevelBagVo> bagDic;  // by id; the answer to a claim does not tell their levels
  Dictionary<GoodsVo> gainDic;            // by place

  bool getLevelBagList(Call<> done) { return post(1042, &ActivityLevelBagModel::onGetLevelBagListCb, done); }
  bool getLevelBag(int levelId, Call<> done) { return claim(1043, levelId, done); }
  bool getLevelOverBag(int levelId, Call<> done) { return claim(1488, levelId, done); }  // once he has agreed

 private:
  bool claim(int command, int levelId, const Call<>& done) {
    return post(command, {{"levelId", levelId}}, &ActivityLevelBagModel::onGetLevelBagCb, done, Ordered);
  }
  void onGetLevelBagListCb(const Json::Value& data) { readBags(data); }
  void onGetLevelBagCb(const Json::Value& data);
  void readBags(const Json::Value& bags);
};
