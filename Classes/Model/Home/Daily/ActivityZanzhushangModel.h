#pragma once
#include "Net/BaseModel.h"

// Requests for the sponsor, who gives coins for diamonds. In both responses, getCount() is the number of sponsorships
// left, and getDiamond() the price of the next one.
class ActivityZanzhushangModel : public BaseModel {
 public:
  FIELD(int, Coin)  // coins from the next sponsorship
  FIELD(int, Vip)   // VIP level in the hint when no sponsorship is left

  bool getZanzhushangPage(Call<> done) { return post(1079, &ActivityZanzhushangModel::onGetZanzhushangPageCb, done); }
  bool getLingZanzhu(Call<> done) { return post(1080, &ActivityZanzhushangModel::onGetLingZanzhuCb, done); }

 private:
  void onGetZanzhushangPageCb(const Json::Value& data);
  void onGetLingZanzhuCb(const Json::Value& data);
};
