/*
 * Rebuilds the timed package groups from a response, dropping those with no time left.
 */
#include "Model/Shops/TimeMerchant/PushPackages.h"

#include "Net/BaseModel.h"

void readPackages(const Json::Value& entries, PushPackages& packages) {
  packages.clear();
  int place = 0;
  for (const Json::Value& entry : entries) {
    // Counted before the check, so a skipped group still uses up its number: if the first of three
    // has run out, the others stay 2 and 3.
    ++place;
    const int remaining = integer(entry, "remainingTime");
    if (remaining <= 0) continue;
    PushPackage& group = packages.need(place);
    group.remaining = remaining;
    for (const Json::Value& award : list(entry, "awardList")) {
      auto package = make<TimeMerchantVo>();
      read(*package, award, kTimeMerchant);
      BaseModel::parseCommonAward(list(award, "propList"), package->propDic);
      group.packages.push_back(package);
    }
  }
}
