#include "Model/Readers/Balances.h"

#include "Model/Readers/Totals.h"
#include "Util/Team/UserData.h"

void storeBalances(const Json::Value& data, std::initializer_list<Field> balances) {
  for (const Field& balance : balances)
    if (totalIn(data, memberName(balance.name))) read(user().teamInfo, data, std::span(&balance, 1));
}
