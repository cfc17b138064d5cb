#pragma once
#include "Net/BaseModel.h"

// Coins for diamonds. Of both answers getCount() is how many sponsorships are left, getDiamond() the next one's price.
class ActivityZanzhushangModel : public BaseModel {
 public:
  FIELD(int, Coin)  // what the next one gives
  FIELD(int, Vip)   // for the hint

  bool getZanzhushangPage(Call<> done) { return post(1079, &ActivityZanzhushangModel::onGetZanzhushangPageCb, done); }
  bool getLingZanzhu(Call<> done) { return post(1080, &ActivityZanzhushangModel::onGetLingZanzhuCb, done); }

 private:
  void onGetZanzhushangPageCb(const Json::Value& data);
  void onGetLingZanzhuCb(const Json::Value& data);
};
