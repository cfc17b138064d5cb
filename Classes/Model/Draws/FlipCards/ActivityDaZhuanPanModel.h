#pragma once
#include "Net/BaseModel.h"

// Requests for the big wheel. The club has a number of spins, and each can win a prize.
class ActivityDaZhuanPanModel : public BaseModel {
 public:
  static constexpr int kTryAgain = 2;
  FIELD(int, RemainingTimes)
  FIELD(int, AwardId)  // the segment on which the wheel stops, 1 to 8
  FIELD(int, Type)     // kTryAgain: no prize
  Dictionary<GoodsExVo> awardList;

  bool GetDaZhuanPanState(Call<> done) { return post(1081, &ActivityDaZhuanPanModel::onGetDaZhuanPanStateCb, done); }
  bool GetDaZhuanPanResult(Call<> done) { return post(1082, &ActivityDaZhuanPanModel::onGetDaZhuanPanResultCb, done); }

 private:
  void onGetDaZhuanPanStateCb(const Json::Value& data) { setRemainingTimes(integer(data, "count")); }
  void onGetDaZhuanPanResultCb(const Json::Value& data) {
    onGetDaZhuanPanStateCb(data);
    setAwardId(integer(data, "id"));
    setType(integer(data, "type"));
    parseCommonAward(list(data, "awardList"), awardList);
  }
};
