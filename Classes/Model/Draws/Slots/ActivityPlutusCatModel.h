#pragma once
#include "Net/BaseModel.h"

// A club, and the diamonds that it has won.
struct PlutusCatMsg : BaseObject {
  FIELD(int, Diamond)
  FIELD(std::string, Name)
};

class ActivityPlutusCatModel : public BaseModel {
 public:
  FIELD(int, RemainingTime)   // seconds
  FIELD(int, PlutusCount)     // tries used
  FIELD(int, PlutusMaxCount)  // tries allowed
  FIELD(int, NeedDiamond)     // stake of the next try
  FIELD(int, MaxDiamond)      // the most diamonds that the next try can win
  FIELD(int, NextVip)         // VIP level that allows more tries; 0: there is none
  FIELD(int, AddDiamond)      // diamonds that a try has won; the club's balance already includes them
  Dictionary<PlutusCatMsg> messages;

  bool getPlutusCatInfo(int activityId, Call<> done) {
    return post(1813, {{"activityId", activityId}}, &ActivityPlutusCatModel::onGetPlutusCatInfoCb, done, Asking);
  }
  bool plutusExchange(int activityId, Call<> done) {
    return post(1814, {{"activityId", activityId}}, &ActivityPlutusCatModel::onPlutusExchangeCb, done);
  }

 private:
  void onGetPlutusCatInfoCb(const Json::Value& data);
  void onPlutusExchangeCb(const Json::Value& data);
};
