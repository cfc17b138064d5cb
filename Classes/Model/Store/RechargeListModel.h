#pragma once
#include "Net/BaseModel.h"

// The order of a payment through the store channel.
class RechargeListModel : public BaseModel {
 public:
  FIELD(std::string, OrderId)
  FIELD(std::string, NotifyUrl)  // where the channel reports the payment

  bool getUcOrderId(int rechargeId, const std::string& accountId, Call<> done) {
    return post(1162, {{"rechargeId", rechargeId}, {"accountId", accountId}}, &RechargeListModel::onGetUcOrderIdCb,
                done);
  }

 private:
  void onGetUcOrderIdCb(const Json::Value& data) {
    setOrderId(text(data, "orderId"));
    setNotifyUrl(text(data, "notifyUrl"));
  }
};
