#pragma once
#include "Model/Activities/Activity/ActivityLevelBagVo.h"
#include "Net/BaseModel.h"

// Requests for the gift bags for team levels.
class ActivityLevelBagModel : public BaseModel {
 public:
  // Codes of a response: the claim would exceed the limit, so the player has to agree.
  static constexpr int kStaminaOverflows = 308, kEnergyOverflows = 309;

  Dictionary<ActivityLevelBagVo> bagDic;  // by id; in the response to a claim the bags have no Level
  Dictionary<GoodsVo> gainDic;            // by index

  bool getLevelBagList(Call<> done) { return post(1042, &ActivityLevelBagModel::onGetLevelBagListCb, done); }
  bool getLevelBag(int levelId, Call<> done) { return claim(1043, levelId, done); }
  // Repeats the claim after the player has agreed.
  bool getLevelOverBag(int levelId, Call<> done) { return claim(1488, levelId, done); }

 private:
  bool claim(int command, int levelId, const Call<>& done) {
    return post(command, {{"levelId", levelId}}, &ActivityLevelBagModel::onGetLevelBagCb, done, Ordered);
  }
  void onGetLevelBagListCb(const Json::Value& data) { readBags(data); }
  void onGetLevelBagCb(const Json::Value& data);
  void readBags(const Json::Value& bags);
};
