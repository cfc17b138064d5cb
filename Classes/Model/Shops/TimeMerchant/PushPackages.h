#pragma once
#include <vector>

#include "Data/Records/MatchShowRecords.h"

// A group of packages that is offered for a while.
struct PushPackage : Object {
  int remaining = 0;  // seconds, counted from the response
  std::vector<Ref<TimeMerchantVo>> packages;
};
using PushPackages = Dictionary<PushPackage>;  // by index in the response, from 1

void readPackages(const Json::Value& entries, PushPackages& packages);
