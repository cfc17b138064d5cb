#pragma once
#include <string>

#include "Model/Shops/Store/RechargeListModel.h"
#include "Net/Pending.h"

// Pays for a purchase through the store. When the store reports the end of a payment, "buyFinishNotify" is posted, and
// the screens load the server's state again. The player may have cancelled the payment, so a screen shows a purchase
// only when the server's new list does.
//   RechargeManager::getInstance()->buyGift(gift.getRechargeId(), gift.getMoney(), gift.getPid());
//   observe("buyFinishNotify", &GiftPanel::requestInfo);
class RechargeManager : public Object {
 public:
  enum BuyType { None, Diamonds, Gift };
  struct Purchase {
    int id = 0;      // id of the pack on the server
    int money = 0;   // price of the pack
    int amount = 0;  // diamonds
    int kind = 0;
    int largess = 0;      // additional diamonds
    std::string product;  // id in the store
    BuyType buyType = None;
  };

  static RechargeManager* getInstance();
  RechargeManager();
  void purgeSelf();

  void setRechargeInfo(const Purchase& purchase) { wanted_ = purchase; }
  // Returns false while another purchase is in progress, since the player would pay for both.
  bool recharge();
  // Buys a package for real money. If "rechargeId" is 0, the package is sold out, and a message says so.
  bool buyGift(int rechargeId, int money, const std::string& product);
  // Called when the store has reported the result, or when its window has closed. Allows the next purchase.
  void endPayment();
  bool isPaying() const { return isPaying_; }
  // Returns whether a payment for the pack was sent to the store and may still arrive. If so, the player must confirm
  // before paying again.
  bool isAwaited(int rechargeId) const;
  // Returns whether a payment has ended at the store, and may still arrive with the next news. A cancelled payment
  // counts as well, since the game cannot tell.
  bool isExpecting() const;
  // Called with the diamonds towards the VIP level from the news. If their number has grown, a payment has arrived. The
  // server doesn't say what it has brought, so the whole club is loaded again.
  void hear(int vipDiamonds);

 private:
  void onGetUcOrderIdCb(RechargeListModel& model);
  bool jniUcPay(const std::string& orderId, const std::string& notifyUrl) const;
  void onRechargePayRespCb(Object* answer);

  Purchase wanted_, ordered_;
  Pending<RechargeListModel> order_;
  bool isPaying_ = false;  // whether the store has an order
  int heard_ = -1;         // the diamonds towards the VIP level in the last news; -1: none since the login
};
