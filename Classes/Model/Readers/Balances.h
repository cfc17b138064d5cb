#pragma once
#include <initializer_list>

#include "Data/Records/TeamInfoVo.h"

// What the club has after a request, as the answer tells it: the handler that reads the answer stores it, and the
// screens find it in team state. What the answer does not tell stays as it was.
//   storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond)});
//   storeBalances(data, {{"userDiamond", &TeamInfoVo::mDiamond}});
void storeBalances(const Json::Value& data, std::initializer_list<Field> balances);
