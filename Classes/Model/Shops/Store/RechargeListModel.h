#pragma once
#include "Net/BaseModel.h"

// A pack of diamonds.
struct RechargeVo : BaseObject {
  enum { kMonthCard = 1, kDoubled = 2 };
  FIELD(int, Id)
  FIELD(int, Money)  // whole units of the store's currency
  FIELD(int, Amount)
  FIELD(int, Type)
  FIELD(int, Day)
  FIELD(int, Largess)  // additional diamonds
  FIELD(int, Icon)
  FIELD(int, RemainDay)
  FIELD(std::string, PID)  // id of the product in the store
};

// Requests about the packs sold for real money, the orders to pay for them, and the exchange of legend points.
class RechargeListModel : public BaseModel {
 public:
  Dictionary<RechargeVo> packs;  // by id
  FIELD(int, LegendNum)
  FIELD(int, DuiHuanNum)  // number of legend points exchanged until now
  FIELD(int, RechargeId)  // the pack that is the player's month card
  FIELD(int, RemainingTime)
  FIELD(int, DayCount)
  FIELD(std::string, OrderId)
  FIELD(std::string, NotifyUrl)  // where the channel reports the payment

  bool getRechargeList(Call<> done) { return post(1054, &RechargeListModel::onGetRechargeListCb, done); }
  bool getMonthCardTime(Call<> done) { return post(1701, &RechargeListModel::onMonthCardTimeCb, done); }
  bool buyLegends(int count, Call<> done) {
    return post(2159, {{"chips", count}}, &RechargeListModel::onBuyLegendsCb, done);
  }
  bool getUcOrderId(int rechargeId, const std::string& accountId, Call<> done) {
    return post(1162, {{"rechargeId", rechargeId}, {"accountId", accountId}}, &RechargeListModel::onGetUcOrderIdCb,
                done, Ordered);
  }

 private:
  void onGetRechargeListCb(const Json::Value& data);
  void onMonthCardTimeCb(const Json::Value& data);
  void onBuyLegendsCb(const Json::Value& data);
  void onGetUcOrderIdCb(const Json::Value& data);
};
