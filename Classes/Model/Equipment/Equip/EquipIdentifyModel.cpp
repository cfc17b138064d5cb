/*
 * Reads the attribute rolled for a piece. Identifying and rerolling also bring coins and counts;
 * saving brings only the attribute.
 */
#include "Model/Equipment/Equip/EquipIdentifyModel.h"

#include "Model/Readers/Balances.h"

void EquipIdentifyModel::parseData(const Json::Value& data) {
  static constexpr FieldOf<EquipIdentifyModel> kCounts[] = {FIELDS(EquipIdentifyModel, PropNum, WashCount, MaxValue)};
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  read(*this, data, kCounts);
  parseRoll(data);
}

void EquipIdentifyModel::parseRoll(const Json::Value& data) {
  mAddType = integer(data, "addType");
  mAddValue = integer(data, "addValue");
  // A type below 1 is no attribute, so the request fails.
  if (mAddType < 1) fail();
}
