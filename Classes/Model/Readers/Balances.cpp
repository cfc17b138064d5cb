/*
 * Updates the club's balances in the team state and tells the screens with "teaminfo", which is
 * posted after the new values are stored.
 */
#include "Model/Readers/Balances.h"

#include <algorithm>

#include "Model/Readers/Totals.h"
#include "Net/HandledRequest.h"
#include "Util/Team/UserData.h"
#include "engine/base/log.h"
#include "engine/base/notifications.h"

void storeBalances(const Json::Value& data, std::initializer_list<FieldOf<TeamInfoVo>> balances) {
  bool hasChanged = false;
  for (const Field& balance : balances) {
    const std::string name = memberName(balance.name);
    if (!totalIn(data, name)) {
      logInfoOnce(formatted("%s: the response has no \"%s\", so the game still shows the club's old balance",
                            handledRequest, name));
      continue;
    }
    // One field at a time, so that a missing balance does not touch the others.
    records::read(user().teamInfo, data, {&balance, 1});
    hasChanged = true;
  }
  // One notification is enough for several balances, and none is sent if nothing was stored.
  if (hasChanged) notifications::post("teaminfo");
}

void storeDiamonds(std::optional<int> diamonds) {
  if (!diamonds) return;
  user().teamInfo.setDiamond(*diamonds);
  notifications::post("teaminfo");
}

// A price of 30 turns 100 diamonds into 70, and a price of 120 leaves 0. A negative price counts
// as 0, so it cannot add diamonds.
void spendDiamonds(int price) { storeDiamonds(std::max(user().teamInfo.getDiamond() - std::max(price, 0), 0)); }
