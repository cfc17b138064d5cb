#pragma once
#include "Model/Readers/Balances.h"
#include "Net/BaseModel.h"

// Sells and locks equipment. The caller updates the pieces in the team state.
class EquipSaleModel : public BaseModel {
 public:
  FIELD(int, LockStatus)  // 1: now locked

  // "ids" is "1,2,3".
  bool saleEquipment(const std::string& ids, Call<> done) {
    return post(1052, {{"equipId", ids}}, &EquipSaleModel::onSaleEquipment, done);
  }
  // Locks an unlocked piece, and unlocks a locked one.
  bool lockEquip(long long equipId, Call<> done) {
    return post(2149, {{"equipId", equipId}}, &EquipSaleModel::onLockEquipCb, done);
  }

 private:
  void onSaleEquipment(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Coin)}); }
  void onLockEquipCb(const Json::Value& data) { mLockStatus = integer(data, "status"); }
};
