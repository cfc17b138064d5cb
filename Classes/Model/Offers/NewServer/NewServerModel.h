#pragma once
#include "Net/BaseModel.h"

// A gift that is sold on one day of the event.
struct NewServerDayVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Price)  // in diamonds
  FIELD(std::string, Desc)
  FIELD(int, DiscountPrice)  // price before the discount
  FIELD(int, VipLevel)       // below 1: for everybody
  FIELD(int, BuyStatus)      // 1: for sale, 2: bought; any other: not available
  Dictionary<GoodsExVo> propDic;
};

struct NewServerDay : BaseObject {
  Dictionary<NewServerDayVo> gifts;  // by id
};

// A reward for a rank, or for a recharged amount.
struct NewServerRankVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Desc)
  FIELD(int, Rank)         // the rank, or the recharged amount; amount 0 is the free gift
  FIELD(int, AwardStatus)  // 2: can be claimed, 3: claimed; any other: locked
  Dictionary<GoodsExVo> propDic;
};

struct NewServerStarVo : BaseObject {
  FIELD(int, Club)
  FIELD(int, PlayerId)
};

// Requests for the four panels for a new server's first days.
class NewServerModel : public BaseModel {
 public:
  static constexpr int kNeedsVip = 4406;  // code: the gift needs a higher VIP level

  FIELD(int, Time)  // seconds left
  FIELD(int, NewDay)
  FIELD(int, NewRank)
  FIELD(int, PropNum)
  Dictionary<NewServerDay> dayDic;      // by day
  Dictionary<NewServerRankVo> rankDic;  // by id
  Dictionary<NewServerStarVo> starDic;  // by club
  Dictionary<GoodsExVo> awardDic;       // goods of a purchase or a claim

  bool giftInfo(int activityId, Call<> done) { return ask(1475, activityId, &NewServerModel::giftInfoCb, done); }
  bool rankInfo(int activityId, Call<> done) { return ask(1477, activityId, &NewServerModel::rewardsCb, done); }
  bool rechargeInfo(int activityId, Call<> done) { return ask(1479, activityId, &NewServerModel::rewardsCb, done); }
  bool starInfo(int activityId, Call<> done) { return ask(1481, activityId, &NewServerModel::starInfoCb, done); }

  bool giftBuy(int activityId, int id, Call<> done) {
    return take(1476, activityId, id, &NewServerModel::boughtCb, done);
  }
  bool rankGet(int activityId, int id, Call<> done) {
    return take(1478, activityId, id, &NewServerModel::takenCb, done);
  }
  bool rechargeGet(int activityId, int id, Call<> done) {
    return take(1480, activityId, id, &NewServerModel::takenCb, done);
  }
  bool freeAward(int activityId, Call<> done) {
    return post(2240, {{"activityId", activityId}}, &NewServerModel::takenCb, done, Ordered);
  }

 private:
  using Reader = void (NewServerModel::*)(const Json::Value&);
  bool ask(int command, int activityId, Reader reader, const Call<>& done) {
    return post(command, {{"activityId", activityId}}, reader, done);
  }
  bool take(int command, int activityId, int id, Reader reader, const Call<>& done) {
    return post(command, {{"activityId", activityId}, {"id", id}}, reader, done);
  }
  void giftInfoCb(const Json::Value& data);
  void rewardsCb(const Json::Value& data);
  void starInfoCb(const Json::Value& data);
  void boughtCb(const Json::Value& data);
  void takenCb(const Json::Value& data);
};
