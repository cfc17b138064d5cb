#pragma once
#include "Net/BaseModel.h"

// Trains players.
class ReinforceModel : public BaseModel {
 public:
  FIELD(int, Exp)         // the player's, afterwards
  FIELD(int, LevelUp)     // 1: he has reached a new level
  FIELD(long long, Coin)  // the team's, afterwards
  FIELD(int, Qianli)

  // "materials" are players that are used up, "1,2,3"; "items" experience books, "981-1|982-0".
  bool reinforcePlayer(long long playerId, const std::string& materials, const std::string& items, Call<> done) {
    return post(1008, {{"playerId", playerId}, {"playerStuffId", materials}, {"propStuffId", items}},
                &ReinforceModel::onReinforcePlayer, done);
  }

 private:
  void onReinforcePlayer(const Json::Value& data) {
    static constexpr Field kAnswer[] = {{"experience", &ReinforceModel::mExp},
                                        {"level", &ReinforceModel::mLevelUp},
                                        FIELDS(ReinforceModel, Coin, Qianli)};
    read(*this, data, kAnswer);
  }
};
