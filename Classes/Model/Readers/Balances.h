#pragma once
#include <initializer_list>
#include <optional>

#include "Data/Records/TeamInfoVo.h"

// Stores balances of the club that a response contains, and posts "teaminfo", so that all labels are updated. The
// handler that reads the response calls it. Balances that are missing in the response keep their values, and the log
// says so.
//   storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond)});
//   storeBalances(data, {{"userDiamond", &TeamInfoVo::mDiamond}});
void storeBalances(const Json::Value& data, std::initializer_list<FieldOf<TeamInfoVo>> balances);

// Stores the club's new number of diamonds, for screens that do this after they have handled the response. Without a
// value nothing changes.
void storeDiamonds(std::optional<int> diamonds);
// Subtracts a price from the club's diamonds, for responses that do not contain the new number.
void spendDiamonds(int price);
