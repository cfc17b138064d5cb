#pragma once
#include "Net/BaseModel.h"

// An award for a number of spins, or for a number of claims. It can be won several times.
struct FourYearUserAwardVo : BaseObject {
  FIELD(int, AwardId)
  FIELD(int, Status)
  FIELD(int, Demand)
  FIELD(int, CurNo)
  FIELD(int, TotleNo)
  Dictionary<GoodsExVo> propDic;
};

struct FourYearGiftVo : BaseObject {
  FIELD(int, RemainNum)  // number of spins left
  FIELD(int, UseNum)
  FIELD(int, CountDown)                          // seconds
  FIELD(int, DialNo)                             // sector on which the next spin stops, from 1
  Dictionary<Dictionary<GoodsExVo>> dialDic;     // by sector; the Price of the goods is the number of their picture
  Dictionary<FourYearUserAwardVo> userAwardDic;  // first the award for spins, then the award for claims
};

class FourYearGiftModel : public BaseModel {
 public:
  FourYearGiftVo giftVo;
  Dictionary<GoodsExVo> rewardDic;  // goods of a spin or a claim

  bool getGiftInfo(int activityId, Call<> done) {
    return post(1969, {{"activityId", activityId}}, &FourYearGiftModel::onGetGiftInfoCb, done, Asking);
  }
  bool getTrunAward(int activityId, int spins, Call<> done) {  // 1 or 10
    return post(1970, {{"activityId", activityId}, {"turnNum", spins}}, &FourYearGiftModel::onGetTrunAwardCb, done);
  }
  bool getLingquAward(int activityId, int awardId, Call<> done) {
    return post(1971, {{"activityId", activityId}, {"awardId", awardId}}, &FourYearGiftModel::onGetLingquAwardCb, done);
  }

 private:
  void readUserAwards(const Json::Value& data) {
    static constexpr FieldOf<FourYearUserAwardVo> kAward[] = {FIELDS(FourYearUserAwardVo, AwardId, Status, Demand),
                                                              {"getNo", &FourYearUserAwardVo::mCurNo},
                                                              {"totalNo", &FourYearUserAwardVo::mTotleNo}};
    int place = 0;
    for (const Json::Value& entry : list(data, "userAwardRespList")) {
      const auto award = make<FourYearUserAwardVo>();
      read(*award, entry, kAward);
      parseCommonAward(member(entry, "propList"), award->propDic);
      giftVo.userAwardDic.set(place++, award);
    }
  }
  void onGetGiftInfoCb(const Json::Value& data) {
    static constexpr FieldOf<FourYearGiftVo> kGift[] = {FIELDS(FourYearGiftVo, RemainNum, UseNum, CountDown, DialNo)};
    read(giftVo, data, kGift);
    for (const Json::Value& entry : list(data, "dialRespList")) {
      const auto sector = make<Dictionary<GoodsExVo>>();
      parseCommonAward(member(entry, "propList"), *sector);
      for (auto [place, goods] : *sector) goods.setPrice(integer(entry, "icon"));
      giftVo.dialDic.set(integer(entry, "dialNo"), sector);
    }
    readUserAwards(data);
  }
  void onGetTrunAwardCb(const Json::Value& data) { parseCommonAward(member(data, "propList"), rewardDic); }
  void onGetLingquAwardCb(const Json::Value& data) {
    readUserAwards(data);
    parseCommonAward(member(data, "propList"), rewardDic);
  }
};
