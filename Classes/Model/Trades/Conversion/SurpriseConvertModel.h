#pragma once
#include <optional>

#include "Net/BaseModel.h"

// An offer: the club gives one or two players or pieces of equipment, and fixed goods, and gets other goods.
struct ExchangeListVo : BaseObject {
  enum Condition { Recharged = 1, Spent = 2 };
  enum Input { Nothing = 0, Player = 1, Equipment = 2 };
  FIELD(int, RecharegeNum)  // amount that the club has recharged; RedueNum: that it has spent
  FIELD(int, RedueNum)
  FIELD(int, Id)
  FIELD(int, Type)          // a value of Condition
  FIELD(int, DiamondCount)  // amount that the condition needs
  FIELD(int, FiledStatus)   // 1: the condition is met
  FIELD(int, ExchangeCount)
  FIELD(int, Count)  // how often the exchange is possible; ExchangeCount: how often it was made
  FIELD(int, Type1)  // a value of Input: the kind of the first thing, which the next three fields restrict
  FIELD(int, EqType1)
  FIELD(int, Stars1)
  FIELD(int, Position1)
  FIELD(int, Type2)  // a value of Input: the kind of the second thing, which the next three fields restrict
  FIELD(int, EqType2)
  FIELD(int, Stars2)
  FIELD(int, Position2)
  FIELD(int, Type3)  // type, id and number of the fixed goods
  FIELD(int, Id3)
  FIELD(int, Num3)
  Ref<GoodsExVo> propVo = make<GoodsExVo>();  // goods that the club gets

  int left() const { return mCount - mExchangeCount; }
};

class SurpriseConvertModel : public BaseModel {
 public:
  FIELD(int, RemainTime)
  FIELD(int, RecharegeNum)
  FIELD(int, RedueNum)
  std::optional<int> diamond;  // the club's new diamonds, before the goods of the exchange are added
  std::vector<Ref<ExchangeListVo>> exchangeArr;
  Dictionary<GoodsExVo> awardDic;

  bool mianInfo(int activityId, Call<> done) {
    return post(1565, {{"activityId", activityId}}, &SurpriseConvertModel::onMainInfoCb, done, Asking);
  }
  // "eqId1" and "eqId2" are the ids of the things that the club gives; 0: none.
  bool convert(int activityId, int id, long long eqId1, long long eqId2, Call<> done) {
    return post(1566, {{"activityId", activityId}, {"id", id}, {"eqId1", eqId1}, {"eqId2", eqId2}},
                &SurpriseConvertModel::onConvertCb, done);
  }

 private:
  void onMainInfoCb(const Json::Value& data);
  void onConvertCb(const Json::Value& data);
};
