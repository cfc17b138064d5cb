#pragma once
#include "Model/Readers/Balances.h"
#include "Net/BaseModel.h"

// Raises one of the three sublimation levels of a player.
class PlayerSublimeModel : public BaseModel {
 public:
  // The values after the level has risen.
  FIELD(int, StarProp)
  FIELD(int, RiseProp)
  FIELD(int, Level)

  // "type": 1 attack, 2 defence, 3 goalkeeping.
  bool playerSublime(long long playerId, int type, Call<> done) {
    return post(1506, {{"playerId", playerId}, {"type", type}}, &PlayerSublimeModel::onPlayerSublimeCb, done);
  }

 private:
  void onPlayerSublimeCb(const Json::Value& data) {
    mLevel = integer(data, "level");
    if (mLevel < 1) return void(fail());
    mStarProp = integer(data, "starProp");
    mRiseProp = integer(data, "riseProp");
    storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  }
};
