#pragma once
#include "Model/Readers/Balances.h"
#include "Net/BaseModel.h"

// Sells and locks player cards. The caller has to update the cards in team state.
class PlayerSaleModel : public BaseModel {
 public:
  FIELD(int, LockStatus)  // 1: now locked

  // "ids": "1,2,3".
  bool salePlayer(const std::string& ids, Call<> done) {
    return post(1051, {{"playerId", ids}}, &PlayerSaleModel::onSalePlayer, done);
  }
  // Locks an unlocked card, and unlocks a locked one.
  bool lockPlayer(long long id, Call<> done) {
    return post(2150, {{"id", id}}, &PlayerSaleModel::onLockPlayerCb, done);
  }

 private:
  void onSalePlayer(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Coin)}); }
  void onLockPlayerCb(const Json::Value& data) { mLockStatus = integer(data, "status"); }
};
