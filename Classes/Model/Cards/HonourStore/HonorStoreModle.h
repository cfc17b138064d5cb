#pragma once
#include <optional>

#include "Data/Items/CommonHonorMallData.h"
#include "Net/BaseModel.h"

// The honour store, and the exchange of goods for its currency.
class HonorStoreModle : public BaseModel {
 public:
  FIELD(int, RemainingTime)  // until the offer changes
  FIELD(int, PropNum)        // the score that an exchange brought
  std::optional<int> scoreLeft;  // after a purchase
  Dictionary<HonorMallInfoVo> mallInfoDic;
  Dictionary<GoodsExVo> userPropDic;  // what an exchange left of its goods
  Dictionary<GoodsExVo> buyAwardDic;

  // "3-2#5-1": rows of the exchange and their units.
  bool duihuanScore(const std::string& rows, Call<> done) {
    return post(2215, {{"mallId", rows}}, &HonorStoreModle::onGetDuihuanScoreCb, done);
  }
  bool getMallInfo(Call<> done) { return post(2216, &HonorStoreModle::onGetMallInfoCb, done); }
  bool getBuy(int id, int num, Call<> done) {
    return post(2217, {{"id", id}, {"num", num}}, &HonorStoreModle::onGetBuyCb, done);
  }

 private:
  void onGetDuihuanScoreCb(const Json::Value& data);
  void onGetMallInfoCb(const Json::Value& data);
  void onGetBuyCb(const Json::Value& data);
};
