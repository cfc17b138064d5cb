#pragma once
#include <string>

#include "Model/Shops/Store/RechargeListModel.h"
#include "Net/Pending.h"

// Takes a purchase to the store channel. However the payment ends, "buyFinishNotify" tells the screens to look at the
// server's state again.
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

  void setRechargeInfo(const Purchase& purchase) { wanted_ = purchase; }
  void recharge();  // nothing while an order is awaited

 private:
  void onGetUcOrderIdCb(RechargeListModel& model);
  bool jniUcPay(const std::string& orderId, const std::string& notifyUrl) const;
  void onRechargePayRespCb(Object* answer);

  Purchase wanted_, ordered_;
  Pending<RechargeListModel> order_;
};
