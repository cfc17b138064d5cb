#pragma once
#include "Net/BaseModel.h"

// Somebody has won so much.
struct PlutusCatMsg : BaseObject {
  FIELD(int, Diamond)
  FIELD(std::string, Name)
};

class ActivityPlutusCatModel : public BaseModel {
 public:
  FIELD(int, RemainingTime)   // seconds
  FIELD(int, PlutusCount)     // tries used
  FIELD(int, PlutusMaxCount)  // tries allowed
  FIELD(int, NeedDiamond)     // the next try's stake
  FIELD(int, MaxDiamond)      // the most that it can win
  FIELD(int, NextVip)         // the level that allows more tries; 0: none
  FIELD(int, AddDiamond)      // what a try has won; the balance holds it already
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
