#pragma once
#include "Data/Club/ManagerData.h"

// Replaces the clerks by those of a response, by clerk id.
void readClerks(const Json::Value& entries, Dictionary<ClerkInstanceVo>& clerks);
