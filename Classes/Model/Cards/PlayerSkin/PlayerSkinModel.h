#pragma once
#include "Net/BaseModel.h"

// Changes a player's skins. The caller has to update team state.
class PlayerSkinModel : public BaseModel {
 public:
  enum Action { kCompose = 1, kWear, kTakeOff };

  FIELD(int, AwardStatus)  // 1: surplus fragments have been exchanged for goods
  Dictionary<GoodsExVo> propDic;

  bool chooseCompoundCancelPlayerSkin(Action action, int skinId, long long cardId, Call<> done) {
    return post(1681, {{"type", static_cast<int>(action)}, {"skinId", skinId}, {"id", cardId}},
                &PlayerSkinModel::onPlayerSkinCb, done);
  }
  bool chooseSkinAttribute(long long cardId, int skinIdA, int typeA, int skinIdB, int typeB, Call<> done) {
    choosesAttributes_ = true;
    return post(2100, {{"id", cardId}, {"skinIdA", skinIdA}, {"typeA", typeA}, {"skinIdB", skinIdB}, {"typeB", typeB}},
                done);
  }

 private:
  bool baseParser(const Json::Value& answer) override;
  void onPlayerSkinCb(const Json::Value& data);

  bool choosesAttributes_ = false;
};
