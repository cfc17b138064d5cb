#include "Model/Readers/Balances.h"

#include "Util/Team/UserData.h"
#include "engine/base/json.h"

void storeBalances(const Json::Value& data, std::initializer_list<Field> balances) {
  for (const Field& balance : balances)
    if (const Json::Value& told = member(data, memberName(balance.name)); told.isNumeric() || !text(told).empty())
      read(user().teamInfo, data, std::span(&balance, 1));
}
