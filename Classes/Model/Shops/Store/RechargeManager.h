#pragma once
#include <string>

#include "Model/Shops/Store/RechargeListModel.h"
#include "Net/Pending.h"

// Takes a purchase to the store channel. However the payment ends, "buyFinishNotify" tells the screens to look at the
// server's state again. It also follows a payment that was called off: a screen says "bought" only when the server's
// new list shows it.
//   RechargeManager::getInstance()->buyGift(gift.getRechargeId(), gift.getMoney(), gift.getPid());
//   observe("buyFinishNotify", &GiftPanel::requestInfo);
class RechargeManager : public Object {
 public:
  enum BuyType { None, Diamonds, Gift };
  struct Purchase {
    int id = 0;      // of the pack, at the server
    int money = 0;   // its price
    int amount = 0;  // diamonds
    int kind = 0;
    int largess = 0;      // diamonds on top
    std::string product;  // at the store
    BuyType buyType = None;
  };

  static RechargeManager* getInstance();
  RechargeManager();
  void purgeSelf();

  void setRechargeInfo(const Purchase& purchase) { wanted_ = purchase; }
  // False while another purchase is on its way: the store would be paid for both.
  bool recharge();
  // A package for real money. One without a number is sold out, which the player is told.
  bool buyGift(int rechargeId, int money, const std::string& product);
  // The store has told its result, or its window has gone: the next purchase may begin.
  void endPayment();
  bool isPaying() const { return isPaying_; }
  // It went to the store, and the server may yet hear that it was paid: it is sold again only after a question.
  bool isAwaited(int rechargeId) const;
  void shownAsBought(int rechargeId);
  // The news tells the diamonds towards the VIP level. When they have grown, a payment has arrived: nobody says what it
  // has brought, so all of the club is told again.
  void hear(int vipDiamonds);

 private:
  void onGetUcOrderIdCb(RechargeListModel& model);
  bool jniUcPay(const std::string& orderId, const std::string& notifyUrl) const;
  void onRechargePayRespCb(Object* answer);

  Purchase wanted_, ordered_;
  Pending<RechargeListModel> order_;
  bool isPaying_ = false;  // the store has the order
  int heard_ = -1;         // the diamonds towards the VIP level in the last news; -1: none since the login
};
