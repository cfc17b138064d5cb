#pragma once
#include "engine/base/json.h"

// The club's money after an action, as its answer tells it. An answer that does not tell leaves it as it is.
long long coinsAfter(const Json::Value& data, const char* name = "coin");
int diamondsAfter(const Json::Value& data, const char* name = "diamond");
int energyAfter(const Json::Value& data, const char* name = "jingli");
