#include "Model/Readers/Balances.h"

#include "Util/Team/UserData.h"

long long coinsAfter(const Json::Value& data, const char* name) {
  return member(data, name).isNull() ? user().teamInfo.getCoin() : number(data, name);
}

int diamondsAfter(const Json::Value& data, const char* name) {
  return member(data, name).isNull() ? user().teamInfo.getDiamond() : integer(data, name);
}

int energyAfter(const Json::Value& data, const char* name) {
  return member(data, name).isNull() ? user().teamInfo.getJingli() : integer(data, name);
}
