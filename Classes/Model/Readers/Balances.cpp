#include "Model/Readers/Balances.h"

#include <algorithm>

#include "Model/Readers/Totals.h"
#include "Util/Team/UserData.h"
#include "engine/base/notifications.h"

void storeBalances(const Json::Value& data, std::initializer_list<FieldOf<TeamInfoVo>> balances) {
  bool told = false;
  for (const Field& balance : balances) {
    if (!totalIn(data, memberName(balance.name))) continue;
    records::read(user().teamInfo, data, {&balance, 1});
    told = true;
  }
  if (told) notifications::post("teaminfo");
}

void storeDiamonds(std::optional<int> told) {
  if (!told) return;
  user().teamInfo.setDiamond(*told);
  notifications::post("teaminfo");
}

void spendDiamonds(int price) { storeDiamonds(std::max(user().teamInfo.getDiamond() - std::max(price, 0), 0)); }
