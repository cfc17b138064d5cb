#pragma once
#include "Data/Club/ManagerData.h"

// The club's clerks by clerk id, in place of what was there.
void readClerks(const Json::Value& entries, Dictionary<ClerkInstanceVo>& clerks);
