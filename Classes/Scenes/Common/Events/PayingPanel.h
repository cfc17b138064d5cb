#pragma once
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Base of the panels that sell packages for real money. Only the server's list tells whether one was bought: the
// payment may have been called off, and the store may tell the server some time after the phone. So the panel asks for
// the list when the payment ends and when the news tells of one, and then for a minute again and again.
class PayingPanel : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  void onEnter() override;

 protected:
  virtual void refresh() = 0;  // asks for the list, beside what the player does
  void stopLooking() { looks_ = 0; }
  void tellBought(const std::string& text);          // also when the panel asks silently
  void pay(int rechargeId, const PopCallback& buy);  // after the questions that come before (GuestQuestion.h)

 private:
  void paymentEnded();
  void followPayment();
  void look();

  int looks_ = 0;  // that are left
  int paid_ = 0;   // the diamonds towards the VIP level, as last seen
};
