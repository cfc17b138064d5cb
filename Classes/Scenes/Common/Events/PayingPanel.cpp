/*
 * Reloads the list after signs of a payment. A finished payment or a changed diamond count
 * refreshes at once and refills looks_, which the timer then uses up.
 */
#include "Scenes/Common/Events/PayingPanel.h"

#include "Net/BaseModel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/GuestQuestion.h"
#include "Util/Team/UserData.h"

void PayingPanel::onEnter() {
  constexpr float kBetweenLooks = 10;  // seconds between two requests
  ActivityPanel::onEnter();
  observe("buyFinishNotify", &PayingPanel::paymentEnded);
  observe("teaminfo", &PayingPanel::followPayment);
  paid_ = user().teamInfo.getVipDiamond();
  scheduleUntilExit(kBetweenLooks, &PayingPanel::look);
}

// Six looks at 10 seconds each cover the minute; a further payment starts the count again.
void PayingPanel::paymentEnded() {
  constexpr int kLooks = 6;
  looks_ = kLooks;
  refresh();
}

void PayingPanel::followPayment() {
  const int paid = user().teamInfo.getVipDiamond();
  // Stores the new value while comparing the old one, so each change counts once.
  if (std::exchange(paid_, paid) != paid) paymentEnded();
}

void PayingPanel::look() {
  if (looks_ > 0) --looks_, refresh();
}

void PayingPanel::pay(int rechargeId, const PopCallback& buy) { keepPop(payUnlessGuestBinds(rechargeId, buy)); }

void PayingPanel::tellBought(const std::string& text) {
  const SilentRequests spoken(false);
  CommonTip::show(text);
}
