#pragma once
#include <initializer_list>
#include <optional>

#include "Data/Records/TeamInfoVo.h"

// What the club has after a request, as the answer tells it: the handler that reads the answer stores it, and every
// label that follows a balance is told ("teaminfo"). What the answer does not tell stays as it was.
//   storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond)});
//   storeBalances(data, {{"userDiamond", &TeamInfoVo::mDiamond}});
void storeBalances(const Json::Value& data, std::initializer_list<FieldOf<TeamInfoVo>> balances);

// For screens that first take what an answer has cost or brought: the balance that it told, if any.
void storeDiamonds(std::optional<int> told);
// Where the answer tells none.
void spendDiamonds(int price);
