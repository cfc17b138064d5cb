/*
 * Reads building states and stores the balance after an upgrade or a finish; these two leave
 * "state" as it was until getInfo() loads it again.
 */
#include "Model/Grounds/Stadium/BuildingModel.h"

#include "Model/Readers/Balances.h"

BuildingState BuildingModel::readState(const Json::Value& building, const char* status, const char* time) {
  return {.status = integer(building, status), .level = integer(building, "level"), .time = integer(building, time)};
}

void BuildingModel::onUpgreadeCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Coin)}); }
void BuildingModel::onFinishCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }
