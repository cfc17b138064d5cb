#pragma once
#include "Net/BaseModel.h"

// A trade: the merchant takes a piece of equipment and some of his own coins, and gives other goods.
struct ActivityTravelBusinessmenVo : BaseObject {
  enum Status { Closed = 0, Open = 1, Done = 2 };
  FIELD(int, ExchangeStatus)
  FIELD(int, Id)
  FIELD(int, Type1)  // type of the piece that the merchant takes
  FIELD(int, Type2)  // type of the price
  FIELD(int, Type3)  // type of the goods that the merchant gives
  FIELD(int, PropId1)
  FIELD(int, PropId2)
  FIELD(int, PropId3)
  FIELD(int, PropNum1)
  FIELD(int, PropNum2)
  FIELD(int, PropNum3)
  FIELD(long long, EquipId)  // id of the piece that the player has chosen; 0: none
};

class ActivityTravelBusinessmenModel : public BaseModel {
 public:
  FIELD(int, RemainTime)  // seconds
  FIELD(int, PropNum)     // number of the merchant's coins that the club has
  FIELD(int, TravelerCount)
  Dictionary<GoodsExVo> awardArray;                     // goods that the merchant shows
  Dictionary<ActivityTravelBusinessmenVo> exchangeDic;  // by id

  bool enter(int activityId, Call<> done) {
    return post(1972, {{"activityId", activityId}}, &ActivityTravelBusinessmenModel::onEnterCb, done);
  }
  bool exchange(int activityId, int id, long long pieceId, Call<> done) {
    return post(1998, {{"activityId", activityId}, {"id", id}, {"eqId", pieceId}},
                &ActivityTravelBusinessmenModel::onExchangeCb, done);
  }

 private:
  void onEnterCb(const Json::Value& data) {
    using Model = ActivityTravelBusinessmenModel;
    using Trade = ActivityTravelBusinessmenVo;
    static constexpr FieldOf<Model> kHead[] = {FIELDS(Model, RemainTime, PropNum, TravelerCount)};
    static constexpr FieldOf<Trade> kTrade[] = {FIELDS(Trade, ExchangeStatus, Id, Type1, Type2, Type3, PropId1, PropId2,
                                                       PropId3, PropNum1, PropNum2, PropNum3)};
    read(*this, data, kHead);
    parseCommonAward(member(data, "awardList"), awardArray);
    readList(exchangeDic, list(data, "exchangeList"), kTrade, &Trade::mId);
  }
  void onExchangeCb(const Json::Value& data) { setPropNum(integer(data, "propNum")); }
};
