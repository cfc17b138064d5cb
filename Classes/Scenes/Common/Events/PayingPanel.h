#pragma once
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Base of pages that sell packages for real money. Whether a package was bought is only known from the server's list:
// the payment may have been cancelled, and the app store may inform the server later than the phone. So the list is
// loaded when a payment ends, when the news shows that one has arrived, and then repeatedly for a minute.
class PayingPanel : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  void onEnter() override;

 protected:
  virtual void refresh() = 0;  // loads the list, in the background
  void stopLooking() { looks_ = 0; }
  void tellBought(const std::string& text);  // shows a toast, even during requests in the background
  // Calls "buy". First asks guests whether to bind their account, and asks whether to pay again if an earlier payment
  // for the same goods is still being confirmed.
  void pay(int rechargeId, const PopCallback& buy);

 private:
  void paymentEnded();
  void followPayment();
  void look();

  int looks_ = 0;  // remaining requests for the list
  int paid_ = 0;   // the diamonds towards the VIP level in the last news
};
