#pragma once
#include <optional>

#include "Net/BaseModel.h"

// One or two things of the club's and fixed goods are exchanged for others.
struct ExchangeListVo : BaseObject {
  enum Condition { Recharged = 1, Spent = 2 };
  enum Input { Nothing = 0, Player = 1, Equipment = 2 };
  FIELD(int, RecharegeNum)  // the club's, as the model has them
  FIELD(int, RedueNum)
  FIELD(int, Id)
  FIELD(int, Type)          // the condition
  FIELD(int, DiamondCount)  // its amount
  FIELD(int, FiledStatus)   // 1: it is met
  FIELD(int, ExchangeCount)
  FIELD(int, Count)  // so often in all
  FIELD(int, Type1)  // the first input
  FIELD(int, EqType1)
  FIELD(int, Stars1)
  FIELD(int, Position1)
  FIELD(int, Type2)  // the second
  FIELD(int, EqType2)
  FIELD(int, Stars2)
  FIELD(int, Position2)
  FIELD(int, Type3)  // the fixed goods
  FIELD(int, Id3)
  FIELD(int, Num3)
  Ref<GoodsExVo> propVo = make<GoodsExVo>();  // what it gives

  int left() const { return mCount - mExchangeCount; }
};

class SurpriseConvertModel : public BaseModel {
 public:
  FIELD(int, RemainTime)
  FIELD(int, RecharegeNum)
  FIELD(int, RedueNum)
  std::optional<int> diamond;  // the club's, without what it has gained
  std::vector<Ref<ExchangeListVo>> exchangeArr;
  Dictionary<GoodsExVo> awardDic;

  bool mianInfo(int activityId, Call<> done) {
    return post(1565, {{"activityId", activityId}}, &SurpriseConvertModel::onMainInfoCb, done, Asking);
  }
  // The things that are given; 0: none.
  bool convert(int activityId, int id, long long eqId1, long long eqId2, Call<> done) {
    return post(1566, {{"activityId", activityId}, {"id", id}, {"eqId1", eqId1}, {"eqId2", eqId2}},
                &SurpriseConvertModel::onConvertCb, done);
  }

 private:
  void onMainInfoCb(const Json::Value& data);
  void onConvertCb(const Json::Value& data);
};
